import type { ReactElement } from 'react';
import { type AccessibilityProps, View } from 'react-native';
import type { LabelType } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { isBrowser } from '@/platform/isBrowser';
import { type InteractiveColor, StyleSheet, type TextType } from '@/ui/theme';
import { LabelInfo } from '../LabelInfo';
import { ThemeText } from '../ThemeText';
import { Toggle } from '../Toggle';
import { useFollowedValue } from '../useFollowedValue';
import { SectionTexts } from './SectionTexts';
import { type SectionItemProps, useSectionItem } from './useSectionItem';

type ToggleSectionItemProps = Omit<SectionItemProps, 'interactiveColor'> & {
  text: string;
  textType?: TextType;
  subtext?: string;
  isSubtextMarkdown?: boolean;
  label?: LabelType;
  leftImage?: ReactElement;
  value?: boolean;
  onValueChange?: (isOn: boolean) => void;
  disabled?: boolean;
  /** Of the switch alone. */
  interactiveColor?: InteractiveColor;
  accessibility?: AccessibilityProps;
};

/** A row that switches something on and off. */
export function ToggleSectionItem({
  text,
  textType,
  subtext,
  isSubtextMarkdown,
  label,
  leftImage,
  value = false,
  onValueChange,
  disabled = false,
  interactiveColor,
  accessibility,
  testID,
  ...props
}: ToggleSectionItemProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { topContainer } = useSectionItem(props);
  const [isOn, setIsOn] = useFollowedValue(value);

  const change = (newValue: boolean) => {
    if (disabled) return;
    setIsOn(newValue);
    // The row shows its new position before the work begins.
    setTimeout(() => onValueChange?.(newValue), 0);
  };

  const rowAccessibility = {
    ...accessibilityProps({
      isGrouped: true,
      role: 'switch',
      state: { checked: isOn, disabled },
      hint: disabled ? t(SectionTexts.toggleInput.disabled) : undefined,
      onActivate: () => change(!isOn),
    }),
    ...accessibility,
  };
  // In a browser the switch itself has the keyboard, so it needs the row's label.
  const switchAccessibility = isBrowser
    ? { accessibilityLabel: accessibility?.accessibilityLabel ?? text }
    : accessibilityProps({ isGrouped: false, isHidden: true });

  return (
    <View style={[topContainer, styles.row]} {...(!isBrowser && rowAccessibility)}>
      {leftImage ? <View style={styles.image}>{leftImage}</View> : null}
      <View style={styles.texts}>
        <View style={styles.firstLine}>
          <ThemeText typography={textType} style={styles.text}>
            {text}
          </ThemeText>
          {label ? <LabelInfo label={label} /> : null}
          <Toggle
            value={isOn}
            onValueChange={change}
            disabled={disabled}
            interactiveColor={interactiveColor}
            testID={testID}
            {...switchAccessibility}
          />
        </View>
        {subtext ? (
          <ThemeText typography="body__secondary" color="secondary" isMarkdown={isSubtextMarkdown}>
            {subtext}
          </ThemeText>
        ) : null}
      </View>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row' },
  image: { alignSelf: 'center', marginRight: spacing.small },
  texts: { flex: 1, gap: spacing.small },
  firstLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { flex: 1, marginRight: spacing.small },
}));
