import { View } from 'react-native';
import type { LabelType } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { LabelInfoTexts } from './LabelInfoTexts';
import { ThemeText } from './ThemeText';

/** Marks a feature as new or unfinished. */
export function LabelInfo({ label }: { label: LabelType }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { theme } = useThemeContext();
  const word = LabelInfoTexts.labels[label];
  if (!word) return null;
  return (
    <View style={styles.pill}>
      <ThemeText typography="body__tertiary" color={theme.color.status.info.primary}>
        {t(word)}
      </ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing, border }) => ({
  pill: {
    marginRight: spacing.medium,
    paddingHorizontal: spacing.small,
    paddingVertical: spacing.xSmall,
    borderRadius: border.radius.large,
    backgroundColor: color.status.info.primary.background,
  },
}));
