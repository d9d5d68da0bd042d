import { ActivityIndicator, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useClockReading } from '@/core/utils/useClockReading';
import type { ServiceJourneyDeparture } from '@/domain/transit/callTypes';
import { CancelledDepartureMessage } from '@/domain/transit/CancelledDepartureMessage';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Close } from '@/ui/theme/icons/actions';
import { sentStopSignals } from './sentStopSignals';
import { TravelAidSection } from './TravelAidSection';
import { TravelAidTexts } from './TravelAidTexts';
import { useStopSignalMutation } from './useStopSignalMutation';
import { useTravelAidDataQuery } from './useTravelAidDataQuery';

export interface TravelAidScreenProps {
  serviceJourneyDeparture: ServiceJourneyDeparture;
  goBack: () => void;
}

/** Follows one departure for travellers who need extra support, made to be listened to. */
export function TravelAidScreenComponent({ serviceJourneyDeparture, goBack }: TravelAidScreenProps) {
  const { serviceJourneyId, serviceDate, fromStopPosition } = serviceJourneyDeparture;
  const { t } = useTranslation();
  const { background } = useThemeContext().theme.color;
  const styles = useStyles();
  const focusRef = useFocusOnLoad();
  const { data, status, refetch } = useTravelAidDataQuery(serviceJourneyId, serviceDate);
  const stopSignal = useStopSignalMutation(() => sentStopSignals.addSent(serviceJourneyDeparture));
  // One that was sent before the screen was last closed may arrive only now.
  const isSent = useClockReading(() => sentStopSignals.hasSent(serviceJourneyDeparture));
  const stopSignalStatus = isSent ? 'success' : stopSignal.status;
  const surface = stopSignalStatus === 'success' ? background.accent[2] : background.neutral[1];

  function renderContent() {
    if (status === 'error') {
      return (
        <MessageInfoBox
          type="error"
          message={t(TravelAidTexts.apiError.message)}
          onPressConfig={{ text: t(dictionary.retry), action: refetch }}
          focusRef={focusRef}
        />
      );
    }
    if (!data) {
      return (
        <View ref={focusRef} {...accessibilityProps({ isGrouped: true, label: t(dictionary.loading) })}>
          <ActivityIndicator {...screenReaderHidden} size="large" color={surface.foreground.primary} />
        </View>
      );
    }
    const estimatedCalls = data.estimatedCalls?.filter(({ cancellation }) => !cancellation) ?? [];
    const isOwnStopCancelled = data.estimatedCalls?.some(
      ({ stopPositionInPattern, cancellation }) => stopPositionInPattern === fromStopPosition && cancellation,
    );
    if (isOwnStopCancelled) return <CancelledDepartureMessage a11yLiveRegion="polite" focusRef={focusRef} />;
    return (
      <>
        {estimatedCalls.length > 0 ? (
          <TravelAidSection
            serviceJourney={{ ...data, estimatedCalls }}
            fromStopPosition={fromStopPosition}
            focusRef={focusRef}
            sendStopSignal={stopSignal.mutate}
            sendStopSignalStatus={stopSignalStatus}
          />
        ) : (
          <MessageInfoBox
            type="error"
            message={t(TravelAidTexts.noEstimatedCallsError.message)}
            focusRef={focusRef}
          />
        )}
      </>
    );
  }

  return (
    <SafeAreaView style={[styles.screen, { backgroundColor: surface.background }]}>
      <Button
        text={t(TravelAidTexts.close)}
        leftIcon={{ svg: Close }}
        mode="tertiary"
        backgroundColor={surface}
        onPress={goBack}
        testID="closeJourneyAidButton"
      />
      <ScrollView contentContainerStyle={styles.content}>{renderContent()}</ScrollView>
    </SafeAreaView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  screen: { flex: 1 },
  content: { gap: spacing.medium, padding: spacing.medium },
}));
