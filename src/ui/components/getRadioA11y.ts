import { Platform } from 'react-native';
import type { TranslatedText } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';

/** What one choice among several tells the screen reader. */
export function getRadioA11y(
  accessibilityLabel: string,
  selected: boolean,
  t: (text: TranslatedText) => string,
  disabled = false,
  hint?: string,
) {
  // iOS has no radio buttons: there the label says whether it is chosen.
  return Platform.OS === 'ios'
    ? accessibilityProps({
        isGrouped: true,
        role: 'button',
        label: accessibilityLabel + screenReaderPause + t(getSelectedText(selected)),
        hint,
        state: { disabled },
      })
    : accessibilityProps({
        isGrouped: true,
        role: 'radio',
        label: accessibilityLabel,
        hint,
        state: { selected, disabled },
      });
}

export const getSelectedText = (isSelected: boolean) =>
  isSelected ? dictionary.selected : dictionary.unselected;
