import { type Ref, useId } from 'react';
import { Platform, Pressable, TextInput, type TextInputProps, View } from 'react-native';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { MAX_FONT_SCALE } from '@/ui/theme/maxFontScale';
import { ThemeText } from '../ThemeText';
import { ClearInputButton } from './ClearInputButton';
import { InputError } from './InputError';
import { labelField, useInputRow } from './useInputRow';
import { type SectionItemProps, useSectionItem } from './useSectionItem';

type TextInputSectionItemProps = SectionItemProps &
  Omit<TextInputProps, 'ref'> & {
    label: string;
    /** Beside the field, not above it. */
    inlineLabel?: boolean;
    errorText?: string;
    showClear?: boolean;
    onClear?: () => void;
    ref?: Ref<TextInput>;
  };

/** A text field as a row of a section. */
export function TextInputSectionItem({
  label,
  inlineLabel = true,
  errorText,
  showClear = false,
  onClear,
  style,
  ref,
  ...props
}: TextInputSectionItemProps) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  const labelId = useId();
  const { topContainer } = useSectionItem(props);
  const { fieldRef, rowPress, stateBorder, fieldStyle, focusHandlers, clear, onAccessibilityEscape } =
    useInputRow({ ...props, errorText, onClear, ref });

  return (
    <Pressable
      {...rowPress}
      onAccessibilityEscape={onAccessibilityEscape}
      style={[
        styles.row,
        topContainer,
        styles.padding,
        !inlineLabel && Platform.OS !== 'android' && styles.labelAbove,
        stateBorder,
      ]}
    >
      <View style={inlineLabel ? styles.inline : styles.stacked}>
        <ThemeText typography="body__secondary" id={labelId} style={styles.label}>
          {label}
        </ThemeText>
        <View style={inlineLabel && styles.inlineField}>
          <TextInput
            {...labelField(label, labelId)}
            placeholderTextColor={theme.color.foreground.dynamic.secondary}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            {...props}
            {...focusHandlers}
            ref={fieldRef}
            style={[fieldStyle, showClear && styles.besideClearButton, style]}
          />
          {showClear ? (
            <View style={styles.clearButton}>
              <ClearInputButton onPress={clear} />
            </View>
          ) : null}
        </View>
      </View>
      <InputError errorText={errorText} />
    </Pressable>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, border, spacing }) => ({
  row: {
    backgroundColor: color.background.neutral[0].background,
    borderWidth: border.width.slim,
    borderColor: color.background.neutral[0].background,
  },
  padding: {
    paddingHorizontal: spacing.medium - border.width.slim,
    ...(Platform.OS === 'android' && { paddingTop: 7, paddingBottom: 8 }),
  },
  labelAbove: { paddingTop: spacing.small },
  inline: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  stacked: { gap: spacing.small },
  label: { minWidth: 60 - spacing.medium, paddingRight: spacing.small },
  inlineField: { flex: 1 },
  besideClearButton: { paddingRight: 40 },
  clearButton: { position: 'absolute', right: 0, top: 0, bottom: 0, justifyContent: 'center' },
}));
