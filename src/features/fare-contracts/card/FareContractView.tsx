import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import { useOperatorBenefitsForFareProduct } from '@/domain/mobility/useOperatorBenefitsForFareProduct';
import { hasShmoBookingId } from '@/domain/ticketing/fareContractInfo';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareContractInfo } from '@/domain/ticketing/useFareContractInfo';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { useStartOptions } from '@/domain/ticketing/useStartOptions';
import { MobilityBenefitsInfoSectionItem } from '@/features/mobility/operators/MobilityBenefitsInfoSectionItem';
import { ShmoTripDetailsSectionItem } from '@/features/mobility/trip/ShmoTripDetailsSectionItem';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { StyleSheet } from '@/ui/theme';
import { ActivateNowSectionItem } from '../actions/ActivateNowSectionItem';
import { ConsumeCarnetSectionItem } from '../actions/ConsumeCarnetSectionItem';
import { Description, ValidityTime } from '../parts/ValidityTexts';
import { WithValidityLine } from '../parts/WithValidityLine';
import { FareContractShmoHeaderSectionItem } from './FareContractShmoHeaderSectionItem';
import { ProductName } from './ProductName';
import { TravelInfoSectionItem } from './TravelInfoSectionItem';

interface FareContractViewProps {
  fareContract: FareContract;
  /** Without a way to the details. */
  isStatic?: boolean;
  onPressDetails?: () => void;
  testID: string;
}

/** A ticket at a glance. It follows the server's time by itself. */
export function FareContractView({ fareContract, isStatic, onPressDetails, testID }: FareContractViewProps) {
  const { t } = useTranslation();
  const { isInspectable } = useMobileTokenContext();
  const isValid = useFareContractInfo(fareContract).validityStatus === 'valid';
  const { canBeActivated, canBeConsumed } = useStartOptions(fareContract);
  const fareProductType = useFareProduct(fareContract).fareProduct?.type;
  const { id, totalAmount, travelRights } = fareContract;
  const { startDateTime, endDateTime, fareProductRef } = travelRights[0]!;
  const { benefits = [] } = useOperatorBenefitsForFareProduct(fareProductRef);
  const { detailsLink } = FareContractTexts;
  return (
    <Section testID={testID}>
      {hasShmoBookingId(fareContract) ? (
        <>
          <FareContractShmoHeaderSectionItem fareContract={fareContract} />
          <ShmoTripDetailsSectionItem
            startDateTime={startDateTime}
            endDateTime={endDateTime}
            totalAmount={totalAmount || undefined}
            withHeader
          />
        </>
      ) : (
        <>
          <GenericSectionItem style={styles.head}>
            <WithValidityLine fc={fareContract}>
              <ProductName fc={fareContract} />
              <ValidityTime fc={fareContract} />
              <Description fc={fareContract} />
            </WithValidityLine>
          </GenericSectionItem>
          <TravelInfoSectionItem fc={fareContract} />
        </>
      )}
      {isValid && benefits.length > 0 ? <MobilityBenefitsInfoSectionItem benefits={benefits} /> : null}
      {canBeActivated ? (
        <ActivateNowSectionItem fareContractId={id} fareProductType={fareProductType} />
      ) : null}
      {isStatic ? null : (
        <LinkSectionItem
          text={t(isValid && isInspectable ? detailsLink.valid : detailsLink.notValid)}
          onPress={onPressDetails}
          testID={`${testID}Details`}
        />
      )}
      {canBeConsumed ? (
        <ConsumeCarnetSectionItem fareContractId={id} fareProductType={fareProductType} />
      ) : null}
    </Section>
  );
}

const styles = StyleSheet.create({ head: { paddingVertical: 0 } });
