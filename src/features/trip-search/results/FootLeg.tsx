/*
 * Shows a walk as an icon with its minutes, and chooses what the icon says to a screen reader.
 * That label depends on the length of the walk and on the wait before the next leg, while the
 * visible number covers the walk alone.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { secondsBetween } from '@/core/utils/dates';
import { secondsToDuration } from '@/core/utils/durations';
import { secondsToMinutes } from '@/core/utils/minutes';
import { significantWaitTime, significantWalkTime } from '@/domain/transit/legTimes';
import type { Leg } from '@/domain/transit/tripTypes';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Walk } from '@/ui/theme/icons/transportationEntur';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

/** A walk and its minutes. */
export function FootLeg({ leg, nextLeg }: { leg: Leg; nextLeg?: Leg }) {
  const { t, language } = useTranslation();
  const { other } = useThemeContext().theme.color.transport;
  const styles = useStyles();
  const { walkAndWaitLabel, waitLabel, walkLabel } = TripSearchTexts.results.resultItem.footLeg;

  // A leg without a duration counts as no walk at all, not as an error.
  const walkSeconds = leg.duration ?? 0;
  // The wait runs from the end of the walk to the start of the next leg: a walk until 08:10 before
  // a bus at 08:15 gives 300 seconds. After the last leg there is none.
  const waitSeconds = nextLeg ? secondsBetween(leg.expectedEndTime, nextLeg.expectedStartTime) : 0;
  const walk = secondsToDuration(walkSeconds, language);
  const wait = secondsToDuration(waitSeconds, language);
  // The wait is looked at first. If it is not significant the walk is named, however short it is;
  // otherwise a significant walk is named along with the wait, and a shorter one is left out.
  const getLabel = () => {
    if (!significantWaitTime(waitSeconds)) return walkLabel(walk);
    return significantWalkTime(walkSeconds) ? walkAndWaitLabel(walk, wait) : waitLabel(wait);
  };

  return (
    <View style={styles.box} testID="footLeg">
      <ThemeIcon svg={Walk} color={other.primary} accessibilityLabel={t(getLabel())} />
      <ThemeText typography="body__tertiary--bold" color={other.primary}>
        {secondsToMinutes(walkSeconds)}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    padding: spacing.small,
    borderRadius: border.radius.small,
    backgroundColor: color.transport.other.primary.background,
  },
}));
