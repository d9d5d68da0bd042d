import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import type {
  SearchTime,
  ServiceJourneyDeparture,
  StopPlace,
  StopPlacesMode,
} from '@/domain/transit/callTypes';
import { Button } from '@/ui/components/Button';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Spinner } from '@/ui/components/Spinner';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import type { NavigateToDetails } from './estimated-calls/EstimatedCallItem';
import { QuayView } from './quays/QuayView';
import { StopPlaceAndQuaySelection } from './quays/StopPlaceAndQuaySelection';
import { StopPlacesView } from './quays/StopPlacesView';
import { useStopsDetailsDataQuery } from './useStopsDetailsDataQuery';

export interface PlaceScreenProps {
  place: StopPlace;
  selectedQuayId?: string;
  showOnlyFavoritesByDefault?: boolean;
  mode: StopPlacesMode;
  addedFavoritesVisibleOnDashboard?: boolean;
  /** A quay shown in place stays on this screen; any other one gets a screen of its own. */
  onPressQuay: (place: StopPlace, quayId: string | undefined, isShownInPlace: boolean) => void;
  onPressDeparture?: (items: ServiceJourneyDeparture[], activeItemIndex: number) => void;
  onPressClose?: () => void;
}

/** The departures of a stop place, from all of its quays or from one. */
export function PlaceScreenComponent({
  place: givenPlace,
  selectedQuayId,
  showOnlyFavoritesByDefault = false,
  mode,
  addedFavoritesVisibleOnDashboard,
  onPressQuay,
  onPressDeparture,
  onPressClose,
}: PlaceScreenProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const backgroundColor = useThemeContext().theme.color.background.neutral[1];
  const isFocused = useIsFocusedAndActive();
  const { place, isMissing } = usePlaceWithQuays(givenPlace);
  const [searchTime, setSearchTime] = useState<SearchTime>(() => ({
    option: 'now',
    date: new Date().toISOString(),
  }));
  const [showOnlyFavorites, setShowOnlyFavorites] = useState(showOnlyFavoritesByDefault);
  const selectedQuay = place.quays?.find(({ id }) => id === selectedQuayId);

  const navigateToDetails: NavigateToDetails = (
    serviceJourneyId,
    serviceDate,
    date,
    fromStopPosition,
    isTripCancelled,
  ) => {
    if (!date) return;
    onPressDeparture?.([{ serviceJourneyId, serviceDate, date, fromStopPosition, isTripCancelled }], 0);
  };

  const viewProps = {
    searchTime,
    setSearchTime,
    showOnlyFavorites,
    setShowOnlyFavorites,
    isFocused,
    mode,
    navigateToDetails: mode === 'Departure' ? navigateToDetails : undefined,
    addedFavoritesVisibleOnDashboard,
    backgroundColor,
    testID: 'departuresContentView',
  };

  function renderDepartures() {
    // Views of a place without quays would drop the choices of the traveller that concern them.
    if (!place.quays) return mode === 'Departure' ? null : <Spinner size="large" />;
    if (selectedQuay) return <QuayView {...viewProps} quay={selectedQuay} stopPlace={place} />;
    return (
      <StopPlacesView
        {...viewProps}
        stopPlaces={[place]}
        navigateToQuay={(stopPlace, quay) => onPressQuay(stopPlace, quay.id, mode !== 'Favourite')}
      />
    );
  }

  return (
    <View style={styles.screen}>
      <FullScreenHeader title={place.name} leftButton={{ type: 'back', withIcon: true }} />
      {isMissing ? (
        <MessageInfoBox
          type="error"
          message={t(DeparturesTexts.message.resultNotFound)}
          style={styles.notFound}
        />
      ) : (
        <>
          {mode === 'Departure' ? (
            <StopPlaceAndQuaySelection
              place={place}
              selectedQuay={selectedQuay}
              onPress={(quayId) => onPressQuay(place, quayId, true)}
            />
          ) : null}
          {renderDepartures()}
          {onPressClose ? (
            <FullScreenFooter>
              <Button
                expanded
                text={t(DeparturesTexts.closeButton.label)}
                onPress={onPressClose}
                testID="confirmButton"
              />
            </FullScreenFooter>
          ) : null}
        </>
      )}
    </View>
  );
}

/** Links and trips know only the name of a place. */
function usePlaceWithQuays(givenPlace: StopPlace) {
  const needsQuays = !givenPlace.quays;
  const { data, isError } = useStopsDetailsDataQuery(needsQuays ? [givenPlace.id] : []);
  const foundPlace = data?.stopPlaces[0];
  if (!needsQuays) return { place: givenPlace, isMissing: false };
  if (foundPlace?.quays?.length) return { place: foundPlace, isMissing: false };
  return { place: givenPlace, isMissing: isError || !!data };
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, backgroundColor: color.background.neutral[1].background },
  notFound: { margin: spacing.medium },
}));
