/*
 * Draws a card with a route preview above a button bar, where a press on either calls the same
 * onExpand. All route props go through to RoutePreview untouched. The card vanishes altogether
 * when the accessibility check says that maps are disabled, so the screen around it must not count
 * on its height.
 */
import { View } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useDisableMapCheck } from '@/ui/accessibility/useDisableMapCheck';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { RoutePreview, type RoutePreviewProps } from './RoutePreview';

/**
 * The preview's onPress is left out because the card fills it with onExpand; a caller could
 * otherwise pass a second handler.
 */
interface CompactTravelDetailsMapProps extends Omit<RoutePreviewProps, 'onPress'> {
  buttonText: string;
  onExpand: () => void;
}

/** A still map of the whole trip, which opens the large one. */
export function CompactTravelDetailsMap({ buttonText, onExpand, ...route }: CompactTravelDetailsMapProps) {
  const styles = useStyles();
  // Hooks must run in the same order on every render, so a new one belongs above this return.
  if (useDisableMapCheck()) return null;
  return (
    <View style={styles.card}>
      <View style={styles.map}>
        <RoutePreview {...route} onPress={onExpand} />
      </View>
      <PressableOpacity {...accessibilityProps({ role: 'button' })} onPress={onExpand} style={styles.bar}>
        <ThemeText typography="body__secondary--bold">{buttonText}</ThemeText>
        <ThemeIcon svg={ArrowRight} />
      </PressableOpacity>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  card: { borderRadius: border.radius.regular, overflow: 'hidden' },
  map: { height: 120, backgroundColor: color.background.neutral[2].background },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    padding: spacing.medium,
    backgroundColor: color.background.neutral[0].background,
  },
}));
