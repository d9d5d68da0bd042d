import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { formatToClock, formatToClockOrRelativeMinutes } from '@/core/utils/dates';
import { useClockReading } from '@/core/utils/useClockReading';
import { LiveRegionWrapper } from '@/ui/accessibility/LiveRegionWrapper';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { RealtimeIcon } from '@/ui/components/RealtimeIcon';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { type FocusedEstimatedCall, TravelAidStatus } from './getFocusedEstimatedCall';
import { TravelAidTexts } from './TravelAidTexts';

/** When the vehicle is at the stop that matters now, as well as that is known. */
export function TimeInfo({ state: { status, focusedEstimatedCall } }: { state: FocusedEstimatedCall }) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const { aimedDepartureTime, expectedDepartureTime } = focusedEstimatedCall;
  const liveTime = useClockReading(() =>
    formatToClockOrRelativeMinutes(expectedDepartureTime, language, t(dictionary.date.units.now)),
  );
  const liveLabel = `${t(dictionary.a11yRealTimePrefix)} ${liveTime}`;
  const clock = formatToClock(aimedDepartureTime, language, 'round');
  const scheduledTime = t(TravelAidTexts.scheduledTime(clock));

  const live = (
    <View style={styles.live}>
      <RealtimeIcon size="small" />
      <ThemeText typography="heading--big" style={styles.liveTime}>
        {liveTime}
      </ThemeText>
    </View>
  );
  const scheduled = <ThemeText typography="body__primary--bold">{scheduledTime}</ThemeText>;

  switch (status) {
    case TravelAidStatus.EndOfLine:
      return null;
    case TravelAidStatus.NoRealtime:
    case TravelAidStatus.NotGettingUpdates:
      return <LiveRegionWrapper accessibilityLabel={scheduledTime}>{scheduled}</LiveRegionWrapper>;
    case TravelAidStatus.NotYetArrived: {
      const scheduledLabel = t(TravelAidTexts.scheduledTimeA11yLabel(clock));
      return (
        <LiveRegionWrapper accessibilityLabel={liveLabel + screenReaderPause + scheduledLabel}>
          {live}
          {scheduled}
        </LiveRegionWrapper>
      );
    }
    case TravelAidStatus.Arrived:
    case TravelAidStatus.BetweenStops:
      return <LiveRegionWrapper accessibilityLabel={liveLabel}>{live}</LiveRegionWrapper>;
  }
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  live: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  liveTime: { flexShrink: 1 },
}));
