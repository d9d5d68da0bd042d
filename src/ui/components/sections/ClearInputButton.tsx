/*
 * Draws a small icon button and leaves the clearing itself to the caller's `onPress`. The
 * translated label is all that the screen reader has to go by, since there is no visible text.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Close } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { PressableOpacity } from '../PressableOpacity';
import { SectionTexts } from './SectionTexts';

export function ClearInputButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <PressableOpacity
      {...accessibilityProps({ isGrouped: true, role: 'button', label: t(SectionTexts.textInput.clear) })}
      onPress={onPress}
      style={styles.touchArea}
    >
      <ThemeIcon svg={Close} />
    </PressableOpacity>
  );
}

/**
 * The negative margin cancels the padding: an icon 24 high gets a touch area of 48 but still takes
 * up 24 in the row.
 */
const styles = StyleSheet.create({
  /** Reaches beyond the icon without making the row higher. */
  touchArea: { margin: -12, padding: 12 },
});
