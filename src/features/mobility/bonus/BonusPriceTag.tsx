/*
 * Draws an amount beside a star in a bordered tag, with a spoken label that puts the cost into
 * words, since the star alone does not say what is counted.
 */
import { View, type ViewProps } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { StarFill } from '@/ui/theme/icons/mobility';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { BonusProgramTexts } from './BonusProgramTexts';

/** How many points something costs. */
export function BonusPriceTag({ amount, style, ...props }: ViewProps & { amount: number }) {
  const styles = useStyles();
  const { t } = useTranslation();
  // The caller's style is taken out of props and merged after the tag's own, so it can override
  // single values without losing the rest. The other props are spread last and therefore win over
  // the accessibility props set here.
  return (
    <View
      {...accessibilityProps({ isGrouped: true, label: t(BonusProgramTexts.costA11yLabel(amount)) })}
      style={[styles.tag, style]}
      {...props}
    >
      <ThemeText>{amount}</ThemeText>
      <ThemeIcon svg={StarFill} size="small" />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xSmall,
    paddingVertical: spacing.xSmall,
    paddingHorizontal: spacing.small,
    borderWidth: border.width.slim,
    borderRadius: border.radius.regular,
    borderColor: color.foreground.inverse.secondary,
    backgroundColor: color.background.neutral[0].background,
  },
}));
