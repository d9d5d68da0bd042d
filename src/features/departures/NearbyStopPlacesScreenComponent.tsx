import { useEffect, useEffectEvent } from 'react';
import { Platform, View } from 'react-native';
import type { Location } from '@/core/location/types';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { dictionary } from '@/core/translations/dictionary';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import type { StopPlace, StopPlacesMode } from '@/domain/transit/callTypes';
import { FavoriteChips } from '@/features/favorites/FavoriteChips';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { isStopPlace } from '@/features/location/venueIconTypes';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { RefreshControl } from '@/platform/refreshControl';
import { useScreenReaderAnnouncement } from '@/ui/accessibility/ScreenReaderAnnouncement';
import { EmptyState } from '@/ui/components/EmptyState';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import type { ScreenHeaderProps } from '@/ui/components/ScreenHeader';
import { ScreenHeading } from '@/ui/components/ScreenHeading';
import { LocationInputSectionItem } from '@/ui/components/sections/LocationInputSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { StyleSheet } from '@/ui/theme';
import { Location as PositionIcon } from '@/ui/theme/icons/places';
import { ThemedOnBehalfOf } from '@/ui/theme/themedIllustrations';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { StopPlaces } from './nearby/StopPlaces';
import { useNearestStopsData } from './nearby/useNearestStopsData';
import { NearbyTexts } from './NearbyTexts';

export interface NearbyStopPlacesScreenProps {
  location?: Location;
  mode: StopPlacesMode;
  headerProps: ScreenHeaderProps;
  onPressLocationSearch: (location?: Location) => void;
  onSelectStopPlace: (place: StopPlace) => void;
  onUpdateLocation: (location?: Location) => void;
  onAddFavoritePlace: () => void;
}

const { location: fieldTexts, stateAnnouncements: texts } = NearbyTexts;

/** The stop places around the traveller, or around a place of their choice. */
export function NearbyStopPlacesScreenComponent({
  location,
  mode,
  headerProps,
  onPressLocationSearch,
  onSelectStopPlace,
  onUpdateLocation,
  onAddFavoritePlace,
}: NearbyStopPlacesScreenProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const isInFront = useIsFocusedAndActive();
  const { location: position, locationIsAvailable, requestLocationPermission } = useGeolocationContext();
  const { stopPlaces, isLoading, hasFailed, retry } = useNearestStopsData(location);
  const isAwaitingPosition = !location && locationIsAvailable;
  const isAtPosition = location?.resultType === 'geolocation';

  useDoOnceWhen(() => onUpdateLocation(position ?? undefined), !location && !!position && isInFront);
  useOpenChosenStopPlace(location, onSelectStopPlace);

  function getAnnouncement() {
    if (isAwaitingPosition) return t(texts.updatingLocation);
    if (!isLoading || !location) return undefined;
    return t(isAtPosition ? texts.loadingFromCurrentLocation : texts.loadingFromGivenLocation(location.name));
  }
  useScreenReaderAnnouncement(getAnnouncement());

  function refresh() {
    // The place is still the same.
    if (hasFailed) void retry();
    else onUpdateLocation(isAtPosition ? (position ?? undefined) : location);
  }

  async function choosePosition() {
    if (position) onUpdateLocation(position);
    // The position takes the place once it is known.
    else if ((await requestLocationPermission()) === 'granted') onUpdateLocation(undefined);
  }

  return (
    <FullScreenView
      headerProps={headerProps}
      refreshControl={
        // On iOS a spinner that is out of sight would stand still when the screen comes back.
        Platform.OS === 'android' || isInFront ? (
          <RefreshControl refreshing={Platform.OS === 'android' && isLoading} onRefresh={refresh} />
        ) : undefined
      }
      parallaxContent={(focusRef) => (
        <View style={styles.place}>
          {/* Here the title tells what choosing a stop is for. */}
          {mode === 'Favourite' && headerProps.title ? <ScreenHeading text={headerProps.title} /> : null}
          <Section style={styles.field}>
            <LocationInputSectionItem
              label={t(fieldTexts.departurePicker.label)}
              location={location}
              updatingLocation={isAwaitingPosition}
              onPress={() => onPressLocationSearch(location)}
              accessibilityLabel={t(fieldTexts.departurePicker.a11yLabel)}
              focusRef={focusRef}
              icon={<ThemeIcon svg={PositionIcon} />}
              onIconPress={choosePosition}
              iconAccessibility={accessibilityProps({
                isGrouped: true,
                role: 'button',
                label: t(fieldTexts.locationButton.a11yLabel),
              })}
            />
          </Section>
          {mode === 'Departure' ? (
            <FavoriteChips
              chipTypes={['favorites', 'add-favorite']}
              onSelectLocation={onUpdateLocation}
              onAddFavoritePlace={onAddFavoritePlace}
              style={styles.chips}
            />
          ) : null}
        </View>
      )}
    >
      {hasFailed ? (
        <MessageInfoBox
          type="error"
          message={t(DeparturesTexts.message.resultFailed)}
          onPressConfig={{ text: t(dictionary.retry), action: retry }}
          style={styles.error}
        />
      ) : null}
      {location || locationIsAvailable ? (
        <StopPlaces
          stopPlaces={stopPlaces}
          location={location}
          isLoading={isLoading}
          hasFailed={hasFailed}
          navigateToPlace={onSelectStopPlace}
          testID="nearbyStopsContainerView"
        />
      ) : (
        <EmptyState
          title={t(texts.noAccessToLocationTitle)}
          details={t(texts.noAccessToLocation)}
          illustrationComponent={<ThemedOnBehalfOf height={90} />}
          buttonProps={{ text: t(texts.sharePositionButton.title), onPress: requestLocationPermission }}
          testID="noAccessToLocation"
        />
      )}
    </FullScreenView>
  );
}

/** A stop place from the search or the favourites needs no list around it. */
function useOpenChosenStopPlace(location: Location | undefined, open: (place: StopPlace) => void) {
  const openIfStopPlace = useEffectEvent(() => {
    if (location && isStopPlace(location)) open(location);
  });
  useEffect(() => openIfStopPlace(), [location]);
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  place: { gap: spacing.medium },
  field: { marginHorizontal: spacing.medium },
  chips: { paddingHorizontal: spacing.medium },
  error: { marginTop: spacing.medium, marginHorizontal: spacing.medium },
}));
