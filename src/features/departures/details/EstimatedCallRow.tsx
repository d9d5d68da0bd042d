/*
 * Draws one stop of a journey as a row with its time and quay name, followed by what applies
 * there: boarding restrictions, situations, booking and the button that folds stops away. The
 * call's metadata drives the layout, as it tells which group the stop is in and whether it begins
 * or ends that group or the whole service journey. Situations and the collapse button are decided
 * by the caller, while restrictions and booking are worked out here from the call. Booking is kept
 * in a component of its own, so its clock runs just where booking is shown.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import { useTranslation } from '@/core/translations/commons';
import { DepartureDetailsTexts } from '@/core/translations/DepartureDetailsTexts';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useNow } from '@/core/utils/useNow';
import { BookingInfoBox } from '@/domain/transit/booking/BookingInfoBox';
import { BookingOptions } from '@/domain/transit/booking/BookingOptions';
import { useBookingStatus } from '@/domain/transit/booking/useBookingStatus';
import type { Situation, StopPlace } from '@/domain/transit/callTypes';
import { Time } from '@/domain/transit/leg-line/Time';
import { TripLegDecoration } from '@/domain/transit/leg-line/TripLegDecoration';
import { TripRow } from '@/domain/transit/leg-line/TripRow';
import { SituationMessageBox } from '@/domain/transit/situations/SituationMessageBox';
import { AccessibleText } from '@/ui/components/AccessibleText';
import { ThemeText } from '@/ui/components/ThemeText';
import { getQuayName, useTransportColor } from '@/ui/components/transportModes';
import { StyleSheet } from '@/ui/theme';
import type { EstimatedCallWithMetadata } from './departureDetails';

interface EstimatedCallRowProps {
  call: EstimatedCallWithMetadata;
  mode?: TransportMode;
  subMode?: TransportSubmode;
  /**
   * Already chosen by the caller, and used instead of call.situations, which may hold more than
   * should be shown here.
   */
  situations: Situation[];
  /**
   * Null when this stop has nothing to fold; otherwise it is drawn last, beneath the stop's
   * situations and booking.
   */
  collapseButton: ReactNode;
  onPressQuay: (stopPlace: StopPlace, quayId: string) => void;
}

/** One stop of a journey, on the line that the vehicle follows. */
export function EstimatedCallRow({
  call,
  mode,
  subMode,
  situations,
  collapseButton,
  onPressQuay,
}: EstimatedCallRowProps) {
  const styles = useStyles();
  // The start and end of the group shape the line and the spacing. The start of the service
  // journey decides whether missing realtime is reported: at a later stop without realtime,
  // missingRealTime is still false.
  const { group, isStartOfGroup, isEndOfGroup, isStartOfServiceJourney } = call.metadata;
  const isOnTrip = group === 'trip';
  // Outside the traveller's trip the hook gets no mode, so the colour there does not depend on the
  // kind of vehicle. The condition sits in the arguments because the hook itself must run on each
  // render.
  const { background: lineColor } = useTransportColor(
    isOnTrip ? mode : undefined,
    isOnTrip ? subMode : undefined,
  ).secondary;
  // The stop place may be missing. The row then gets no press handler, since onPressQuay needs a
  // stop place to go with the quay id.
  const { stopPlace, id: quayId } = call.quay;

  // The start is tested first, so a group of one stop, which is both start and end, gets
  // flex-start. A group of three gives flex-start, center and flex-end.
  const getAlignment = () => {
    if (isStartOfGroup) return 'flex-start';
    return isEndOfGroup ? 'flex-end' : 'center';
  };
  return (
    <View style={isStartOfGroup && styles.startOfGroup}>
      <TripLegDecoration
        color={lineColor}
        hasStart={isStartOfGroup}
        hasCenter={!isStartOfGroup && !isEndOfGroup}
        hasEnd={isEndOfGroup}
      />
      <TripRow
        alignChildren={getAlignment()}
        rowLabel={
          <Time
            timeValues={{
              aimedTime: call.aimedDepartureTime,
              expectedTime: call.expectedDepartureTime,
              missingRealTime: isStartOfServiceJourney && !call.realtime,
            }}
            roundingMethod="floor"
          />
        }
        onPress={stopPlace && (() => onPressQuay(stopPlace, quayId))}
        style={isStartOfGroup || isEndOfGroup ? styles.endRow : styles.middleRow}
        testID={`legType_${group}`}
      >
        <ThemeText testID="quayName">{getQuayName(call.quay)}</ThemeText>
        <StopRestrictions call={call} />
      </TripRow>
      {situations.map((situation) => (
        <TripRow key={situation.id} accessible={false}>
          <SituationMessageBox situation={situation} />
        </TripRow>
      ))}
      {isOnTrip && isStartOfGroup && call.bookingArrangements ? <CallBooking call={call} /> : null}
      {collapseButton}
    </View>
  );
}

/** Where the vehicle stops only to let people on, or only off. */
function StopRestrictions({ call }: { call: EstimatedCallWithMetadata }) {
  const { t } = useTranslation();
  const { noAlighting, noBoarding } = DepartureDetailsTexts.messages;
  const { isStartOfServiceJourney, isEndOfServiceJourney } = call.metadata;
  // Nobody can be on board before the first stop or travel on after the last, so a restriction
  // there would tell nothing new. A condition that does not hold leaves false in the list, and the
  // filter removes it. A stop midway with forAlighting false and forBoarding true gives one text,
  // noAlighting.
  const restrictions = [
    !call.forAlighting && !isStartOfServiceJourney && t(noAlighting),
    !call.forBoarding && !isEndOfServiceJourney && t(noBoarding),
  ].filter((text) => text !== false);
  return restrictions.map((text) => (
    <AccessibleText key={text} typography="body__secondary" color="secondary" pause="before">
      {text}
    </AccessibleText>
  ));
}

function CallBooking({ call }: { call: EstimatedCallWithMetadata }) {
  const { bookingArrangements, aimedDepartureTime, cancellation } = call;
  // One reading of the time, with an interval of 30 000 ms, serves both the status and the info
  // box, so the two are judged by the same moment.
  const now = useNow(30 * ONE_SECOND_MS);
  // Measured against the aimed departure, so a delay does not change the time passed in. The
  // status governs just the booking options, which also need a call that is not cancelled; the
  // info box stays in either case.
  const status = useBookingStatus(bookingArrangements, aimedDepartureTime, now);
  return (
    <>
      <TripRow accessible={false}>
        <BookingInfoBox
          bookingArrangements={bookingArrangements}
          aimedStartTime={aimedDepartureTime}
          now={now}
        />
      </TripRow>
      {status === 'bookable' && !cancellation ? (
        <TripRow accessible={false}>
          <BookingOptions bookingArrangements={bookingArrangements} />
        </TripRow>
      ) : null}
    </>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  startOfGroup: { marginTop: spacing.large },
  /** As high as the mark of a stop in the middle of a group asks for, and evenly spaced with the rows at its ends. */
  middleRow: { minHeight: 60 },
  endRow: { minHeight: 48 },
}));
