import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { TicketInvalid } from '@/ui/theme/icons/ticketing';
import { ActionSectionItem } from './ActionSectionItem';
import { RefundBottomSheet, type RefundedOrder } from './RefundBottomSheet';

/** The way to undo a purchase. */
export function RefundSectionItem({
  orderId,
  fareProductType,
  state,
  ...props
}: SectionItemProps & RefundedOrder) {
  const { t } = useTranslation();
  return (
    <ActionSectionItem
      testID="refundButton"
      {...props}
      text={t(FareContractTexts.refund.refund)}
      svg={TicketInvalid}
      drawSheet={() => (
        <RefundBottomSheet orderId={orderId} fareProductType={fareProductType} state={state} />
      )}
    />
  );
}
