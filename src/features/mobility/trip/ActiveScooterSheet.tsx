import { useTranslation } from '@/core/translations/commons';
import { useDoOnceOnItemReceived } from '@/core/utils/useDoOnceOnItemReceived';
import { FormFactor, ShmoBookingEventType, ShmoBookingState } from '@/domain/mobility/enums';
import { formatErrorMessage } from '@/domain/mobility/formatErrorMessage';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import type { ShmoBooking } from '@/domain/mobility/types';
import { useActiveShmoBookingQuery } from '@/domain/mobility/useActiveShmoBookingQuery';
import { Button } from '@/ui/components/Button';
import { destructiveAlert } from '@/ui/components/destructiveAlert';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { useThemeContext } from '@/ui/theme';
import { HelpButton } from '../scooter/HelpButton';
import { VehicleCard } from '../scooter/VehicleCard';
import { MobilitySheet } from '../sheets/MobilitySheet';
import { ShmoTripCard } from './ShmoTripCard';
import { useSendShmoBookingEventMutation } from './useSendShmoBookingEventMutation';
import { useShowFinishedTrip } from './useShowFinishedTrip';

interface Props {
  /** As it was when the sheet opened: it stays when a later read fails, or finds nothing. */
  trip: ShmoBooking;
  onClose: () => void;
  onActiveBookingReceived: (booking: ShmoBooking) => void;
  navigateSupportCallback: () => void;
  photoNavigation: (bookingId: string) => void;
}

const texts = MobilityTexts.trip;

/** The trip that the traveller is on, with the ways to end it and to get help. */
export function ActiveScooterSheet({
  trip,
  onClose,
  onActiveBookingReceived,
  navigateSupportCallback,
  photoNavigation,
}: Props) {
  const { t } = useTranslation();
  const { color } = useThemeContext().theme;
  const { data } = useActiveShmoBookingQuery();
  const { bookingId, state, pricingPlan, asset } = data ?? trip;
  const { sendEvent, isSending, error } = useSendShmoBookingEventMutation();
  const showFinishedTrip = useShowFinishedTrip();
  useDoOnceOnItemReceived(onActiveBookingReceived, trip);

  const endTrip = async () => {
    const shmoBookingEvent = { event: ShmoBookingEventType.START_FINISHING };
    // What went wrong stands above the button.
    const answer = await sendEvent({ bookingId, shmoBookingEvent }).catch(() => undefined);
    if (answer?.state === ShmoBookingState.FINISHING) photoNavigation(bookingId);
    if (answer?.state === ShmoBookingState.FINISHED) showFinishedTrip(bookingId);
    if (answer?.state === ShmoBookingState.CANCELLED) onClose();
  };
  const askToEndTrip = () =>
    destructiveAlert({
      alertTitleString: t(texts.button.end),
      alertMessageString: t(texts.endAlert.header),
      cancelAlertString: t(texts.endAlert.continue),
      confirmAlertString: t(texts.endAlert.end),
      destructiveArrowFunction: endTrip,
    });
  const isPhotoMissing = state === ShmoBookingState.FINISHING;

  return (
    <MobilitySheet
      title={t(MobilityTexts.formFactor(FormFactor.Scooter))}
      onClose={onClose}
      maxHeightValue={0.7}
      disableClose={isSending}
      footer={
        <>
          {error ? (
            <MessageInfoBox type="error" message={formatErrorMessage(error, t)} a11yLiveRegion="polite" />
          ) : null}
          <Button
            expanded
            interactiveColor={color.interactive.destructive}
            text={t(isSending ? texts.button.endLoading : texts.button.end)}
            loading={isSending}
            onPress={isPhotoMissing ? () => photoNavigation(bookingId) : askToEndTrip}
            testID="endTripButton"
          />
          <HelpButton onPress={navigateSupportCallback} />
        </>
      }
    >
      <ShmoTripCard trip={data ?? trip} />
      <VehicleCard
        pricingPlan={pricingPlan}
        currentFuelPercent={asset.stateOfCharge}
        currentRangeMeters={(asset.currentRangeKm ?? 0) * 1000}
        operatorName={asset.operator.name}
      />
    </MobilitySheet>
  );
}
