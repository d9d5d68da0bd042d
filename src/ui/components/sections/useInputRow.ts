import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  Keyboard,
  Platform,
  type PressableProps,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { announce } from '@/platform/screenReader';
import { useThemeContext } from '@/ui/theme';
import { getTextStyles } from '@/ui/theme/textStyles';
import { SectionTexts } from './SectionTexts';

interface InputRowProps extends Pick<TextInputProps, 'autoFocus' | 'onFocus' | 'onBlur' | 'onChangeText'> {
  errorText?: string;
  onClear?: () => void;
  ref?: Ref<TextInput>;
}

/** Names a field after the text beside it. iOS can't be told which text that is. */
export const labelField = (label: string, labelId: string): TextInputProps =>
  Platform.OS === 'ios' ? { accessibilityLabel: label } : { 'aria-labelledby': labelId };

/** What the rows with a text field have in common. */
export function useInputRow({
  autoFocus,
  onFocus,
  onBlur,
  onChangeText,
  errorText,
  onClear,
  ref,
}: InputRowProps) {
  const { t } = useTranslation();
  const { theme, useAndroidSystemFont } = useThemeContext();
  const { color } = theme;
  const [isFocused, setIsFocused] = useState(!!autoFocus);
  const fieldRef = useRef<TextInput>(null);
  useImperativeHandle(ref, () => fieldRef.current!);
  const focus = () => {
    // Android's back button closes the keyboard but leaves the field its focus: it would stay closed.
    if (Platform.OS === 'android' && !Keyboard.isVisible()) fieldRef.current?.blur();
    fieldRef.current?.focus();
  };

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

  // A press anywhere in the row goes to the field. Keyboards and screen readers only know the field.
  const rowPress: PressableProps = { onPress: focus, accessible: false, tabIndex: -1 };

  return {
    fieldRef,
    rowPress,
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
    clear() {
      if (onClear) onClear();
      else onChangeText?.('');
      // After clearing a field the traveller goes on typing.
      focus();
    },
    /** The screen reader's gesture for leaving what is in front. */
    onAccessibilityEscape: () => {
      Keyboard.dismiss();
      setTimeout(() => announce(t(SectionTexts.textInput.closeKeyboard)), 50);
    },
  };
}
