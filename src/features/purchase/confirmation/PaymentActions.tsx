/*
 * Offers the last step of a purchase: a pay button for the chosen payment method with a link to
 * change it, or one button to choose a method if there is none. Presses are logged to analytics
 * first and then handed to the caller through `onPay` or `onChoose`; the payment itself happens
 * outside. The caller also decides when the buttons are disabled or loading.
 */
import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { PaymentType } from '@/core/payment/PaymentType';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { paymentBrands } from '@/domain/payment/PaymentBrand';
import type { SavedPaymentMethod } from '@/domain/payment/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Button } from '@/ui/components/Button';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { useIsSettled } from '@/ui/components/useIsSettled';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import type { PurchaseMode } from '../types';
import { PurchaseConfirmationTexts as texts } from './PurchaseConfirmationTexts';

/**
 * `satisfies` makes the compiler demand a text for each known payment type, while the `Partial`
 * annotation keeps a lookup possibly undefined, which is what the fallback in `getPayText` relies
 * on.
 */
const payTexts: Partial<Record<PaymentType, TranslatedText>> = {
  [PaymentType.Vipps]: texts.payWithVipps.text,
  [PaymentType.Visa]: texts.payWithVisa.text,
  [PaymentType.Mastercard]: texts.payWithMasterCard.text,
  [PaymentType.Amex]: texts.payWithAmex.text,
} satisfies Record<PaymentType, TranslatedText>;

/** A stored card may be of a brand that this app doesn't know. */
const getPayText = (paymentType: PaymentType) =>
  payTexts[paymentType] ?? texts.paymentWithDefaultServices.a11yLabel('');

interface PaymentActionsProps {
  /** Nothing until the traveller has chosen one. */
  paymentMethod?: SavedPaymentMethod;
  /**
   * Used for analytics only; it doesn't change what is shown.
   */
  mode: PurchaseMode;
  /**
   * Blocks paying as well as choosing.
   */
  disabled: boolean;
  /**
   * Shows the pay button as loading and blocks the change link, so the method can't be switched
   * during a payment.
   */
  isPaying: boolean;
  onPay: (paymentMethod: SavedPaymentMethod) => void;
  /** Gets the element that was pressed. */
  onChoose: (ref: RefObject<View | null>) => void;
}

/** Pays, or lets the traveller choose how. */
export function PaymentActions({
  paymentMethod,
  mode,
  disabled,
  isPaying,
  onPay,
  onChoose,
}: PaymentActionsProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { logEvent } = useAnalyticsContext();
  // Attached to whichever element opens the choice: the button without a method, the link with
  // one. The early return below keeps the two from being rendered together.
  const chooseRef = useRef<View>(null);
  // Has to stay above the early return, like the other hooks: a method may be chosen between two
  // renders, and React needs the same hooks in the same order.
  const isSettled = useIsSettled(true);

  if (!paymentMethod) {
    return (
      <Button
        expanded
        interactiveColor={theme.color.interactive[0]}
        text={t(texts.choosePaymentMethod.text)}
        accessibilityHint={t(texts.choosePaymentMethod.a11yHint)}
        disabled={disabled}
        onPress={() => {
          logEvent('Ticketing', 'Confirm purchase clicked', { mode });
          onChoose(chooseRef);
        }}
        ref={chooseRef}
        testID="choosePaymentMethodButton"
      />
    );
  }

  const { paymentType, recurringCard } = paymentMethod;
  // Sent with both events below, so paying and changing are logged with the same details.
  const facts = { paymentMethod: paymentType, mode };
  // Missing for a brand without a logo, in which case the button gets no icon.
  const brand = paymentBrands[paymentType];
  // A card with `masked_pan` 1234 adds " (**** 1234)" to the button text. Without a card or number
  // nothing is added.
  const cardNumber = recurringCard?.masked_pan ? ` (**** ${recurringCard.masked_pan})` : '';
  return (
    <>
      <Button
        expanded
        interactiveColor={theme.color.interactive[0]}
        text={t(getPayText(paymentType)) + cardNumber}
        rightIcon={brand && { svg: brand }}
        disabled={disabled}
        loading={isPaying}
        onPress={() => {
          logEvent('Ticketing', 'Pay with previous payment method clicked', facts);
          // Hands back the method this render shows, so what is paid with is what the button says.
          onPay(paymentMethod);
        }}
        style={!isSettled && styles.untouchable}
      />
      <PressableOpacity
        {...accessibilityProps({
          isGrouped: true,
          role: 'button',
          hint: t(texts.changePaymentMethod.a11yHint),
          state: { disabled: disabled || isPaying },
        })}
        disabled={disabled || isPaying}
        onPress={() => {
          logEvent('Ticketing', 'Change payment method clicked', facts);
          onChoose(chooseRef);
        }}
        ref={chooseRef}
        style={styles.changeLink}
      >
        <ThemeText typography="body__primary--bold" style={styles.changeText}>
          {t(texts.changePaymentMethod.text)}
        </ThemeText>
      </PressableOpacity>
    </>
  );
}

/**
 * `untouchable` makes the pay button ignore touches until `isSettled` is true, without passing it
 * as disabled. The change link isn't held back.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  untouchable: { pointerEvents: 'none' },
  changeLink: { marginTop: spacing.small, padding: spacing.medium },
  changeText: { textAlign: 'center' },
}));
