import type { MutationStatus } from '@tanstack/react-query';
import type { Ref } from 'react';
import { View } from 'react-native';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useNow } from '@/core/utils/useNow';
import { getLineA11yLabel } from '@/domain/transit/lineNames';
import { getNoticesForServiceJourney } from '@/domain/transit/notices';
import type {
  ServiceJourneyCall,
  ServiceJourneyWithEstimatedCalls,
} from '@/domain/transit/serviceJourneyTypes';
import { SituationMessageBox } from '@/domain/transit/situations/SituationMessageBox';
import { EstimatedCallInfo } from '@/features/departures/estimated-calls/EstimatedCallInfo';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { LiveRegionWrapper } from '@/ui/accessibility/LiveRegionWrapper';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { getQuayName } from '@/ui/components/transportModes';
import { StyleSheet } from '@/ui/theme';
import { TravelAidStatus, getFocusedEstimatedCall } from './getFocusedEstimatedCall';
import { StopSignalButton } from './StopSignalButton';
import { TimeInfo } from './TimeInfo';
import type { StopSignalRequest } from './travelAidApi';
import { TravelAidTexts } from './TravelAidTexts';

interface TravelAidSectionProps {
  /** With at least one call, and none that is cancelled. */
  serviceJourney: ServiceJourneyWithEstimatedCalls & { estimatedCalls: ServiceJourneyCall[] };
  fromStopPosition: number;
  /** The screen reader begins here. */
  focusRef: Ref<View>;
  sendStopSignal: (request: StopSignalRequest) => void;
  sendStopSignalStatus: MutationStatus;
}

/** The vehicle, the one stop that matters now, and what the traveller can do there. */
export function TravelAidSection({
  serviceJourney,
  fromStopPosition,
  focusRef,
  sendStopSignal,
  sendStopSignalStatus,
}: TravelAidSectionProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const now = useNow(5 * ONE_SECOND_MS);
  const state = getFocusedEstimatedCall(serviceJourney.estimatedCalls, fromStopPosition, now);
  const { status, focusedEstimatedCall: call } = state;
  const { destinationDisplay } = call;
  const stopHeader = t(stopHeaders[status]);
  const quayName = getQuayName(call.quay) ?? '';

  return (
    <Section testID="journeyAidSection">
      <GenericSectionItem>
        <View
          ref={focusRef}
          {...accessibilityProps({
            isGrouped: true,
            label: getLineA11yLabel(destinationDisplay, serviceJourney.line.publicCode, t),
          })}
          style={styles.line}
        >
          <EstimatedCallInfo departure={{ serviceJourney, destinationDisplay }} />
        </View>
      </GenericSectionItem>
      <GenericSectionItem>
        <View style={styles.stop}>
          {status === TravelAidStatus.NoRealtime ? (
            <MessageInfoBox
              type="warning"
              title={t(TravelAidTexts.noRealtimeError.title)}
              message={t(TravelAidTexts.noRealtimeError.message)}
              a11yLiveRegion="polite"
            />
          ) : null}
          <CallMessages serviceJourney={serviceJourney} call={call} />
          <View style={styles.stopAndTime}>
            <LiveRegionWrapper accessibilityLabel={stopHeader + screenReaderPause + quayName}>
              <ThemeText typography="body__secondary--bold">{stopHeader}</ThemeText>
              <ThemeText typography="heading--big">{quayName}</ThemeText>
            </LiveRegionWrapper>
            <TimeInfo state={state} />
          </View>
          <StopSignalButton
            serviceJourney={serviceJourney}
            fromStopPosition={fromStopPosition}
            onPress={sendStopSignal}
            status={sendStopSignalStatus}
          />
        </View>
      </GenericSectionItem>
    </Section>
  );
}

interface CallMessagesProps {
  serviceJourney: ServiceJourneyWithEstimatedCalls;
  call: ServiceJourneyCall;
}

/** Always in the same order, so that nothing is read aloud again because it has moved. */
function CallMessages({ serviceJourney, call }: CallMessagesProps) {
  return (
    <>
      {[...call.situations]
        .sort((a, b) => a.id.localeCompare(b.id))
        .map((situation) => (
          <SituationMessageBox key={situation.id} situation={situation} a11yLiveRegion="polite" />
        ))}
      {getNoticesForServiceJourney(serviceJourney, call.stopPositionInPattern).map(({ id, text = '' }) => (
        <MessageInfoBox key={id} type="info" message={text} a11yLiveRegion="polite" />
      ))}
    </>
  );
}

const { from, nextStop, endOfLine } = TravelAidTexts.stopPlaceHeader;
const stopHeaders: Record<TravelAidStatus, TranslatedText> = {
  [TravelAidStatus.NotYetArrived]: from,
  [TravelAidStatus.Arrived]: nextStop,
  [TravelAidStatus.BetweenStops]: nextStop,
  [TravelAidStatus.EndOfLine]: endOfLine,
  [TravelAidStatus.NoRealtime]: from,
  [TravelAidStatus.NotGettingUpdates]: from,
};

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  line: { flex: 1, flexDirection: 'row' },
  stop: { flex: 1, gap: spacing.large },
  stopAndTime: { gap: spacing.medium },
}));
