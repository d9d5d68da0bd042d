/*
 * Draws the destination icon in a rounded box, with a translated label for screen readers.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Destination } from '@/ui/theme/icons/places';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

export function DestinationIcon({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const { color } = useThemeContext().theme;
  const styles = useStyles();
  const label = t(TripSearchTexts.results.resultItem.destination.a11yLabel);
  // The caller's style comes last, so it overrides the box's own values.
  return (
    <View style={[styles.box, style]}>
      <ThemeIcon svg={Destination} color={color.background.neutral[2]} accessibilityLabel={label} />
    </View>
  );
}

/**
 * The background and the icon's colour come from the same theme entry, `neutral[2]`. Change both
 * together, or the icon may no longer stand out from its box.
 */
const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  box: {
    alignItems: 'center',
    padding: spacing.small,
    borderRadius: border.radius.small,
    backgroundColor: color.background.neutral[2].background,
  },
}));
