import { View } from 'react-native';
import { formatDestinationDisplay } from '@/core/journey-planner/formatDestinationDisplay';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { useTranslation } from '@/core/translations/commons';
import type { EstimatedCall } from '@/domain/transit/callTypes';
import type { MessageType } from '@/ui/components/messageTypeToIcon';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { PinInvalid } from '@/ui/theme/icons/map';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useHasLargeText } from '@/ui/theme/useFontScale';
import { LineChip } from './LineChip';

interface EstimatedCallInfoProps {
  departure: {
    serviceJourney: Parameters<typeof LineChip>[0]['serviceJourney'];
  } & Partial<Pick<EstimatedCall, 'destinationDisplay' | 'cancellation' | 'predictionInaccurate'>>;
  /** Shows the line as it usually is. */
  ignoreSituationsAndCancellations?: boolean;
  messageType?: MessageType;
  testID?: string;
}

/** The line of a departure and where it goes. */
export function EstimatedCallInfo({
  departure,
  ignoreSituationsAndCancellations = false,
  messageType,
  testID = 'estimatedCallItem',
}: EstimatedCallInfoProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const hasLargeText = useHasLargeText();
  const { debugPredictionInaccurate } = usePreferencesContext().preferences;
  const isCancelled = departure.cancellation && !ignoreSituationsAndCancellations;
  return (
    <View style={styles.info}>
      <LineChip
        serviceJourney={departure.serviceJourney}
        messageType={ignoreSituationsAndCancellations ? undefined : messageType}
        testID={testID}
      />
      {debugPredictionInaccurate && departure.predictionInaccurate ? (
        <ThemeIcon svg={PinInvalid} color="warning" />
      ) : null}
      <ThemeText
        typography={isCancelled ? 'body__primary--strike' : 'body__primary'}
        color={isCancelled ? 'secondary' : 'primary'}
        style={[styles.destination, hasLargeText && styles.ownLine]}
        testID={`${testID}LineName`}
      >
        {formatDestinationDisplay(t, departure.destinationDisplay)}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  info: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: spacing.xSmall },
  destination: { flex: 1, minWidth: '30%' },
  /** In every row alike, whatever the length of its number and time. */
  ownLine: { minWidth: '100%' },
}));
