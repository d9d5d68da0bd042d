/*
 * Draws a button with a text, icons or both, and works out its colours from its mode, its state
 * and the surface it stands on. `getButtonColors` gives one contrast colour that fills the body
 * and also colours the text, the icons and the spinner, so that they match. A wide, large button
 * pins its icons to its ends and centres the text between them; other buttons set everything in
 * one row. Disabling fades the whole button, while loading only takes away the press and shows a
 * spinner.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Easing, type StyleProp, View, type ViewStyle } from 'react-native';
import { insets } from '@/core/utils/insets';
import { accessibilityProps } from '@/platform/accessibilityProps';
import {
  type ContrastColor,
  type InteractiveColor,
  StyleSheet,
  type TextType,
  type Theme,
  useThemeContext,
} from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { shadows } from '@/ui/theme/shadows';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useFontScale } from '@/ui/theme/useFontScale';
import { hasNativeDriver } from './nativeDriver';
import { PressableOpacity, type PressableOpacityProps } from './PressableOpacity';
import { ThemeText } from './ThemeText';

export interface ButtonIconProps {
  svg: Drawing;
  notificationColor?: ContrastColor;
}

interface ButtonLook {
  /**
   * Secondary and tertiary buttons are filled with the surface's own colour, which is why
   * `ButtonProps` demands `backgroundColor` for them.
   */
  mode?: 'primary' | 'secondary' | 'tertiary';
  /**
   * Has no effect on a tertiary button.
   */
  active?: boolean;
  interactiveColor?: InteractiveColor;
  /** The surface that the button stands on. */
  backgroundColor?: ContrastColor;
}

export type ButtonProps = Omit<PressableOpacityProps, 'children' | 'disabled' | 'style'> & {
  text?: string;
  /**
   * A small button also gets a larger touch area above and below or at its sides, through
   * `hitSlop`.
   */
  type?: 'large' | 'small';
  leftIcon?: ButtonIconProps;
  rightIcon?: ButtonIconProps;
  disabled?: boolean;
  /** A spinner stands in for the right icon, and presses do nothing. */
  loading?: boolean;
  /** As wide as its container. */
  expanded?: boolean;
  hasShadow?: boolean;
  style?: StyleProp<ViewStyle>;
} & ButtonLook &
  ({ mode?: 'primary' } | { mode: 'secondary' | 'tertiary'; backgroundColor: ContrastColor });

export function Button({
  text,
  onPress,
  mode = 'primary',
  type = 'large',
  leftIcon,
  rightIcon,
  disabled = false,
  loading = false,
  expanded = false,
  hasShadow = false,
  interactiveColor,
  active,
  backgroundColor,
  style,
  ...props
}: ButtonProps) {
  // All hooks stand before the early return below, since React needs the same ones in the same
  // order on each draw.
  const styles = useStyles();
  const { theme } = useThemeContext();
  const opacity = useFadingOpacity(disabled);
  const labelMargin = useLabelMargin();
  const { mainContrastColor, borderColorValue } = getButtonColors(
    { mode, active, interactiveColor, backgroundColor },
    theme,
  );
  // A spinner alone does not count: a button with only `loading` draws nothing.
  if (!text && !leftIcon && !rightIcon) return null;

  // A large button with only an icon stays compact even when `expanded`; a small one stretches
  // with or without text.
  const isWide = expanded && (type === 'small' || !!text);
  // Icons at the ends are positioned absolutely and take no room in the row, so the text is
  // centred on the button and not on what the icons leave over.
  const hasIconsAtEnds = isWide && type === 'large';
  // The spinner takes the right icon's place, so it needs the same margin beside the label.
  const hasIcon = !!leftIcon || !!rightIcon || loading;
  // The caller's style goes on the outer, fading view, not on the pressable body. The remaining
  // properties are spread after the accessibility ones and `hitSlop`, and so can replace them.
  // While loading, `onPress` is dropped but the button is not marked as disabled and does not
  // fade.
  return (
    <Animated.View style={[{ opacity }, style]}>
      <PressableOpacity
        onPress={loading ? undefined : onPress}
        disabled={disabled}
        accessibilityRole="button"
        accessibilityState={{ disabled }}
        hitSlop={type === 'small' ? insets.symmetric(theme.spacing.small, 0) : undefined}
        {...props}
        style={[
          styles.body,
          styles[type],
          !isWide && styles.asWideAsContents,
          { backgroundColor: mainContrastColor.background, borderColor: borderColorValue },
          hasShadow && shadows,
        ]}
      >
        {leftIcon ? (
          <View style={hasIconsAtEnds && styles.atLeftEnd}>
            <ButtonIcon {...leftIcon} color={mainContrastColor} />
          </View>
        ) : null}
        {text ? (
          <View
            style={
              hasIconsAtEnds ? [styles.wideLabel, hasIcon && { marginHorizontal: labelMargin }] : styles.label
            }
          >
            <ThemeText
              typography={getTextType(type, mode)}
              color={mainContrastColor}
              style={expanded && styles.centred}
              testID="buttonText"
            >
              {text}
            </ThemeText>
          </View>
        ) : null}
        {loading || rightIcon ? (
          <View style={hasIconsAtEnds && styles.atRightEnd}>
            {loading ? (
              <ActivityIndicator
                size="small"
                color={mainContrastColor.foreground.primary}
                {...accessibilityProps({ isHidden: true })}
              />
            ) : (
              rightIcon && <ButtonIcon {...rightIcon} color={mainContrastColor} />
            )}
          </View>
        ) : null}
      </PressableOpacity>
    </Animated.View>
  );
}

/**
 * The notification mark gets the button's own colour as its background, so it fits the fill it
 * lies on.
 */
function ButtonIcon({ svg, notificationColor, color }: ButtonIconProps & { color: ContrastColor }) {
  return (
    <ThemeIcon
      svg={svg}
      color={color}
      notification={notificationColor && { color: notificationColor, backgroundColor: color }}
    />
  );
}

/** What fills the button, with the text on it, and its border. */
export function getButtonColors(
  { mode = 'primary', active, interactiveColor, backgroundColor }: ButtonLook,
  { color }: Theme,
) {
  // The fallbacks cover callers who name no colours: the first interactive colour, on the first
  // neutral surface.
  const role = interactiveColor ?? color.interactive[0];
  const surface = backgroundColor ?? color.background.neutral[0];
  // Must come before the check of `active`. The border has the colour of the fill, so it is not
  // seen but still takes up its width, and the button is as large as one in another mode.
  if (mode === 'tertiary') return { mainContrastColor: surface, borderColorValue: surface.background };
  // An active button looks the same whether primary or secondary: both take the role's active
  // colour and its outline.
  if (active) return { mainContrastColor: role.active, borderColorValue: role.outline.background };
  // Secondary shows its border in the surface's text colour; primary hides it in its fill.
  return mode === 'secondary'
    ? { mainContrastColor: surface, borderColorValue: surface.foreground.primary }
    : { mainContrastColor: role.default, borderColorValue: role.default.background };
}

/**
 * The mode matters only for large buttons, where tertiary is not bold.
 */
function getTextType(type: 'large' | 'small', mode: ButtonLook['mode']): TextType {
  if (type === 'small') return 'body__secondary';
  return mode === 'tertiary' ? 'body__primary' : 'body__primary--bold';
}

function useFadingOpacity(isFaded: boolean) {
  const target = isFaded ? 0.2 : 1;
  // Starts at the target, so a button that is disabled from the start is drawn faded at once, and
  // only later changes are animated.
  const [opacity] = useState(() => new Animated.Value(target));
  useEffect(() => {
    // Starts from the present opacity, so a change in the middle of a fade turns round without a
    // jump.
    Animated.timing(opacity, {
      toValue: target,
      duration: 200,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [opacity, target]);
  return opacity;
}

/** Keeps a centred label clear of the icons at the button's ends. */
function useLabelMargin() {
  const { icon, spacing } = useThemeContext().theme;
  // Grows with the font scale but never falls below the icon's plain size. With an icon of 20 and
  // a spacing of 4, a scale of 1.5 gives 34, and a scale of 0.8 still gives 24.
  return icon.size.normal * Math.max(useFontScale(), 1) + spacing.xSmall;
}

/**
 * `label` may shrink so that a long text wraps within `maxWidth`, while `wideLabel` takes all the
 * width there is. The two end styles repeat the body's horizontal padding, because absolute
 * positions do not heed it.
 */
const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xSmall,
    borderRadius: border.radius.circle,
    paddingHorizontal: spacing.medium,
    // The browser's focus frame would look like the border.
    outlineOffset: -3,
  },
  large: { paddingVertical: spacing.medium, borderWidth: border.width.medium },
  small: { paddingVertical: spacing.xSmall, borderWidth: border.width.slim },
  asWideAsContents: { alignSelf: 'flex-start', maxWidth: '100%' },
  label: { flexShrink: 1 },
  wideLabel: { flex: 1 },
  centred: { textAlign: 'center' },
  atLeftEnd: { position: 'absolute', left: spacing.medium },
  atRightEnd: { position: 'absolute', right: spacing.medium },
}));
