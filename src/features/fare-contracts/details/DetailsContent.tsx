import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { formatPhoneNumber } from '@/core/utils/phoneNumbers';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import type { MapFilter } from '@/domain/mobility/types';
import { useOperatorBenefitsForFareProduct } from '@/domain/mobility/useOperatorBenefitsForFareProduct';
import { hasShmoBookingId } from '@/domain/ticketing/fareContractInfo';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareContractInfo } from '@/domain/ticketing/useFareContractInfo';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { useStartOptions } from '@/domain/ticketing/useStartOptions';
import { GlobalMessage } from '@/features/messages/global-messages/GlobalMessage';
import { MobilityBenefitsActionSectionItem } from '@/features/mobility/operators/MobilityBenefitsActionSectionItem';
import { ShmoTripDetailsSectionItem } from '@/features/mobility/trip/ShmoTripDetailsSectionItem';
import { MessageInfoText } from '@/ui/components/MessageInfoText';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { useThemeContext } from '@/ui/theme';
import { ActivateNowSectionItem } from '../actions/ActivateNowSectionItem';
import { ConsumeCarnetSectionItem } from '../actions/ConsumeCarnetSectionItem';
import { RefundSectionItem } from '../actions/RefundSectionItem';
import { useRefundOptionsQuery } from '../actions/useRefundOptionsQuery';
import { FareContractHeaderSectionItem } from '../card/FareContractHeaderSectionItem';
import { FareContractShmoHeaderSectionItem } from '../card/FareContractShmoHeaderSectionItem';
import { CarnetFooter } from '../parts/CarnetFooter';
import { useCarnetFooter } from '../parts/useCarnetFooter';
import { BarcodeSectionItem } from './BarcodeSectionItem';
import { FareContractInfoDetailsSectionItem } from './FareContractInfoDetailsSectionItem';
import { OrderDetailsSectionItem } from './OrderDetailsSectionItem';
import { useBuyerPhoneNumber } from './useBuyerPhoneNumber';
import { UsedAccessesSectionItem } from './UsedAccessesSectionItem';
import { useTicketMessages } from './useTicketMessages';

interface DetailsContentProps {
  fareContract: FareContract;
  onReceiptNavigate: () => void;
  onNavigateToMap: (initialFilters: MapFilter) => void;
}

/** All about one ticket, with what can be done to it. */
export function DetailsContent({ fareContract, onReceiptNavigate, onNavigateToMap }: DetailsContentProps) {
  const { t } = useTranslation();
  const { color, spacing } = useThemeContext().theme;
  const { isInspectable } = useMobileTokenContext();
  const { fareProduct } = useFareProduct(fareContract);
  const { validityStatus, usedAccesses } = useFareContractInfo(fareContract);
  const carnet = useCarnetFooter(fareContract);
  const { canBeConsumed, canBeActivated } = useStartOptions(fareContract);
  const { benefits = [] } = useOperatorBenefitsForFareProduct(fareProduct?.id);
  const { id, orderId, version, state, travelRights, totalAmount } = fareContract;
  const { data: refundOptions } = useRefundOptionsQuery(orderId, state);
  const buyerPhoneNumber = useBuyerPhoneNumber(fareContract);
  const messages = useTicketMessages(fareContract);

  const isValid = validityStatus === 'valid';
  const startedTicket = { fareContractId: id, fareProductType: fareProduct?.type };
  return (
    <Section style={{ marginBottom: spacing.large }}>
      {hasShmoBookingId(fareContract) ? (
        <>
          <FareContractShmoHeaderSectionItem fareContract={fareContract} />
          <ShmoTripDetailsSectionItem
            startDateTime={travelRights[0]!.startDateTime}
            endDateTime={travelRights[0]!.endDateTime}
            totalAmount={totalAmount || undefined}
            withHeader
          />
        </>
      ) : (
        <>
          <FareContractHeaderSectionItem fareContract={fareContract} />
          <FareContractInfoDetailsSectionItem fareContract={fareContract} />
        </>
      )}
      {isInspectable && isValid ? <BarcodeSectionItem fareContract={fareContract} /> : null}
      {carnet ? (
        <GenericSectionItem>
          <CarnetFooter {...carnet} />
        </GenericSectionItem>
      ) : null}
      {messages ? (
        <GenericSectionItem>
          <GlobalMessage {...messages} textColor={color.background.neutral[0]} />
        </GenericSectionItem>
      ) : null}
      {buyerPhoneNumber ? (
        <GenericSectionItem>
          <MessageInfoText
            type="info"
            message={t(FareContractTexts.details.purchasedBy(formatPhoneNumber(buyerPhoneNumber)))}
          />
        </GenericSectionItem>
      ) : null}
      {isValid && benefits.length > 0 ? (
        <MobilityBenefitsActionSectionItem benefits={benefits} onNavigateToMap={onNavigateToMap} />
      ) : null}
      {usedAccesses?.length ? <UsedAccessesSectionItem usedAccesses={usedAccesses} /> : null}
      <OrderDetailsSectionItem fareContract={fareContract} />
      {orderId && version ? (
        <LinkSectionItem
          text={t(FareContractTexts.details.askForReceipt)}
          onPress={onReceiptNavigate}
          testID="receiptButton"
        />
      ) : null}
      {refundOptions?.is_refundable ? (
        <RefundSectionItem orderId={orderId} fareProductType={fareProduct?.type} state={state} />
      ) : null}
      {canBeConsumed ? <ConsumeCarnetSectionItem {...startedTicket} /> : null}
      {canBeActivated ? <ActivateNowSectionItem {...startedTicket} /> : null}
    </Section>
  );
}
