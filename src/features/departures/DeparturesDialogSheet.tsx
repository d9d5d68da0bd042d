import { useState } from 'react';
import { View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import type { Location, SearchLocation } from '@/core/location/types';
import type { NsrFeature } from '@/core/map/types';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { dictionary } from '@/core/translations/dictionary';
import { isDefined } from '@/core/utils/isDefined';
import { useAppStateStatus } from '@/core/utils/useAppStateStatus';
import type { Quay, SearchTime, StopPlace } from '@/domain/transit/callTypes';
import { TravelFromToTexts } from '@/domain/transit/TravelFromToTexts';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Spinner } from '@/ui/components/Spinner';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import type { NavigateToDetails } from './estimated-calls/EstimatedCallItem';
import { StopPlacesView } from './quays/StopPlacesView';
import { useStopsDetailsDataQuery } from './useStopsDetailsDataQuery';
import { WalkingDistance } from './WalkingDistance';

type TravelTarget = 'fromLocation' | 'toLocation';

interface DeparturesDialogSheetProps {
  /** The stop place as the map knows it. */
  stopPlaceFeature: NsrFeature;
  /** Metres on foot, when known. */
  distance?: number;
  onClose: () => void;
  navigateToDetails: NavigateToDetails;
  navigateToQuay: (stopPlace: StopPlace, quay: Quay) => void;
  navigateToTripSearch: (location: Location, target: TravelTarget) => void;
}

/** The sheet over the map for a stop place and its neighbours. */
export function DeparturesDialogSheet({
  stopPlaceFeature,
  distance,
  onClose,
  navigateToDetails,
  navigateToQuay,
  navigateToTripSearch,
}: DeparturesDialogSheetProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { theme } = useThemeContext();
  const isActive = useAppStateStatus() === 'active';
  const [searchTime, setSearchTime] = useState<SearchTime>(() => ({
    option: 'now',
    date: new Date().toISOString(),
  }));
  const { data, isError, refetch } = useStopsDetailsDataQuery(getStopPlaceIds(stopPlaceFeature));
  const stopPlaces = data?.stopPlaces ?? [];
  const location = toLocation(stopPlaceFeature);

  function renderContent() {
    if (stopPlaces.some(({ quays }) => quays?.length)) {
      return (
        <StopPlacesView
          stopPlaces={stopPlaces}
          showTimeNavigation={false}
          navigateToDetails={navigateToDetails}
          navigateToQuay={navigateToQuay}
          isFocused={isActive}
          searchTime={searchTime}
          setSearchTime={setSearchTime}
          showOnlyFavorites={false}
          setShowOnlyFavorites={ignore}
          mode="Map"
          backgroundColor={theme.color.background.neutral[1]}
          testID="departuresContentView"
        >
          <WalkingDistance distance={distance} />
          <TravelButtons
            stopPlaceId={stopPlaces[0]?.id}
            onPress={(target) => location && navigateToTripSearch(location, target)}
          />
          <ThemeText typography="body__secondary" color="secondary">
            {t(DeparturesTexts.header.title)}
          </ThemeText>
        </StopPlacesView>
      );
    }
    if (data) {
      return (
        <View style={styles.message}>
          <MessageInfoBox type="info" message={t(DeparturesTexts.message.emptyResult)} />
        </View>
      );
    }
    if (isError) {
      return (
        <View style={styles.message}>
          <MessageInfoBox
            type="error"
            message={t(DeparturesTexts.message.resultFailed)}
            onPressConfig={{ text: t(dictionary.retry), action: refetch }}
          />
        </View>
      );
    }
    return <Spinner size="large" />;
  }

  return (
    <BottomSheetContainer
      title={stopPlaceFeature.properties?.name ?? stopPlaces[0]?.name ?? ''}
      maxHeightValue={0.5}
      fullHeight
      onClose={onClose}
    >
      {renderContent()}
    </BottomSheetContainer>
  );
}

const ignore = () => undefined;

interface TravelButtonsProps {
  stopPlaceId?: string;
  onPress: (target: TravelTarget) => void;
}

function TravelButtons({ stopPlaceId, onPress }: TravelButtonsProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { logEvent } = useAnalyticsContext();
  const targets = { travelFrom: 'fromLocation', travelTo: 'toLocation' } as const;
  return (
    <View style={styles.buttons}>
      {(['travelFrom', 'travelTo'] as const).map((direction) => (
        <Button
          key={direction}
          expanded
          text={t(TravelFromToTexts[direction].title)}
          onPress={() => {
            logEvent('Map', `Stop place ${direction} button clicked`, { id: stopPlaceId });
            onPress(targets[direction]);
          }}
          style={styles.button}
        />
      ))}
    </View>
  );
}

/** The stop place and those that the map counts as its neighbours. */
export function getStopPlaceIds({ properties }: Pick<NsrFeature, 'properties'>): string[] {
  return [properties?.id, ...parseIds(properties?.adjacentSites)].filter(isDefined);
}

function parseIds(json?: string): string[] {
  try {
    const ids: unknown = JSON.parse(json ?? '[]');
    return Array.isArray(ids) ? ids : [];
  } catch {
    return [];
  }
}

function toLocation({ properties, geometry }: NsrFeature): SearchLocation | undefined {
  const [longitude = NaN, latitude = NaN] = geometry.coordinates;
  if (!properties) return undefined;
  const { name = '' } = properties;
  return { ...properties, name, label: name, coordinates: { latitude, longitude }, resultType: 'search' };
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  message: { marginHorizontal: spacing.medium },
  buttons: { flexDirection: 'row', gap: spacing.small },
  button: { flex: 1 },
}));
