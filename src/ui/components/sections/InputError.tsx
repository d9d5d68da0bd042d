/*
 * Shows an error message as a spoken alert and asks for focus on it when the text changes; with no
 * text it draws nothing.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { giveFocus } from '@/ui/accessibility/giveFocus';
import { useThemeContext } from '@/ui/theme';
import { MessageInfoText } from '../MessageInfoText';

/** What is wrong with an input, under it. The screen reader is taken to each new text. */
export function InputError({ errorText }: { errorText: string | undefined }) {
  const { t } = useTranslation();
  const { spacing } = useThemeContext().theme;
  const ref = useRef<View>(null);
  // Stands before the early return, since hooks must run in the same order in each render. The
  // same message given twice in a row does not ask for focus again.
  useEffect(() => giveFocus(ref), [errorText]);

  // Undefined alone means no error; an empty string would still be drawn.
  if (errorText === undefined) return null;
  return (
    <View
      {...accessibilityProps({
        isGrouped: true,
        role: 'alert',
        label: `${t(dictionary.messageTypes.error)}, ${errorText}`,
      })}
      ref={ref}
      style={{ paddingTop: spacing.small }}
    >
      <MessageInfoText message={errorText} type="error" />
    </View>
  );
}
