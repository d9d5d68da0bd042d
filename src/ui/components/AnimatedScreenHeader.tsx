/*
 * Draws a title between two optional buttons, and can slide another title into its place as the
 * content scrolls. Both titles stand one above the other in a window one title high, and the
 * scroll position moves the pair upwards. The buttons lie in a layer over the band, and their
 * measured width comes back as margins that keep the title clear of them.
 */
import { type ReactElement, useState } from 'react';
import { Animated, type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { useFontScale } from '@/ui/theme/useFontScale';
import { HeaderButton, type HeaderButtonProps } from './HeaderButton';
import { ThemeText } from './ThemeText';

type AnimatedScreenHeaderProps = ViewProps & {
  title: string;
  leftButton?: HeaderButtonProps;
  rightButton?: HeaderButtonProps;
  /** Takes the title's place as the content below scrolls. */
  alternativeTitleComponent?: ReactElement;
  /**
   * Mounts the other title and ties the movement to `scrollRef`; without a `scrollRef` the title
   * stays where it is.
   */
  showAlternativeTitle?: boolean;
  /** How far the content below has scrolled. */
  scrollRef?: Animated.Value;
  setFocusOnLoad?: boolean;
};

/**
 * Before the font scale: at a scale of 1.5 the window is 30 high.
 */
const TITLE_HEIGHT = 20;

export function AnimatedScreenHeader({
  title,
  leftButton,
  rightButton,
  alternativeTitleComponent,
  showAlternativeTitle = false,
  scrollRef,
  setFocusOnLoad = true,
  style,
  ...props
}: AnimatedScreenHeaderProps) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { top } = useSafeAreaInsets();
  const focusRef = useFocusOnLoad(setFocusOnLoad);
  const height = TITLE_HEIGHT * useFontScale();
  // A value that stays at 0, so that the same interpolation serves a header that does not move.
  const [atRest] = useState(() => new Animated.Value(0));
  // The wider button counts for both sides, which keeps the title in the middle: with 48 on the
  // left and nothing on the right, both margins leave room for 48. It only grows, so the title
  // does not shift when a button goes.
  const [buttonWidth, setButtonWidth] = useState(30);
  const makeRoom = ({ nativeEvent }: LayoutChangeEvent) =>
    setButtonWidth((width) => Math.max(width, nativeEvent.layout.width));

  // With a height of 20 and a top inset of 40, a scroll from 0 to 60 moves the titles from 0 to
  // -20, and at 30 they are halfway, at -10. Clamping holds them at the ends, also when the
  // content is pulled below its top.
  const titleOffset = (showAlternativeTitle && scrollRef ? scrollRef : atRest).interpolate({
    inputRange: [0, height + top],
    outputRange: [0, -height],
    extrapolate: 'clamp',
  });

  // The button layer comes last and covers the whole band; `box-none` lets touches between the
  // buttons through to what lies beneath.
  return (
    <View {...props} style={[styles.band, style]}>
      <View style={[styles.titleArea, { height, marginHorizontal: theme.spacing.medium + buttonWidth }]}>
        <Animated.View style={{ transform: [{ translateY: titleOffset }] }}>
          <View {...accessibilityProps({ isGrouped: true, role: 'header' })} ref={focusRef}>
            <ThemeText
              typography="body__primary--bold"
              color={theme.color.background.accent[0]}
              numberOfLines={1}
              style={[styles.title, { height }]}
            >
              {title}
            </ThemeText>
          </View>
          {showAlternativeTitle ? alternativeTitleComponent : null}
        </Animated.View>
      </View>
      <View pointerEvents="box-none" style={styles.buttons}>
        <View onLayout={makeRoom}>{leftButton ? <HeaderButton {...leftButton} /> : null}</View>
        <View onLayout={makeRoom}>{rightButton ? <HeaderButton {...rightButton} /> : null}</View>
      </View>
    </View>
  );
}

/**
 * The hidden overflow of `titleArea` is what keeps the alternative title out of sight until it has
 * moved up.
 */
const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  band: {
    flexDirection: 'row',
    padding: spacing.medium,
    backgroundColor: color.background.accent[0].background,
  },
  titleArea: { flex: 1, overflow: 'hidden' },
  title: { textAlign: 'center' },
  buttons: {
    position: 'absolute',
    left: spacing.medium,
    right: spacing.medium,
    top: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
}));
