import { useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  Keyboard,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { SectionTexts } from '@/core/translations/SectionTexts';
import { announce } from '@/platform/screenReader';
import { useThemeContext } from '@/ui/theme';
import { getTextStyles } from '@/ui/theme/textStyles';

interface InputRowProps extends Pick<TextInputProps, 'autoFocus' | 'onFocus' | 'onBlur' | 'onChangeText'> {
  errorText?: string;
  onClear?: () => void;
}

/** What the rows with a text field have in common. */
export function useInputRow({ autoFocus, onFocus, onBlur, onChangeText, errorText, onClear }: InputRowProps) {
  const { t } = useTranslation();
  const { theme, useAndroidSystemFont } = useThemeContext();
  const { color } = theme;
  const [isFocused, setIsFocused] = useState(!!autoFocus);

  const stateBorder: ViewStyle | undefined = isFocused
    ? { borderColor: color.border.focus.background }
    : errorText
      ? { borderColor: color.interactive.destructive.default.background }
      : undefined;

  const { fontFamily, fontSize, letterSpacing } = getTextStyles(useAndroidSystemFont).body__primary;
  const fieldStyle: TextStyle = {
    fontFamily,
    fontSize,
    letterSpacing,
    color: color.foreground.dynamic.primary,
    paddingVertical: 0,
    // The row's border shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  };

  return {
    stateBorder,
    fieldStyle,
    focusHandlers: {
      onFocus: (event: FocusEvent) => {
        setIsFocused(true);
        onFocus?.(event);
      },
      onBlur: (event: BlurEvent) => {
        setIsFocused(false);
        onBlur?.(event);
      },
    },
    clear: () => (onClear ? onClear() : onChangeText?.('')),
    /** The screen reader's gesture for leaving what is in front. */
    onAccessibilityEscape: () => {
      Keyboard.dismiss();
      setTimeout(() => announce(t(SectionTexts.textInput.closeKeyboard)), 50);
    },
  };
}
