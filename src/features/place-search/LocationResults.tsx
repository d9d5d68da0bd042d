import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { insets } from '@/core/utils/insets';
import { isDefined } from '@/core/utils/isDefined';
import { LocationIcon } from '@/features/location/LocationIcon';
import { getVenueIconTypes } from '@/features/location/venueIconTypes';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { FavoriteIcon } from '@/ui/components/FavoriteIcon';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import type { LocationSearchResult } from './filterPreviousLocations';
import { LocationSearchTexts } from './LocationSearchTexts';

interface LocationResultsProps {
  title?: string;
  locations: LocationSearchResult[];
  onSelect: (result: LocationSearchResult) => void;
  testIDItemPrefix: string;
}

export function LocationResults({ title, locations, onSelect, testIDItemPrefix }: LocationResultsProps) {
  const styles = useStyles();
  return (
    <View>
      {title ? (
        <ThemeText
          typography="body__secondary"
          style={styles.title}
          {...accessibilityProps({ role: 'header' })}
        >
          {title}
        </ThemeText>
      ) : null}
      {locations.map((result, index) => (
        <LocationRow
          key={result.favoriteInfo?.id ?? result.location.id}
          result={result}
          onPress={() => onSelect(result)}
          testID={`${testIDItemPrefix}${index}`}
        />
      ))}
    </View>
  );
}

interface LocationRowProps {
  result: LocationSearchResult;
  onPress: () => void;
  testID: string;
}

function LocationRow({ result: { location, favoriteInfo }, onPress, testID }: LocationRowProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { category, a11y } = LocationSearchTexts.locationResults;
  const categoryWords =
    location.layer === 'venue'
      ? getVenueIconTypes(location.category ?? []).map((type) => t(category[type]))
      : [t(category.location)];
  const details = favoriteInfo?.name
    ? [location.name, location.locality].filter(isDefined).join(', ')
    : location.locality;

  return (
    <PressableOpacity
      onPress={onPress}
      hitSlop={insets.symmetric(8, 1)}
      style={styles.row}
      testID={testID}
      {...accessibilityProps({
        isGrouped: true,
        role: 'button',
        label: [...categoryWords, location.label].join(', ') + screenReaderPause,
        hint: t(a11y.activateToUse),
      })}
    >
      <View style={styles.icons}>
        {favoriteInfo?.emoji ? (
          <FavoriteIcon favorite={favoriteInfo} />
        ) : (
          <LocationIcon location={location} multiple />
        )}
      </View>
      <View style={styles.texts}>
        <ThemeText testID={`${testID}Name`}>{favoriteInfo?.name || location.name}</ThemeText>
        {details ? (
          <ThemeText typography="body__secondary" color="secondary">
            {details}
          </ThemeText>
        ) : null}
      </View>
    </PressableOpacity>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  title: { padding: spacing.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium, padding: spacing.medium },
  icons: { minWidth: 24, alignItems: 'center', gap: spacing.xSmall },
  texts: { flex: 1 },
}));
