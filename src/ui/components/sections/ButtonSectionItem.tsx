/*
 * Draws a row of a section that can be pressed, with a label, a value or placeholder, and an
 * optional icon at the right edge. The icon is either part of the row or, when it has an action of
 * its own, a second button laid over the row's end. The two buttons are siblings, not nested, so
 * the screen reader can reach each of them.
 */
import type { ReactElement, ReactNode } from 'react';
import { type AccessibilityProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { insets } from '@/core/utils/insets';
import { StyleSheet } from '@/ui/theme';
import { NavigationIcon, type NavigationIconMode, isNavigationIcon } from '@/ui/theme/NavigationIcon';
import { useFontScale } from '@/ui/theme/useFontScale';
import { PressableOpacity, type PressableOpacityProps } from '../PressableOpacity';
import { ThemeText } from '../ThemeText';
import { type SectionItemProps, useSectionItem } from './useSectionItem';
import { useSectionStyle } from './useSectionStyle';

export type ButtonSectionItemProps = Omit<PressableOpacityProps, 'children' | 'style' | 'ref'> &
  SectionItemProps & {
    label: string;
    /**
     * A string gets the row's own text style; an element is drawn as it is, without the colour,
     * weight and line limit set here.
     */
    value?: string | ReactElement;
    /** Shown, faded, while there is no value. */
    placeholder?: string;
    /** The value stands beside the label, not under it. */
    inlineValue?: boolean;
    /**
     * Makes a text value bold. It changes neither the placeholder nor a value given as an element.
     */
    highlighted?: boolean;
    /** Leads the screen reader back to the row, for example when a sheet closes. */
    focusRef?: PressableOpacityProps['ref'];
    icon?: NavigationIconMode | ReactElement;
    /** Makes the icon a button of its own. */
    onIconPress?: () => void;
    /**
     * Used only together with `onIconPress`. It is spread last on that button, so it wins over the
     * properties set before it.
     */
    iconAccessibility?: AccessibilityProps;
    /**
     * Styles the box around an inline value; one below the label does not get it.
     */
    containerStyle?: StyleProp<ViewStyle>;
  };

/** A field that opens something in which its value can be changed. */
export function ButtonSectionItem({
  label,
  value,
  placeholder,
  inlineValue = true,
  highlighted = false,
  focusRef,
  icon,
  onIconPress,
  iconAccessibility,
  containerStyle,
  ...props
}: ButtonSectionItemProps) {
  // The section's properties stay in `props` and are also spread on the pressable below.
  const { topContainer, contentContainer } = useSectionItem(props);
  const { spaceBetween } = useSectionStyle();
  const styles = useStyles();
  const fontScale = useFontScale();

  // The placeholder steps in only for a value that is undefined. An empty string counts as given,
  // so it keeps the placeholder away, though it takes the faded colour.
  const valueElement: ReactNode =
    value === undefined || typeof value === 'string' ? (
      <ThemeText
        typography={value && highlighted ? 'body__primary--bold' : 'body__primary'}
        color={value ? 'primary' : 'secondary'}
        // Large text may need a second line.
        numberOfLines={fontScale > 1 ? 2 : 1}
      >
        {value ?? placeholder}
      </ThemeText>
    ) : (
      value
    );
  // Prepared once and then drawn in one of two places, depending on whether the icon has its own
  // action.
  const iconElement = isNavigationIcon(icon) ? <NavigationIcon mode={icon} /> : icon;

  return (
    <View>
      <PressableOpacity
        {...props}
        ref={focusRef}
        style={[topContainer, styles.field, !!icon && styles.withIcon]}
      >
        <View style={spaceBetween}>
          <ThemeText typography="body__secondary" style={styles.label}>
            {label}
          </ThemeText>
          {inlineValue ? <View style={[contentContainer, containerStyle]}>{valueElement}</View> : null}
        </View>
        {inlineValue ? null : <View style={styles.valueBelow}>{valueElement}</View>}
        {icon && !onIconPress ? <View style={styles.icon}>{iconElement}</View> : null}
      </PressableOpacity>
      {icon && onIconPress ? (
        <PressableOpacity
          onPress={onIconPress}
          // Not up and down: there the next rows begin.
          hitSlop={insets.symmetric(0, 12)}
          style={styles.icon}
          {...iconAccessibility}
        >
          {iconElement}
        </PressableOpacity>
      ) : null}
    </View>
  );
}

/**
 * The icon is placed absolutely and takes no room in the row, so `withIcon` keeps 60 free for it
 * at the right. Pinned at top and bottom, its box is as high as the row, with the icon in the
 * middle. The label's least width shrinks as the medium spacing grows: a spacing of 12 would give
 * 48.
 */
const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  field: { backgroundColor: color.background.neutral[0].background },
  withIcon: { paddingRight: 60 },
  label: { minWidth: 60 - spacing.medium, paddingRight: spacing.small },
  valueBelow: { marginTop: spacing.xSmall },
  icon: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    padding: spacing.medium,
  },
}));
