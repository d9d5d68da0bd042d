import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Pressable, View, useWindowDimensions } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { ScreenHeaderTexts } from '@/core/translations/ScreenHeaderTexts';
import { insets } from '@/core/utils/insets';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { followHardwareBack } from '@/platform/hardwareBack';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { hasNativeDriver } from '@/ui/components/nativeDriver';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { Close } from '@/ui/theme/icons/actions';
import { shadows } from '@/ui/theme/shadows';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { POINTER_SIZE } from './placePopOver';
import { usePopOverPlace } from './usePopOverPlace';

export const POPOVER_ANIMATION_DURATION = 200;
const HEADING_ID = 'popOverHeading';

interface PopOverProps {
  /** What the bubble points at. */
  from: RefObject<View | null>;
  isOpen: boolean;
  /** The traveller wants it closed, or it has faded away. */
  onClose: () => void;
  onAnchorGone: () => void;
  heading: string;
  text: string;
  animationDuration?: number;
}

/** A bubble that points at an element, over the dimmed screen. */
export function PopOver({
  from,
  isOpen,
  onClose,
  onAnchorGone,
  heading,
  text,
  animationDuration = POPOVER_ANIMATION_DURATION,
}: PopOverProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const maxWidth = useWindowDimensions().width * 0.6;
  const { place, screenRef, bubbleRef } = usePopOverPlace(from, onAnchorGone);
  const opacity = useFade(isOpen && !!place, animationDuration, () => !isOpen && onClose());
  const focusRef = useFocusOnLoad();

  const closeWithBack = useEffectEvent(() => {
    onClose();
    return true;
  });
  useEffect(() => {
    if (!isOpen) return;
    return followHardwareBack(() => closeWithBack());
  }, [isOpen]);

  return (
    <Animated.View
      ref={screenRef}
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { opacity }]}
    >
      <Pressable
        {...accessibilityProps({ isHidden: true })}
        tabIndex={-1}
        onPress={onClose}
        style={[StyleSheet.absoluteFill, styles.backdrop]}
      />
      <View
        role="dialog"
        aria-modal
        aria-labelledby={HEADING_ID}
        ref={bubbleRef}
        collapsable={false}
        style={[styles.bubble, { maxWidth }, place && { left: place.left, top: place.top }]}
      >
        {place ? (
          <View
            style={[
              styles.pointer,
              { left: place.pointerLeft },
              place.isBelow ? styles.atTop : styles.atFoot,
            ]}
          />
        ) : null}
        <View style={styles.headingRow}>
          <View
            {...accessibilityProps({ isGrouped: true, role: 'header' })}
            ref={focusRef}
            style={styles.heading}
          >
            <ThemeText typography="body__primary--bold" id={HEADING_ID}>
              {heading}
            </ThemeText>
          </View>
          <PressableOpacity
            {...accessibilityProps({ role: 'button', label: t(ScreenHeaderTexts.headerButton.close.text) })}
            onPress={onClose}
            hitSlop={insets.all(12)}
            style={styles.closeButton}
            testID="closePopover"
          >
            <ThemeIcon svg={Close} />
          </PressableOpacity>
        </View>
        <ThemeText>{text}</ThemeText>
      </View>
    </Animated.View>
  );
}

function useFade(isVisible: boolean, duration: number, onFaded: () => void) {
  const [opacity] = useState(() => new Animated.Value(0));
  const tellFaded = useEffectEvent(onFaded);
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: isVisible ? 1 : 0,
      duration,
      useNativeDriver: hasNativeDriver,
    }).start(({ finished }) => finished && tellFaded());
  }, [opacity, isVisible, duration]);
  return opacity;
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => {
  const { background } = color.background.neutral[0];
  return {
    backdrop: { backgroundColor: color.background.accent[1].background, opacity: 0.5 },
    bubble: {
      position: 'absolute',
      padding: spacing.medium,
      borderRadius: border.radius.regular,
      backgroundColor: background,
      ...shadows,
    },
    pointer: {
      position: 'absolute',
      width: POINTER_SIZE,
      height: POINTER_SIZE,
      backgroundColor: background,
      transform: [{ rotate: '45deg' }],
    },
    atTop: { top: -POINTER_SIZE / 2 },
    atFoot: { bottom: -POINTER_SIZE / 2 },
    headingRow: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: spacing.small },
    heading: { flexShrink: 1 },
    closeButton: { marginLeft: spacing.small },
  };
});
