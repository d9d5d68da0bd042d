import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { formatLocaleTime, formatToClockOrRelativeMinutes } from '@/core/utils/dates';
import { useClockReading } from '@/core/utils/useClockReading';
import type { EstimatedCall } from '@/domain/transit/callTypes';
import { isLate } from '@/domain/transit/timeLabel';
import { RealtimeIcon } from '@/ui/components/RealtimeIcon';
import { ThemeText } from '@/ui/components/ThemeText';
import { type ColorChoice, StyleSheet } from '@/ui/theme';

interface DepartureTimeProps {
  departure: Pick<
    EstimatedCall,
    'realtime' | 'cancellation' | 'expectedDepartureTime' | 'aimedDepartureTime'
  >;
  color?: ColorChoice;
}

/** When it leaves: "Now", "5 min" or "14:05", and when it should have left if it is late. Follows the clock. */
export function DepartureTime({ departure, color }: DepartureTimeProps) {
  const { realtime, cancellation, expectedDepartureTime, aimedDepartureTime } = departure;
  const { t, language } = useTranslation();
  const styles = useStyles();
  const time = useClockReading(() =>
    formatToClockOrRelativeMinutes(expectedDepartureTime, language, t(dictionary.date.units.now)),
  );

  return (
    <View>
      <View style={styles.expected}>
        {realtime && !cancellation ? <RealtimeIcon size="xSmall" style={styles.realtime} /> : null}
        <ThemeText
          typography={cancellation ? 'body__primary--strike' : 'body__primary--bold'}
          color={color ?? (cancellation ? 'secondary' : 'primary')}
        >
          {time}
        </ThemeText>
      </View>
      {isLate(departure) ? (
        <ThemeText typography="body__tertiary--strike" color={color ?? 'secondary'} style={styles.aimed}>
          {formatLocaleTime(aimedDepartureTime, language)}
        </ThemeText>
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  expected: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  realtime: { marginRight: spacing.xSmall },
  aimed: { textAlign: 'right' },
}));
