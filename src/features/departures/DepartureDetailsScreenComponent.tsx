import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DepartureDetailsTexts } from '@/core/translations/DepartureDetailsTexts';
import { dictionary } from '@/core/translations/dictionary';
import { formatToVerboseFullDate, isSameDay } from '@/core/utils/dates';
import { isDefined } from '@/core/utils/isDefined';
import { useClockReading } from '@/core/utils/useClockReading';
import type { ServiceJourneyDeparture, StopPlace } from '@/domain/transit/callTypes';
import type { TravelDetailsMapParams } from '@/domain/transit/serviceJourneyTypes';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { ScreenReaderAnnouncement } from '@/ui/accessibility/ScreenReaderAnnouncement';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { animateNextChange } from '@/ui/components/sections/animateNextChange';
import { SectionSeparator } from '@/ui/components/sections/SectionSeparator';
import { Spinner } from '@/ui/components/Spinner';
import { ThemeText } from '@/ui/components/ThemeText';
import { useFollowedValue } from '@/ui/components/useFollowedValue';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { DepartureHeading } from './details/DepartureHeading';
import { DepartureMessages, PublishedMessages } from './details/DepartureMessages';
import { EstimatedCallRows } from './details/EstimatedCallRows';
import { PaginatedDetailsHeader } from './details/PaginatedDetailsHeader';
import { useDepartureData } from './details/useDepartureData';

export interface DepartureDetailsScreenProps {
  items: ServiceJourneyDeparture[];
  activeItemIndex: number;
  onPressDetailsMap: (params: TravelDetailsMapParams) => void;
  onPressQuay: (place: StopPlace, quayId?: string) => void;
  onPressTravelAid: (departure: ServiceJourneyDeparture) => void;
}

/** One departure with its whole journey. */
export function DepartureDetailsScreenComponent({
  items,
  activeItemIndex,
  onPressDetailsMap,
  onPressQuay,
  onPressTravelAid,
}: DepartureDetailsScreenProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { isScreenReaderEnabled } = useAccessibilityContext();
  const [currentIndex, setCurrentIndex] = useFollowedValue(activeItemIndex);
  const departure = items[currentIndex];
  const { data, isLoading, isUnreadable, reload } = useDepartureData(departure, 20);

  const calls = data.estimatedCallsWithMetadata;
  const findCall = (position?: number) =>
    calls.find(({ stopPositionInPattern }) => stopPositionInPattern === position);
  const boardingCall = findCall(departure?.fromStopPosition);
  const alightingCall = findCall(departure?.toStopPosition);
  // The list that it was chosen from may be some minutes old.
  const isTripCancelled = boardingCall?.cancellation ?? departure?.isTripCancelled;

  return (
    <FullScreenView
      headerProps={{
        leftButton: { type: 'back', withIcon: true },
        title: t(DepartureDetailsTexts.header.alternateTitle),
      }}
      parallaxContent={(focusRef) => (
        <DepartureHeading
          departure={departure && { ...departure, isTripCancelled }}
          data={data}
          isLoading={isLoading}
          boardingCall={boardingCall}
          alightingCall={alightingCall}
          onPressDetailsMap={onPressDetailsMap}
          onPressTravelAid={onPressTravelAid}
          focusRef={focusRef}
        />
      )}
    >
      <View style={styles.content} testID="departureDetailsContentView">
        {!departure ? (
          <MessageInfoBox type="error" message={t(DepartureDetailsTexts.messages.noActiveItem)} />
        ) : isScreenReaderEnabled ? (
          <PaginatedDetailsHeader
            page={currentIndex + 1}
            totalPages={items.length}
            onNavigate={(page) => {
              animateNextChange();
              setCurrentIndex(page - 1);
            }}
            showPagination={items.length > 1}
            currentDate={departure.date}
            isTripCancelled={isTripCancelled}
            backgroundColor={theme.color.background.neutral[1]}
          />
        ) : (
          <DepartureDate date={departure.date} />
        )}
        <DepartureMessages data={data} isTripCancelled={isTripCancelled} />
        {isLoading ? <LoadingDetails /> : null}
        {isUnreadable ? (
          <MessageInfoBox
            type="error"
            message={t(DepartureDetailsTexts.messages.noActiveItem)}
            onPressConfig={{ text: t(dictionary.retry), action: () => void reload() }}
          />
        ) : null}
        <PublishedMessages data={data} boardingCall={boardingCall} alightingCall={alightingCall} />
        <View style={styles.calls}>
          <EstimatedCallRows
            calls={calls}
            mode={data.mode}
            subMode={data.subMode}
            toStopPosition={departure?.toStopPosition}
            alreadyShownSituationNumbers={data.situations
              .map(({ situationNumber }) => situationNumber)
              .filter(isDefined)}
            onPressQuay={onPressQuay}
            testID="departureDetails"
          />
        </View>
      </View>
    </FullScreenView>
  );
}

/** The day, unless it is today. */
function DepartureDate({ date }: { date: string }) {
  const { language } = useTranslation();
  const styles = useStyles();
  const isToday = useClockReading(() => isSameDay(date, new Date()));
  if (isToday) return null;
  return (
    <>
      <ThemeText style={styles.date}>{formatToVerboseFullDate(date, language)}</ThemeText>
      <SectionSeparator />
    </>
  );
}

function LoadingDetails() {
  const { t } = useTranslation();
  return (
    <>
      <Spinner size="large" />
      <ScreenReaderAnnouncement message={t(DepartureDetailsTexts.messages.loading)} />
    </>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { gap: spacing.medium, padding: spacing.medium },
  /** The times stand at the edge of the page. */
  calls: { marginHorizontal: -spacing.medium },
  date: { textAlign: 'center' },
}));
