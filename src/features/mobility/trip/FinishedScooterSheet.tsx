import { View } from 'react-native';
import { useServerTimeReading } from '@/core/time/TimeContext';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { FormFactor } from '@/domain/mobility/enums';
import { MobilityTexts, ScooterTexts } from '@/domain/mobility/MobilityTexts';
import { useShmoBookingQuery } from '@/domain/mobility/useShmoBookingQuery';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { HelpButton } from '../scooter/HelpButton';
import { MobilitySheet } from '../sheets/MobilitySheet';
import { ShmoTripDetailsSectionItem } from './ShmoTripDetailsSectionItem';

interface Props {
  bookingId: string;
  onClose: () => void;
  navigateSupportCallback: (operatorId: string, bookingId: string) => void;
}

/** What a trip took and cost, once it has ended. */
export function FinishedScooterSheet({ bookingId, onClose, navigateSupportCallback }: Props) {
  const { t } = useTranslation();
  const { onOpenFocusRef } = useBottomSheetContext();
  const { data: trip, isLoading } = useShmoBookingQuery(bookingId);
  const now = useServerTimeReading((serverNow) => (trip?.arrivalTime ? undefined : serverNow));
  const endDateTime = trip?.arrivalTime ?? new Date(now ?? 0);
  return (
    <MobilitySheet
      title={t(MobilityTexts.formFactor(FormFactor.Scooter))}
      onClose={onClose}
      maxHeightValue={0.7}
      isLoading={isLoading}
      errorMessage={trip ? undefined : t(ScooterTexts.loadingFailed)}
      footer={
        trip ? (
          <>
            <Button expanded text={t(MobilityTexts.trip.button.finishTrip)} onPress={onClose} />
            <HelpButton onPress={() => navigateSupportCallback(trip.asset.operator.id, bookingId)} />
          </>
        ) : null
      }
    >
      {trip ? (
        <Section>
          <GenericSectionItem>
            <View
              {...accessibilityProps({ isGrouped: true, role: 'header' })}
              ref={onOpenFocusRef}
              style={{ flex: 1, alignItems: 'center' }}
            >
              <ThemeText typography="body__primary--big--bold">
                {t(FareContractTexts.shmoDetails.tripEnded())}
              </ThemeText>
            </View>
          </GenericSectionItem>
          <ShmoTripDetailsSectionItem
            startDateTime={trip.departureTime ?? endDateTime}
            endDateTime={endDateTime}
            totalAmount={String(trip.pricing.finalAmount ?? '')}
            withHeader
          />
        </Section>
      ) : null}
    </MobilitySheet>
  );
}
