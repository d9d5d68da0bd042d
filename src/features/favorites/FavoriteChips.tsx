import { useState } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import type { FavoriteSearchLocation, GeoLocation } from '@/core/location/types';
import { useTranslation } from '@/core/translations/commons';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { useDisableMapCheck } from '@/ui/accessibility/useDisableMapCheck';
import { Button } from '@/ui/components/Button';
import { FavoriteIcon } from '@/ui/components/FavoriteIcon';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Add } from '@/ui/theme/icons/actions';
import { Pin } from '@/ui/theme/icons/map';
import { Location } from '@/ui/theme/icons/places';
import { useFavoritesContext } from './FavoritesContext';
import { FavoriteTexts } from './FavoriteTexts';
import type { FavoriteLocation } from './types';

export type FavoriteChipType = 'location' | 'map' | 'favorites' | 'add-favorite';

export interface FavoriteChipsProps {
  onSelectLocation: (location: GeoLocation | FavoriteSearchLocation) => void;
  onMapSelection?: () => void;
  onAddFavoritePlace?: () => void;
  /** They stand in a fixed order. */
  chipTypes?: readonly FavoriteChipType[];
  /** What choosing a place does. */
  chipActionHint?: string;
  /** Of the row's content. */
  style?: StyleProp<ViewStyle>;
}

/** Places that are one tap away. */
export function FavoriteChips({
  onSelectLocation,
  onMapSelection,
  onAddFavoritePlace,
  chipTypes = ['favorites', 'location', 'map'],
  chipActionHint = '',
  style,
}: FavoriteChipsProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { theme } = useThemeContext();
  const { favorites } = useFavoritesContext();
  const isMapDisabled = useDisableMapCheck();
  const selectPosition = useSelectPosition(onSelectLocation);
  const look = {
    mode: 'secondary',
    type: 'small',
    backgroundColor: theme.color.background.accent[0],
  } as const;

  if (chipTypes.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={[styles.chips, style]}
    >
      {chipTypes.includes('location') ? (
        <Button
          {...look}
          text={t(FavoriteTexts.chips.currentLocation)}
          leftIcon={{ svg: Location }}
          onPress={selectPosition}
          testID="currentLocationChip"
          {...accessibilityProps({ role: 'button', hint: chipActionHint })}
        />
      ) : null}
      {chipTypes.includes('map') && !isMapDisabled ? (
        <Button
          {...look}
          text={t(FavoriteTexts.chips.mapLocation)}
          leftIcon={{ svg: Pin }}
          onPress={onMapSelection}
          testID="mapLocationChip"
        />
      ) : null}
      {chipTypes.includes('favorites')
        ? favorites.map((favorite, index) => (
            <Button
              key={favorite.id}
              type="small"
              text={favorite.name ?? ''}
              leftIcon={{ svg: ({ fill }) => <FavoriteIcon favorite={favorite} fill={fill as string} /> }}
              onPress={() => onSelectLocation(toLocation(favorite))}
              testID={`favoriteChip${index}`}
              {...accessibilityProps({
                role: 'button',
                label: `Favoritt: ${favorite.name ?? ''}${screenReaderPause}`,
                hint: chipActionHint,
              })}
            />
          ))
        : null}
      {chipTypes.includes('add-favorite') ? (
        <Button
          {...look}
          text={t(FavoriteTexts.chips.addFavorite)}
          leftIcon={{ svg: Add }}
          onPress={onAddFavoritePlace}
          testID="addFavoriteButton"
        />
      ) : null}
    </ScrollView>
  );
}

/** The place of a favourite, with the way back to it. */
export const toLocation = ({ id, location }: FavoriteLocation): FavoriteSearchLocation => ({
  ...location,
  resultType: 'favorite',
  favoriteId: id,
});

/** Selects where the traveller is; first asks for the permission, and waits for the position, if need be. */
function useSelectPosition(onSelect: (position: GeoLocation) => void) {
  const { location, requestLocationPermission } = useGeolocationContext();
  const [isAwaited, setIsAwaited] = useState(false);

  useDoOnceWhen(() => {
    setIsAwaited(false);
    if (location) onSelect(location);
  }, isAwaited && !!location);

  return async () => {
    if (location) return onSelect(location);
    if ((await requestLocationPermission()) === 'granted') setIsAwaited(true);
  };
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexGrow: 0 },
  chips: { gap: spacing.small },
}));
