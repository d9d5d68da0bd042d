import { useEffect, useRef } from 'react';
import { useTranslation } from '@/core/translations/commons';
import { useDoOnceOnItemReceived } from '@/core/utils/useDoOnceOnItemReceived';
import { FormFactor, ShmoBookingEventType, ShmoBookingState } from '@/domain/mobility/enums';
import { formatErrorMessage } from '@/domain/mobility/formatErrorMessage';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { isOver, mayEndWithPhoto } from '@/domain/mobility/ride';
import type { ShmoBooking } from '@/domain/mobility/types';
import { useRunningTrip } from '@/domain/mobility/useRide';
import { Button } from '@/ui/components/Button';
import { destructiveAlert } from '@/ui/components/destructiveAlert';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { useThemeContext } from '@/ui/theme';
import { HelpButton } from '../scooter/HelpButton';
import { VehicleCard } from '../scooter/VehicleCard';
import { MobilitySheet } from '../sheets/MobilitySheet';
import { ShmoTripCard } from './ShmoTripCard';
import { useSendShmoBookingEventMutation } from './useSendShmoBookingEventMutation';
import { useShowTripEnd } from './useShowTripEnd';

interface Props {
  /** As it was when the sheet opened: it stays when the operator no longer knows it. */
  trip: ShmoBooking;
  onClose: () => void;
  onActiveBookingReceived: (booking: ShmoBooking) => void;
  navigateSupportCallback: () => void;
  photoNavigation: (bookingId: string) => void;
}

const texts = MobilityTexts.trip;

/** The trip that the traveller is on, with the ways to end it and to get help. */
export function ActiveScooterSheet({
  trip: begun,
  onClose,
  onActiveBookingReceived,
  navigateSupportCallback,
  photoNavigation,
}: Props) {
  const { t } = useTranslation();
  const { color } = useThemeContext().theme;
  const trip = useRunningTrip() ?? begun;
  const { bookingId, state, pricingPlan, asset } = trip;
  const { sendEvent, isSending, error } = useSendShmoBookingEventMutation();
  const showTripEnd = useShowTripEnd();
  useDoOnceOnItemReceived(onActiveBookingReceived, begun);

  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const goOnFrom = (latest: ShmoBooking) => {
    // Whoever has put the sheet away does something else. When it comes back, it leads to the photo.
    if (isShown.current && mayEndWithPhoto(latest)) photoNavigation(bookingId);
    if (isShown.current && latest.state === ShmoBookingState.CANCELLED) onClose();
    if (isOver(latest)) showTripEnd(latest);
  };
  const endTrip = async () => {
    const shmoBookingEvent = { event: ShmoBookingEventType.START_FINISHING };
    // What went wrong stands above the button.
    const answer = await sendEvent({ bookingId, shmoBookingEvent }).catch(() => undefined);
    if (answer) goOnFrom(answer);
  };
  /** Only the photo is missing, unless the trip has ended meanwhile. */
  const resumeEnd = async () => {
    const answer = await sendEvent({ bookingId }).catch(() => trip);
    if (answer) goOnFrom(answer);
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
            onPress={isPhotoMissing ? resumeEnd : askToEndTrip}
            testID="endTripButton"
          />
          <HelpButton onPress={navigateSupportCallback} />
        </>
      }
    >
      <ShmoTripCard trip={trip} />
      <VehicleCard
        pricingPlan={pricingPlan}
        currentFuelPercent={asset.stateOfCharge}
        currentRangeMeters={(asset.currentRangeKm ?? 0) * 1000}
        operatorName={asset.operator.name || t(MobilityTexts.unknownOperator)}
      />
    </MobilitySheet>
  );
}
