/*
 * Sums up a trip in up to three rows: travel time, distance on foot and distance by bicycle. The
 * time row is unconditional, while a distance row appears only if its total yields a text. Legs
 * are added up per mode, the sum is turned into readable text, and one small row component draws
 * the icon and label.
 */
import { View } from 'react-native';
import { Mode } from '@/core/journey-planner/enums';
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { secondsToDuration } from '@/core/utils/durations';
import type { Leg, TripPattern } from '@/domain/transit/tripTypes';
import { useHumanizeDistance } from '@/features/location/useHumanizeDistance';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { Duration } from '@/ui/theme/icons/time';
import { Bicycle, Walk } from '@/ui/theme/icons/transportationEntur';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

/** How long a trip takes, and how much of it the traveller walks or cycles. */
export function TripSummary({ legs, duration }: Pick<TripPattern, 'legs' | 'duration'>) {
  const { t, language } = useTranslation();
  const { travelTime, walkDistance, bikeDistance } = TripDetailsTexts.trip.summary;
  // Read from the trip's own duration and not added up from the legs, so it need not equal the sum
  // of their durations.
  const time = secondsToDuration(duration, language);
  // Both distance hooks run on every render, also when the trip has no such leg, because hooks
  // must keep their order. The result is tested afterwards, and an empty one drops the row.
  const walked = useHumanizeDistance(getDistance(legs, Mode.Foot));
  const cycled = useHumanizeDistance(getDistance(legs, Mode.Bicycle));
  return (
    <View>
      <SummaryDetail
        icon={Duration}
        accessibilityLabel={t(travelTime.a11yLabel(time))}
        label={t(travelTime.label(time))}
        testID="travelTime"
      />
      {walked ? (
        <SummaryDetail
          icon={Walk}
          accessibilityLabel={t(walkDistance.a11yLabel(walked))}
          label={t(walkDistance.label(walked))}
          testID="walkDistance"
        />
      ) : null}
      {cycled ? (
        <SummaryDetail
          icon={Bicycle}
          accessibilityLabel={t(bikeDistance.a11yLabel(cycled))}
          label={t(bikeDistance.label(cycled))}
        />
      ) : null}
    </View>
  );
}

/**
 * Keeps the legs with exactly this mode and adds their metres. Foot 200, bus 5000 and foot 150
 * give 350 for foot; with no matching leg the sum is the starting value 0.
 */
const getDistance = (legs: Leg[], mode: Mode) =>
  legs.filter((leg) => leg.mode === mode).reduce((metres, { distance }) => metres + distance, 0);

interface SummaryDetailProps {
  icon: Drawing;
  label: string;
  /**
   * Spoken in place of the visible label, so the two texts must carry the same facts.
   */
  accessibilityLabel: string;
  testID?: string;
}

function SummaryDetail({ icon, label, accessibilityLabel, testID }: SummaryDetailProps) {
  const styles = useStyles();
  return (
    <View style={styles.detail}>
      <ThemeIcon svg={icon} color="secondary" />
      <ThemeText
        color="secondary"
        accessibilityLabel={accessibilityLabel}
        style={styles.label}
        testID={testID}
      >
        {label}
      </ThemeText>
    </View>
  );
}

/**
 * The label takes the width left beside the icon, so a long text wraps inside the row.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  detail: { flexDirection: 'row', alignItems: 'center', gap: spacing.small, padding: spacing.medium },
  label: { flex: 1 },
}));
