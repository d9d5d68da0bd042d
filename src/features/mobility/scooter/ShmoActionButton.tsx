import { useAuthContext } from '@/core/auth/AuthContext';
import { useTranslation } from '@/core/translations/commons';
import { formatErrorMessage } from '@/domain/mobility/formatErrorMessage';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { useRide } from '@/domain/mobility/useRide';
import { useListRecurringPaymentsQuery } from '@/domain/payment/useListRecurringPaymentsQuery';
import { getCurrentCoordinatesGlobal } from '@/features/location/GeolocationContext';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { ButtonInfoTextCombo } from './ButtonInfoTextCombo';
import { useInitShmoOneStopBookingMutation } from './useInitShmoOneStopBookingMutation';
import { useShmoRequirements } from './useShmoRequirements';

interface Vehicle {
  vehicleId: string;
  operatorId: string;
}

interface Props extends Vehicle {
  onLogin: () => void;
  onStartOnboarding: () => void;
}

const texts = MobilityTexts.shmoRequirements;

/** Starts a trip, or leads to what is missing for one. */
export function ShmoActionButton({ onLogin, onStartOnboarding, ...vehicle }: Props) {
  const { t } = useTranslation();
  const { authenticationType } = useAuthContext();
  const { hasBlockers, numberOfBlockers } = useShmoRequirements();
  if (authenticationType !== 'phone') {
    return (
      <ButtonInfoTextCombo
        message={t(texts.loginBlockerInfoMessage)}
        buttonText={t(texts.loginBlocker)}
        onPress={onLogin}
      />
    );
  }
  return hasBlockers ? (
    <ButtonInfoTextCombo
      message={t(texts.shmoBlockersInfoMessage(numberOfBlockers))}
      buttonText={t(texts.shmoBlockers)}
      onPress={onStartOnboarding}
    />
  ) : (
    <StartTripButton {...vehicle} />
  );
}

function StartTripButton({ vehicleId, operatorId }: Vehicle) {
  const { t } = useTranslation();
  const { data: cards } = useListRecurringPaymentsQuery();
  const { start, isStarting, error } = useInitShmoOneStopBookingMutation();
  const ride = useRide();
  const card = cards?.at(-1);
  const { button, mayHaveStarted } = MobilityTexts.trip;
  // The same scooter can be tried again: nobody can rent it twice. With another one, two trips might run.
  if (!isStarting && ride?.state === 'starting' && ride.vehicleId !== vehicleId) {
    return <MessageInfoBox type="warning" message={t(mayHaveStarted)} a11yLiveRegion="polite" />;
  }
  return (
    <>
      {error ? (
        <MessageInfoBox type="error" message={formatErrorMessage(error, t)} a11yLiveRegion="polite" />
      ) : null}
      <Button
        expanded
        text={t(isStarting ? button.startLoading : button.start)}
        loading={isStarting}
        onPress={() =>
          card &&
          start({
            recurringPaymentId: card.id,
            coordinates: getCurrentCoordinatesGlobal() ?? { latitude: 0, longitude: 0 },
            assetId: vehicleId,
            operatorId,
          })
        }
        testID="startTripButton"
      />
    </>
  );
}
