import { View } from 'react-native';
import { PaymentType } from '@/core/payment/PaymentType';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { Amex, MasterCard, Vipps, Visa } from '@/ui/theme/icons/paymentBrands';
import { useFontScale } from '@/ui/theme/useFontScale';

export const paymentBrands: Partial<Record<PaymentType, Drawing>> = {
  [PaymentType.Vipps]: Vipps,
  [PaymentType.Visa]: Visa,
  [PaymentType.Mastercard]: MasterCard,
  [PaymentType.Amex]: Amex,
} satisfies Record<PaymentType, Drawing>;

/** The logo of a way to pay, in a square; an empty one for a kind that this app doesn't know. */
export function PaymentBrand({ paymentType, size = 40 }: { paymentType?: PaymentType; size?: number }) {
  const length = size * useFontScale();
  return (
    <View style={{ width: length, height: length }}>
      {paymentType && paymentBrands[paymentType]?.({ width: length, height: length })}
    </View>
  );
}
