/*
 * Draws the moving panel of the sheet and the layers between it and the app. One animated value
 * drives both the dimming and the panel's position, so they keep step. The panel stays mounted
 * while closed, pushed down by the window's height, and only its content comes and goes. Its
 * measured height goes up to the owner and comes back as a property, so that the area for closing
 * presses ends where the sheet begins.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, Pressable, View, useWindowDimensions } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { StyleSheet } from '@/ui/theme';
import { shadows } from '@/ui/theme/shadows';
import { hasNativeDriver } from '../nativeDriver';
import { useIsSettled } from '../useIsSettled';
import { BottomSheetTexts } from './BottomSheetTexts';

/** The title in the sheet's header names the dialog. */
export const SHEET_TITLE_ID = 'bottomSheetTitle';

type BottomSheetOnBackDropProps = PropsWithChildren<{
  isOpen: boolean;
  hasBackdrop: boolean;
  /**
   * What `onHeightChange` last told the owner. While it is 0, the area for closing presses reaches
   * down to the bottom, behind the sheet.
   */
  height: number;
  onHeightChange: (height: number) => void;
  close: () => void;
}>;

/** The sheet, sliding in from below, over the dimmed app. */
export function BottomSheetOnBackDrop({
  isOpen,
  hasBackdrop,
  height,
  onHeightChange,
  close,
  children,
}: BottomSheetOnBackDropProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { height: windowHeight } = useWindowDimensions();
  // In a window 800 high, a value of 0.25 puts the panel 600 below its place and the dimming at an
  // opacity of 0.2.
  const offset = useSlide(isOpen);
  // Kept apart from `height`, which the owner sets to 0 on closing. A sheet that was 300 high
  // still needs those 300 as its least height while it slides out empty.
  const [lastHeight, setLastHeight] = useState(0);
  // Until this is true, a press beside the open sheet does nothing and the panel keeps presses
  // from its children. After closing, an empty layer lies over the app for as long as it is false.
  const isSettled = useIsSettled(isOpen);

  return (
    <>
      {hasBackdrop ? (
        <Animated.View
          pointerEvents="none"
          style={[
            styles.backdrop,
            { opacity: offset.interpolate({ inputRange: [0, 1], outputRange: [0, 0.8] }) },
          ]}
        />
      ) : null}
      {hasBackdrop && isOpen ? (
        <Pressable
          {...accessibilityProps({
            role: 'button',
            label: t(BottomSheetTexts.background.a11yLabel),
            hint: t(BottomSheetTexts.background.a11yHint),
          })}
          onPress={isSettled ? close : undefined}
          style={[styles.tapArea, { bottom: height }]}
        />
      ) : null}
      {hasBackdrop && !isOpen && !isSettled ? (
        <View collapsable={false} style={StyleSheet.absoluteFill} />
      ) : null}
      <Animated.View
        role={isOpen ? 'dialog' : undefined}
        aria-labelledby={isOpen ? SHEET_TITLE_ID : undefined}
        pointerEvents={isSettled ? 'auto' : 'box-only'}
        style={[
          styles.sheet,
          // Some maps and screens behind it have its colour.
          !hasBackdrop && shadows,
          {
            maxHeight: windowHeight,
            // The content goes at once, and the sheet keeps its size while it slides out. A higher one would look in.
            minHeight: isOpen ? undefined : Math.min(lastHeight, windowHeight),
            transform: [
              { translateY: offset.interpolate({ inputRange: [0, 1], outputRange: [windowHeight, 0] }) },
            ],
          },
        ]}
      >
        {isOpen ? (
          <View
            onLayout={({ nativeEvent }) => {
              // The measuring view fills the panel without taking part in its layout, so this is
              // the height of the whole sheet. It is drawn only while open, so the emptied panel
              // cannot overwrite the last height.
              setLastHeight(nativeEvent.layout.height);
              onHeightChange(nativeEvent.layout.height);
            }}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
        {children}
      </Animated.View>
    </>
  );
}

/** From 0, below the screen, to 1, in place. */
function useSlide(isOpen: boolean) {
  // The initialiser runs once, so one value lasts as long as the component. A new one on each
  // render would throw the sheet back to 0.
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Starting it stops an animation already under way on the value and goes on from where that
    // stood, so a sheet closed halfway in turns back without a jump.
    Animated.timing(offset, {
      toValue: isOpen ? 1 : 0,
      duration: 400,
      easing: Easing.out(Easing.exp),
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [offset, isOpen]);
  return offset;
}

const useStyles = StyleSheet.createThemeHook(({ color, border }) => ({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  tapArea: { position: 'absolute', top: 0, left: 0, right: 0 },
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    overflow: 'hidden',
    backgroundColor: color.background.neutral[1].background,
    borderTopLeftRadius: border.radius.large,
    borderTopRightRadius: border.radius.large,
  },
}));
