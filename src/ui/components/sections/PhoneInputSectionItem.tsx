/*
 * Draws a phone number field with a button for the calling code in front of it and, when that is
 * pressed, a list of countries below. Prefix and number belong to the caller; the only state held
 * directly here is whether the list is open. `useInputRow` supplies the field's ref, focus
 * handlers, border and clearing. List and typing take turns: opening the list dismisses the
 * keyboard, and focusing the field closes the list.
 */
import { type Ref, useId, useRef, useState } from 'react';
import { Keyboard, Platform, Pressable, TextInput, type TextInputProps, View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { giveFocus } from '@/ui/accessibility/giveFocus';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ExpandLess, ExpandMore } from '@/ui/theme/icons/navigation';
import { MAX_FONT_SCALE } from '@/ui/theme/maxFontScale';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { PressableOpacity } from '../PressableOpacity';
import { ThemeText } from '../ThemeText';
import { ClearInputButton } from './ClearInputButton';
import { CountryCodeList } from './CountryCodeList';
import { InputError } from './InputError';
import { SectionTexts } from './SectionTexts';
import { labelField, useInputRow } from './useInputRow';
import { type SectionItemProps, useSectionItem } from './useSectionItem';

type PhoneInputSectionItemProps = SectionItemProps &
  Omit<TextInputProps, 'ref'> & {
    label?: string;
    /** The country's calling code, without "+". */
    prefix?: string;
    onChangePrefix: (prefix: string) => void;
    errorText?: string;
    showClear?: boolean;
    onClear?: () => void;
    ref?: Ref<TextInput>;
  };

/** A phone number with its country's calling code, as a row of a section. */
export function PhoneInputSectionItem({
  label,
  prefix,
  onChangePrefix,
  errorText,
  showClear = false,
  onClear,
  ref,
  ...props
}: PhoneInputSectionItemProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const labelId = useId();
  const codeButtonRef = useRef<View>(null);
  // Without a prefix there is no code button, and so no way for the traveller to open the list.
  const [isListOpen, setIsListOpen] = useState(false);
  const { topContainer } = useSectionItem(props);
  const { fieldRef, rowPress, stateBorder, fieldStyle, focusHandlers, clear, onAccessibilityEscape } =
    useInputRow({ ...props, errorText, onClear, ref });

  // Later styles win: `padding` sets the sides after `topContainer`, `withLabel` then changes the
  // top, and `stateBorder` comes last so that it can replace the default border.
  return (
    <Pressable
      {...rowPress}
      style={[styles.row, topContainer, styles.padding, !!label && styles.withLabel, stateBorder]}
    >
      <View onAccessibilityEscape={onAccessibilityEscape}>
        {label ? (
          <ThemeText typography="body__secondary" id={labelId} style={styles.label}>
            {label}
          </ThemeText>
        ) : null}
        <View style={styles.line}>
          {prefix ? (
            <PressableOpacity
              {...accessibilityProps({
                role: 'button',
                label: t(SectionTexts.phoneInput.a11yLabel(prefix)),
                state: { expanded: isListOpen },
              })}
              onPress={() => {
                // Makes room for the list. The field also loses its focus, so that a later tap on
                // it fires `onFocus` and closes the list.
                Keyboard.dismiss();
                setIsListOpen(!isListOpen);
              }}
              hitSlop={{
                top: theme.spacing.medium,
                bottom: theme.spacing.medium,
                left: theme.spacing.medium,
              }}
              ref={codeButtonRef}
              style={styles.line}
            >
              <ThemeText>+{prefix}</ThemeText>
              <ThemeIcon svg={isListOpen ? ExpandLess : ExpandMore} style={styles.expandIcon} />
            </PressableOpacity>
          ) : null}
          <TextInput
            {...(label && labelField(label, labelId))}
            testID="loginPhoneInput"
            keyboardType="number-pad"
            placeholderTextColor={theme.color.foreground.dynamic.secondary}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            style={[fieldStyle, styles.field]}
            {...props}
            {...focusHandlers}
            onFocus={(event) => {
              // This handler replaces the `onFocus` spread in with `focusHandlers`, so it has to
              // call that one itself, or the row's own focus handling would not run.
              setIsListOpen(false);
              focusHandlers.onFocus(event);
            }}
            ref={fieldRef}
          />
          {showClear ? <ClearInputButton onPress={clear} /> : null}
        </View>
        <InputError errorText={errorText} />
      </View>
      {isListOpen ? (
        <CountryCodeList
          chosenCode={prefix}
          onSelect={(code) => {
            // The pressed country's row disappears with the list, so `giveFocus` leads back to the
            // code button, which is there throughout.
            setIsListOpen(false);
            onChangePrefix(code);
            giveFocus(codeButtonRef);
          }}
        />
      ) : null}
    </Pressable>
  );
}

/**
 * The border has the background's colour, so it takes up room unseen, and `stateBorder` can colour
 * it without moving the content. The padding gives up the border's width: with a spacing of 12 and
 * a border of 1, 11 + 1 keeps the content 12 from the edge. `minWidth: 0` lets the field shrink in
 * a browser, where an input has a width of its own.
 */
const useStyles = StyleSheet.createThemeHook(({ color, border, spacing }) => ({
  row: {
    backgroundColor: color.background.neutral[0].background,
    borderWidth: border.width.slim,
    borderColor: color.background.neutral[0].background,
    gap: Platform.OS === 'android' ? 3 : 0,
  },
  padding: { paddingHorizontal: spacing.medium - border.width.slim },
  withLabel: { paddingTop: spacing.small, gap: Platform.OS === 'android' ? 3 : spacing.small },
  label: { marginBottom: spacing.small },
  line: { flexDirection: 'row', alignItems: 'center' },
  expandIcon: { marginLeft: spacing.xSmall, marginRight: spacing.small },
  field: { flex: 1, minWidth: 0 },
}));
