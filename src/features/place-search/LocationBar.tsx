import { ActivityIndicator, View } from 'react-native';
import type { HttpErrorType } from '@/core/api/httpErrors';
import type { Coordinates, Location } from '@/core/location/types';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { coordinatesDistanceInMetres } from '@/features/location/location';
import { LocationIcon } from '@/features/location/LocationIcon';
import { useReverseGeocoder } from '@/features/location/useReverseGeocoder';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { Error as ErrorIcon, Info } from '@/ui/theme/icons/status';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { LocationSearchTexts } from './LocationSearchTexts';

/** A point closer to the traveller than this is where the traveller is. Metres. */
const OWN_POSITION_RADIUS = 30;

interface LocationBarProps {
  coordinates?: Coordinates;
  onSelect?: (location: Location) => void;
}

/** Tells what place a point on the map is, and selects it. A press after a failure asks again. */
export function LocationBar({ coordinates, onSelect }: LocationBarProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { location: position } = useGeolocationContext();
  const { locations, closestLocation, isSearching, error, forceRefresh } = useReverseGeocoder(coordinates);
  const isOwnPosition =
    coordinates &&
    position &&
    coordinatesDistanceInMetres(position.coordinates, coordinates) < OWN_POSITION_RADIUS;
  const location = isOwnPosition ? position : coordinates && closestLocation;

  function getTexts() {
    if (location) return [location.name, getArea(location)];
    if (isSearching || (!locations && !error)) return [t(dictionary.loading)];
    return getExplanation(error).map(t);
  }
  const [title, subtitle] = getTexts();

  function getPress() {
    if (location) return () => onSelect?.(location);
    return error && !isSearching ? forceRefresh : undefined;
  }
  const press = getPress();

  function renderIcon() {
    if (isSearching) {
      return (
        <ActivityIndicator
          {...screenReaderHidden}
          color={theme.color.background.neutral[0].foreground.primary}
        />
      );
    }
    if (location) return <LocationIcon location={location} />;
    return <ThemeIcon svg={error ? ErrorIcon : Info} />;
  }

  return (
    <View style={styles.band}>
      <PressableOpacity
        onPress={press}
        disabled={!press}
        style={styles.panel}
        testID="locationBar"
        {...accessibilityProps({ isGrouped: true, role: 'button', state: { busy: isSearching } })}
      >
        <View style={styles.icon}>{renderIcon()}</View>
        <View style={[styles.texts, isSearching && !!location && styles.outdated]}>
          <ThemeText typography="body__secondary">{title}</ThemeText>
          {subtitle ? <ThemeText typography="body__tertiary">{subtitle}</ThemeText> : null}
          {press && !location ? (
            <ThemeText typography="body__primary--underline">{t(dictionary.retry)}</ThemeText>
          ) : null}
        </View>
        {location && !isSearching ? (
          <View style={styles.arrow}>
            <ThemeIcon svg={ArrowRight} />
          </View>
        ) : null}
      </PressableOpacity>
    </View>
  );
}

function getExplanation(error: HttpErrorType | undefined) {
  const { noResult, networkError, updateError } = LocationSearchTexts.mapSelection.messages;
  if (!error) return [noResult.title, noResult.message];
  if (error === 'network-error' || error === 'timeout') return [networkError.title, networkError.message];
  // Without its message: that also says how to try again, as the underlined line below does.
  return [updateError.title];
}

function getArea(location: Location) {
  if (location.resultType === 'geolocation') return undefined;
  const { postalcode, locality } = location;
  return [postalcode, locality].filter(Boolean).join(', ');
}

const useStyles = StyleSheet.createThemeHook(({ color, border, spacing }) => ({
  band: { padding: spacing.medium, paddingTop: 0, backgroundColor: color.background.accent[0].background },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44 + 2 * spacing.small,
    paddingVertical: spacing.small,
    paddingRight: spacing.small,
    borderRadius: border.radius.regular,
    backgroundColor: color.background.neutral[0].background,
  },
  icon: { marginHorizontal: 12 },
  texts: { flex: 1 },
  outdated: { opacity: 0.6 },
  arrow: { width: 44, alignItems: 'center' },
}));
