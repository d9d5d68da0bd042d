/*
 * Puts one leg of a trip together from top to bottom: start, means of travel, messages, ticket
 * seller, live position, stops on the way and end. After the leg come the notice about a
 * guaranteed connection and the wait, if there are any. Most rows depend on data in the leg, and
 * the small components here return null or are skipped when theirs is missing. Presses are passed
 * up through callbacks, so navigation is left to the parent.
 */
import { View } from 'react-native';
import { Mode } from '@/core/journey-planner/enums';
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import type { ServiceJourneyDeparture, StopPlace } from '@/domain/transit/callTypes';
import { CancelledDepartureMessage } from '@/domain/transit/CancelledDepartureMessage';
import { CancelledDepartureTexts } from '@/domain/transit/CancelledDepartureTexts';
import { TripLegDecoration } from '@/domain/transit/leg-line/TripLegDecoration';
import { TripRow } from '@/domain/transit/leg-line/TripRow';
import { significantWaitTime } from '@/domain/transit/legTimes';
import { getPublicCodeFromLeg, isLineFlexibleTransport } from '@/domain/transit/lineNames';
import { getNoticesForLeg } from '@/domain/transit/notices';
import type { ServiceJourneyMapInfo } from '@/domain/transit/serviceJourneyTypes';
import { SituationMessageBox } from '@/domain/transit/situations/SituationMessageBox';
import type { Leg } from '@/domain/transit/tripTypes';
import { useMapData } from '@/domain/transit/useMapData';
import { useRealtimeText } from '@/domain/transit/useRealtimeText';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { RealtimeIcon } from '@/ui/components/RealtimeIcon';
import { ThemeText } from '@/ui/components/ThemeText';
import { getTranslatedModeName, useTransportColor } from '@/ui/components/transportModes';
import { StyleSheet } from '@/ui/theme';
import { Map } from '@/ui/theme/icons/map';
import { AuthorityRow } from './AuthorityRow';
import { InterchangeSection, WaitSection } from './BetweenLegs';
import { getPlaceName } from './getPlaceName';
import { IntermediateInfo } from './IntermediateInfo';
import { LegBooking } from './LegBooking';
import type { InterchangeDetails, Wait } from './nextLeg';
import { StopRow } from './StopRow';
import { TravelRow } from './TravelRow';

interface TripSectionProps {
  leg: Leg;
  isFirst: boolean;
  isLast: boolean;
  /** Which of the legs it is, from 1. */
  step: number;
  /**
   * Describes the time after this leg, not before it. It is shown only if the traveller must wait
   * and the wait is long enough to be significant.
   */
  wait?: Wait;
  /**
   * Needed besides the leg's own interchange data, because the notice names the next line and the
   * place where it leaves.
   */
  interchangeDetails?: InterchangeDetails;
  /** Given when somebody knows where the vehicle is. */
  onPressShowLive?: (mapData: ServiceJourneyMapInfo) => void;
  onPressDeparture: (items: ServiceJourneyDeparture[], activeItemIndex: number) => void;
  onPressQuay: (place: StopPlace, quayId: string) => void;
  testID: string;
}

/** One leg of a trip along its line, and the wait after it. */
export function TripSection({
  leg,
  isFirst,
  isLast,
  step,
  wait,
  interchangeDetails,
  onPressShowLive,
  onPressDeparture,
  onPressQuay,
  testID,
}: TripSectionProps) {
  const { mode, line, interchangeTo } = leg;
  const isFoot = mode === Mode.Foot;
  // A walk between two rides leaves out its end points, because the rides before and after already
  // show those stops. For foot, bus, foot, the first walk has only a start, the bus has both and
  // the last walk only an end. A walk that is the whole trip is first and last, so it has both.
  const hasStart = !isFoot || isFirst;
  const hasEnd = !isFoot || isLast;
  // The same colour arguments as for the icon of the leg: mode, the line's submode and whether the
  // line is flexible. A leg without a line still gets a colour from its mode.
  const { background: lineColor } = useTransportColor(
    mode,
    line?.transportSubmode,
    isLineFlexibleTransport(line),
  ).secondary;
  // The connection notice and the wait stand outside the view with the test id, as they follow the
  // leg and are not part of it; both can appear. A cancelled arrival gets its own row only if the
  // departure still stands, since a cancelled departure is already reported among the messages and
  // would make the second notice redundant.
  return (
    <>
      <View testID={testID}>
        {step && mode ? <StepLabel step={step} mode={mode} /> : null}
        <TripLegDecoration color={lineColor} hasStart={hasStart} hasEnd={hasEnd} />
        {hasStart ? <StopRow kind="start" leg={leg} onPressQuay={onPressQuay} /> : null}
        <TravelRow leg={leg} />
        <LegMessages leg={leg} />
        {leg.authority ? <AuthorityRow authority={leg.authority} /> : null}
        {onPressShowLive ? <LiveButton leg={leg} onPress={onPressShowLive} /> : null}
        <LastPassedStopRow leg={leg} />
        {leg.intermediateEstimatedCalls.length > 0 ? (
          <IntermediateInfo leg={leg} onPressDeparture={onPressDeparture} />
        ) : null}
        {hasEnd ? <StopRow kind="end" leg={leg} onPressQuay={onPressQuay} /> : null}
        {leg.toEstimatedCall?.cancellation && !leg.fromEstimatedCall?.cancellation ? (
          <CancelledArrivalRow leg={leg} />
        ) : null}
      </View>
      {interchangeTo?.guaranteed && interchangeDetails && line ? (
        <InterchangeSection
          publicCode={getPublicCodeFromLeg(leg)}
          interchange={interchangeTo}
          interchangeDetails={interchangeDetails}
        />
      ) : null}
      {wait?.mustWaitForNextLeg && significantWaitTime(wait.waitTimeInSeconds) ? (
        <WaitSection waitTimeInSeconds={wait.waitTimeInSeconds} />
      ) : null}
    </>
  );
}

/** Only for the ear. */
function StepLabel({ step, mode }: { step: number; mode: Mode }) {
  // The mode is translated first and then placed in the sentence with the step number, because the
  // sentence takes finished text.
  const { t } = useTranslation();
  return (
    <ThemeText color="transparent" style={styles.stepLabel}>
      {t(TripDetailsTexts.trip.leg.a11yHelper(step, t(getTranslatedModeName(mode))))}
    </ThemeText>
  );
}

/** What may keep the traveller from taking this leg, the worst first. */
function LegMessages({ leg }: { leg: Leg }) {
  // Cancellation comes first, then situations, notices, booking and rail replacement. These are
  // independent checks, so several can show at once. The rows are not single accessible elements,
  // which leaves their contents reachable one by one. Situations and notices are keyed by id, so
  // ids must be unique within each list.
  const { t } = useTranslation();
  return (
    <>
      {leg.fromEstimatedCall?.cancellation ? (
        <TripRow accessible={false}>
          <CancelledDepartureMessage a11yLiveRegion="polite" />
        </TripRow>
      ) : null}
      {leg.situations.map((situation) => (
        <TripRow key={situation.id} accessible={false}>
          <SituationMessageBox situation={situation} />
        </TripRow>
      ))}
      {getNoticesForLeg(leg).map(({ id, text = '' }) => (
        <TripRow key={id} accessible={false}>
          <MessageInfoBox type="info" message={text} />
        </TripRow>
      ))}
      {leg.bookingArrangements ? <LegBooking leg={leg} /> : null}
      {leg.transportSubmode === 'railReplacementBus' ? (
        <TripRow accessible={false}>
          <MessageInfoBox
            type="warning"
            message={t(TripDetailsTexts.messages.departureIsRailReplacementBus)}
          />
        </TripRow>
      ) : null}
    </>
  );
}

/** The vehicle runs, but not to where the traveller gets off. */
function CancelledArrivalRow({ leg }: { leg: Leg }) {
  const { t } = useTranslation();
  // Names the stop in front of the cancelled text, so it is clear that the arrival there is
  // affected and not the whole departure.
  const message = `${getPlaceName(leg.toPlace)}: ${t(CancelledDepartureTexts.cancelled)}`;
  return (
    <TripRow accessible={false}>
      <MessageInfoBox type="error" message={message} a11yLiveRegion="polite" />
    </TripRow>
  );
}

function LiveButton({ leg, onPress }: { leg: Leg; onPress: (mapData: ServiceJourneyMapInfo) => void }) {
  const { t } = useTranslation();
  // The hook runs before the null check so that hook order stays the same. Any of the three ids
  // may be undefined, for instance when an end of the leg has no quay.
  const mapData = useMapData(leg.serviceJourney?.id, leg.fromPlace.quay?.id, leg.toPlace.quay?.id);
  // No button until there is map data, so the callback gets a real value whenever it is called.
  if (!mapData) return null;
  return (
    <TripRow accessible={false}>
      <Button
        type="small"
        text={t(TripDetailsTexts.trip.leg.live(t(getTranslatedModeName(leg.mode))))}
        leftIcon={{ svg: Map }}
        onPress={() => onPress(mapData)}
      />
    </TripRow>
  );
}

function LastPassedStopRow({ leg }: { leg: Leg }) {
  // The text comes from the calls of the whole service journey, not just those of this leg, so it
  // can concern a stop before the traveller boards. An empty result removes the row together with
  // its icon.
  const realtimeText = useRealtimeText(leg.serviceJourneyEstimatedCalls);
  if (!realtimeText) return null;
  return (
    <TripRow rowLabel={<RealtimeIcon />}>
      <ThemeText typography="body__secondary" color="secondary">
        {realtimeText}
      </ThemeText>
    </TripRow>
  );
}

/**
 * Keeps the step text in the tree for screen readers while it takes no room: absolute position
 * lifts it out of the layout, and the size of 1 by 1 with hidden overflow cuts it off. Removing it
 * with display none would silence it too.
 */
const styles = StyleSheet.create({
  stepLabel: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
