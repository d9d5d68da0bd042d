/*
 * Draws the middle row of a leg, which says how the traveller moves: walking, cycling or riding a
 * line. The mode picks one of three sections, and they share the icon at the side of the row.
 * Walking and cycling show a duration, whereas a ride shows the line name, with extra text for
 * night buses and lines on demand.
 */
import { Mode } from '@/core/journey-planner/enums';
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { secondsToDuration } from '@/core/utils/durations';
import { TripRow } from '@/domain/transit/leg-line/TripRow';
import { significantWalkTime } from '@/domain/transit/legTimes';
import { getLineName, isLineFlexibleTransport } from '@/domain/transit/lineNames';
import type { Leg } from '@/domain/transit/tripTypes';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { ThemeText } from '@/ui/components/ThemeText';
import { TransportationIconBox } from '@/ui/components/TransportationIconBox';
import { getTranslatedModeName } from '@/ui/components/transportModes';

/** How the traveller gets from the start of a leg to its end. */
export function TravelRow({ leg }: { leg: Leg }) {
  if (leg.mode === Mode.Foot) return <WalkSection leg={leg} />;
  if (leg.mode === Mode.Bicycle) return <BikeSection leg={leg} />;
  // The fallback for every mode other than foot and bicycle, so a new mode is treated as a ride
  // until it gets a branch of its own.
  return <TransportSection leg={leg} />;
}

/**
 * A leg may lack a line, as a walk does, so the submode is read optionally and the flexibility
 * check has to accept undefined.
 */
const ModeIcon = ({ leg: { mode, line } }: { leg: Leg }) => (
  <TransportationIconBox
    mode={mode}
    subMode={line?.transportSubmode}
    isFlexible={isLineFlexibleTransport(line)}
  />
);

function WalkSection({ leg }: { leg: Leg }) {
  const { t, language } = useTranslation();
  const { walk, shortWalk } = TripDetailsTexts.trip.leg;
  // A missing duration counts as 0 seconds and is then judged like any other walk length.
  const { duration = 0 } = leg;
  // A walk too short to be significant gets a fixed text without a duration, so the row does not
  // name a trifling number of minutes.
  return (
    <TripRow rowLabel={<ModeIcon leg={leg} />} testID="footLeg">
      <ThemeText>
        {t(significantWalkTime(duration) ? walk.label(secondsToDuration(duration, language)) : shortWalk)}
      </ThemeText>
    </TripRow>
  );
}

/**
 * Unlike a walk, a bicycle leg has no short form: its duration is written out however small it is,
 * with 0 for a missing one.
 */
function BikeSection({ leg }: { leg: Leg }) {
  const { t, language } = useTranslation();
  return (
    <TripRow rowLabel={<ModeIcon leg={leg} />} testID="bikeLeg">
      <ThemeText>
        {t(TripDetailsTexts.trip.leg.bicycle.label(secondsToDuration(leg.duration ?? 0, language)))}
      </ThemeText>
    </TripRow>
  );
}

function TransportSection({ leg }: { leg: Leg }) {
  const { t } = useTranslation();
  // Two submodes are in play: the line's goes into the mode name, while the leg's own decides
  // whether that name is shown above the line name.
  const { mode, transportSubmode, line } = leg;
  const modeName = t(getTranslatedModeName(mode, line?.transportSubmode));
  const lineName = getLineName(t, leg);
  const isFlexible = isLineFlexibleTransport(line);
  const onDemand = t(TripDetailsTexts.flexibleTransport.onDemandTransportLabel);
  // This label is spoken in place of the texts inside the row. That is why the on-demand phrase
  // has to be added to it for flexible lines, after a pause; being visible below is not enough.
  const label = t(TripDetailsTexts.trip.leg.transport.a11ylabel(modeName, lineName));
  return (
    <TripRow
      rowLabel={<ModeIcon leg={leg} />}
      accessibilityLabel={isFlexible ? label + screenReaderPause + onDemand : label}
      testID="transportationLeg"
    >
      {transportSubmode === 'nightBus' ? (
        <ThemeText typography="body__secondary" color="secondary">
          {modeName}
        </ThemeText>
      ) : null}
      <ThemeText typography="body__primary--bold">{lineName}</ThemeText>
      {isFlexible ? (
        <ThemeText typography="body__secondary" color="secondary">
          {onDemand}
        </ThemeText>
      ) : null}
    </TripRow>
  );
}
