import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { fullDateTime } from '@/core/utils/dates';
import { formatNumberToString } from '@/core/utils/formatNumberToString';
import { hasShmoBookingId } from '@/domain/ticketing/fareContractInfo';
import { humanizePaymentTypeString } from '@/domain/ticketing/humanizePaymentType';
import { type FareContract, FareContractState } from '@/domain/ticketing/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { type SectionItemProps, useSectionItem } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';

/** When the ticket was bought, for what time, and how it was paid. */
export function OrderDetailsSectionItem({
  fareContract,
  ...props
}: SectionItemProps & { fareContract: FareContract }) {
  const { t } = useTranslation();
  const { spacing } = useThemeContext().theme;
  const { topContainer } = useSectionItem(props);
  const lines = useLines(fareContract);
  return (
    <View style={[topContainer, { gap: spacing.small }]} {...accessibilityProps({ isGrouped: true })}>
      {lines.map((line) => (
        <ThemeText key={line} typography="body__secondary" color="secondary">
          {line}
        </ThemeText>
      ))}
      {fareContract.orderId ? (
        <ThemeText>{t(FareContractTexts.details.orderId(fareContract.orderId))}</ThemeText>
      ) : null}
    </View>
  );
}

function useLines(fareContract: FareContract) {
  const { t, language } = useTranslation();
  const { details, shmoDetails } = FareContractTexts;
  const { created, travelRights, totalAmount, paymentType, bookingId = '', state } = fareContract;
  const at = (time: Date) => fullDateTime(time, language);
  const { startDateTime, endDateTime } = travelRights[0]!;

  const times = hasShmoBookingId(fareContract)
    ? [t(shmoDetails.tripStarted(at(startDateTime))), t(shmoDetails.tripEnded(at(endDateTime)))]
    : [
        t(details.purchaseTime(at(created))),
        t(details.validFrom(at(startDateTime))),
        t(details.validTo(at(endDateTime))),
      ];
  const isPaid = state !== FareContractState.Refunded;
  const total = totalAmount ? Number(totalAmount) : NaN;
  const order = [
    isPaid && !Number.isNaN(total) && t(details.totalPrice(formatNumberToString(total, language))),
    isPaid &&
      paymentType.length > 0 &&
      t(details.paymentMethod) + paymentType.map(humanizePaymentTypeString).join(', '),
    hasShmoBookingId(fareContract) && t(details.bookingId(bookingId)),
  ];
  return [...times, ...order.filter((line) => !!line)] as string[];
}
