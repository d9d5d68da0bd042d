/*
 * Draws a pressable row with a text, an optional label and subtitle, and an icon at the end.
 * Outside browsers it is read as one string, built here from the visible texts. `disabled` is
 * worked into several places: the press handler, the spoken hint and state, and the opacity of the
 * content.
 */
import type { ReactElement } from 'react';
import { type AccessibilityProps, View } from 'react-native';
import type { LabelType } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { isBrowser } from '@/platform/isBrowser';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { type TextType, useThemeContext } from '@/ui/theme';
import { NavigationIcon, type NavigationIconMode, isNavigationIcon } from '@/ui/theme/NavigationIcon';
import { LabelInfo } from '../LabelInfo';
import { LabelInfoTexts } from '../LabelInfoTexts';
import { PressableOpacity, type PressableOpacityProps } from '../PressableOpacity';
import { ThemeText } from '../ThemeText';
import { type SectionItemProps, useSectionItem } from './useSectionItem';
import { useSectionStyle } from './useSectionStyle';

type LinkSectionItemProps = SectionItemProps &
  Pick<PressableOpacityProps, 'onPress' | 'ref'> & {
    text: string;
    subtitle?: string;
    label?: LabelType;
    /**
     * A mode name is drawn as an icon in the text's colour; an element is placed as it is.
     */
    icon?: NavigationIconMode | ReactElement;
    accessibility?: AccessibilityProps;
    disabled?: boolean;
    textType?: TextType;
  };

/** A row that leads somewhere. */
export function LinkSectionItem({
  text,
  subtitle,
  onPress,
  label,
  icon = 'arrow-right',
  accessibility,
  disabled = false,
  textType,
  testID,
  ref,
  ...props
}: LinkSectionItemProps) {
  const { t } = useTranslation();
  const { topContainer, contentContainer, interactiveColor } = useSectionItem(props);
  const { spaceBetween } = useSectionStyle();
  const { theme } = useThemeContext();
  const textColor = interactiveColor.default.foreground.primary;
  const labelWord = label && LabelInfoTexts.labels[label];
  // Put on the texts and the icon, not on the container, so the row's background keeps its full
  // strength.
  const dimmed = disabled && { opacity: 0.2 };
  // Text "Tickets", subtitle "Buy here" and a label give "Tickets", a pause, "Buy here", a pause,
  // a space and the translated word. A missing subtitle adds neither text nor pause.
  const spokenText =
    [text, subtitle].map((part) => (part ? part + screenReaderPause : '')).join('') +
    (labelWord ? ` ${t(labelWord)}` : '');
  // The order of the props matters: `accessibility` can replace the label and the state before it,
  // but the hint is set again after it, so that a disabled row does not promise an action.
  // `collapsable={false}` keeps React Native from flattening the view away.
  return (
    <PressableOpacity
      accessible
      accessibilityRole="button"
      // A browser reads the texts themselves.
      accessibilityLabel={isBrowser ? undefined : spokenText}
      accessibilityState={{ disabled }}
      {...accessibility}
      accessibilityHint={disabled ? undefined : accessibility?.accessibilityHint}
      onPress={disabled ? undefined : onPress}
      disabled={disabled}
      style={topContainer}
      testID={testID}
      ref={ref}
      collapsable={false}
    >
      <View style={[spaceBetween, dimmed]}>
        <ThemeText typography={textType} color={textColor} style={contentContainer}>
          {text}
        </ThemeText>
        {label ? <LabelInfo label={label} /> : null}
        {isNavigationIcon(icon) ? <NavigationIcon mode={icon} color={textColor} /> : icon}
      </View>
      {subtitle ? (
        <ThemeText
          typography="body__secondary"
          color="secondary"
          style={[{ marginTop: theme.spacing.small }, dimmed]}
        >
          {subtitle}
        </ThemeText>
      ) : null}
    </PressableOpacity>
  );
}
