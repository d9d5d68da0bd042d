import { ActivityIndicator, View } from 'react-native';
import type { HttpErrorType } from '@/core/api/httpErrors';
import { useTranslation } from '@/core/translations/commons';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { coordinatesDistanceInMetres } from '@/features/location/location';
import { LocationIcon } from '@/features/location/LocationIcon';
import { LocationSearchTexts } from '@/features/location/LocationSearchTexts';
import type { Coordinates, Location } from '@/features/location/types';
import { useReverseGeocoder } from '@/features/location/useReverseGeocoder';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { Error as ErrorIcon, Info } from '@/ui/theme/icons/status';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

/** A point closer to the traveller than this is where the traveller is. Metres. */
const OWN_POSITION_RADIUS = 30;

interface LocationBarProps {
  coordinates?: Coordinates;
  onSelect?: (location: Location) => void;
}

/** Tells what place a point on the map is, and selects it. */
export function LocationBar({ coordinates, onSelect }: LocationBarProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { location: position } = useGeolocationContext();
  const { closestLocation, isSearching, error } = useReverseGeocoder(coordinates);
  const isOwnPosition =
    coordinates &&
    position &&
    coordinatesDistanceInMetres(position.coordinates, coordinates) < OWN_POSITION_RADIUS;
  const location = isOwnPosition ? position : coordinates && closestLocation;

  const explanation = getExplanation(error);
  const title = location ? location.name : t(explanation.title);
  const subtitle = location ? getArea(location) : t(explanation.message);

  function renderIcon() {
    if (isSearching) {
      return <ActivityIndicator color={theme.color.background.neutral[0].foreground.primary} />;
    }
    if (location) return <LocationIcon location={location} />;
    return <ThemeIcon svg={error ? ErrorIcon : Info} />;
  }

  return (
    <View style={styles.band}>
      <PressableOpacity
        onPress={location && (() => onSelect?.(location))}
        disabled={!location}
        style={styles.panel}
        testID="locationBar"
        {...accessibilityProps({ isGrouped: true, role: 'button', state: { busy: isSearching } })}
      >
        <View style={styles.icon}>{renderIcon()}</View>
        <View style={[styles.texts, isSearching && styles.outdated]}>
          <ThemeText typography="body__secondary">{title}</ThemeText>
          {subtitle ? <ThemeText typography="body__tertiary">{subtitle}</ThemeText> : null}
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
  if (!error) return noResult;
  return error === 'network-error' || error === 'timeout' ? networkError : updateError;
}

function getArea(location: Location) {
  if (location.resultType === 'geolocation') return undefined;
  const { postalcode, locality } = location;
  return postalcode ? `${postalcode}, ${locality}` : locality;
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
