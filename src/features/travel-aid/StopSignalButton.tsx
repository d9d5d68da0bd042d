import type { MutationStatus } from '@tanstack/react-query';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useClockReading } from '@/core/utils/useClockReading';
import type {
  ServiceJourneyCall,
  ServiceJourneyWithEstimatedCalls,
} from '@/domain/transit/serviceJourneyTypes';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { MessageInfoText } from '@/ui/components/MessageInfoText';
import { canGetStopSignal, isStopSignalOpen } from './stopSignalRules';
import type { StopSignalRequest } from './travelAidApi';
import { TravelAidTexts } from './TravelAidTexts';

const texts = TravelAidTexts.stopButton;

interface StopSignalButtonProps {
  serviceJourney: ServiceJourneyWithEstimatedCalls;
  fromStopPosition: number;
  onPress: (request: StopSignalRequest) => void;
  /** Of the sending. */
  status: MutationStatus;
}

/** Lets the traveller tell the driver that somebody waits; nothing where the driver can't be told. */
export function StopSignalButton({
  serviceJourney,
  fromStopPosition,
  onPress,
  status,
}: StopSignalButtonProps) {
  const { t } = useTranslation();
  const { isTravelAidStopButtonEnabled } = useFeatureTogglesContext();
  const { stopSignalButtonConfig } = useFirestoreConfigurationContext();
  // No other call will do: the driver would look for the traveller at the wrong stop.
  const boardingCall = serviceJourney.estimatedCalls?.find(
    ({ stopPositionInPattern }) => stopPositionInPattern === fromStopPosition,
  );
  if (!isTravelAidStopButtonEnabled || !boardingCall) return null;
  if (!canGetStopSignal(serviceJourney, boardingCall, stopSignalButtonConfig)) return null;
  if (status === 'success') {
    return <MessageInfoBox type="valid" message={t(texts.successMessage)} a11yLiveRegion="assertive" />;
  }
  return (
    <>
      {status === 'error' ? (
        <MessageInfoBox type="error" message={t(dictionary.genericErrorMsg)} a11yLiveRegion="assertive" />
      ) : null}
      <SendStopButton
        boardingCall={boardingCall}
        isSending={status === 'pending'}
        onPress={() =>
          onPress({
            serviceJourneyId: serviceJourney.id,
            quayId: boardingCall.quay.id,
            serviceDate: boardingCall.date,
          })
        }
      />
    </>
  );
}

interface SendStopButtonProps {
  boardingCall: ServiceJourneyCall;
  isSending: boolean;
  onPress: () => void;
}

function SendStopButton({ boardingCall, isSending, onPress }: SendStopButtonProps) {
  const { t } = useTranslation();
  const { logEvent } = useAnalyticsContext();
  const { stopSignalButtonConfig } = useFirestoreConfigurationContext();
  const isOpen = useClockReading(() => isStopSignalOpen(boardingCall, stopSignalButtonConfig));
  return (
    <>
      <Button
        expanded
        text={t(texts.text)}
        disabled={!isOpen}
        loading={isSending}
        {...accessibilityProps({ role: 'button', state: { disabled: !isOpen, busy: isSending } })}
        onPress={() => {
          logEvent('Journey aid', 'Stop signal button pressed');
          onPress();
        }}
        testID="sendStopButton"
      />
      {isOpen ? null : <MessageInfoText type="warning" message={t(texts.notAvailable)} />}
    </>
  );
}
