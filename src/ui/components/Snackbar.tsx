import { useState } from 'react';
import { Animated, View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { useScreenReaderAnnouncement } from '@/ui/accessibility/ScreenReaderAnnouncement';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Close } from '@/ui/theme/icons/actions';
import { shadows } from '@/ui/theme/shadows';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useFontScale } from '@/ui/theme/useFontScale';
import { Button, type ButtonProps } from './Button';
import { PressableOpacity } from './PressableOpacity';
import {
  type SnackbarTextContent,
  getSnackbarHasTextContent,
  useSnackbarIsVisible,
  useSnackbarScreenReaderFocus,
  useStablePreviousValue,
  useStableValue,
} from './snackbarState';
import { SnackbarTexts } from './SnackbarTexts';
import { ThemeText } from './ThemeText';
import {
  type SnackbarPosition,
  useSnackbarVerticalPositionAnimation,
} from './useSnackbarVerticalPositionAnimation';

export interface SnackbarProps {
  textContent?: SnackbarTextContent;
  position?: SnackbarPosition;
  actionButton?: ButtonProps;
  /** Shows a close button, which a screen reader always gets. */
  isDismissable?: boolean;
  /** In place of the time that reading the text takes. */
  customVisibleDurationMS?: number;
}

/** What a screen holds to show messages in its `Snackbar`. */
export function useSnackbar() {
  const [shown, setShown] = useState<SnackbarProps>({});
  const [messageKey, setMessageKey] = useState(0);

  const hasText = getSnackbarHasTextContent(shown.textContent);
  const snackbarProps: SnackbarProps = {
    ...shown,
    // The key makes the same text count as a new message.
    textContent: hasText ? { ...shown.textContent, messageKey } : undefined,
  };

  return {
    snackbarProps,
    showSnackbar: (props: SnackbarProps) => {
      setShown(props);
      setMessageKey((key) => key + 1);
    },
    hideSnackbar: () => setShown({}),
  };
}

/** A short message that slides in over the area that it stands in, and goes by itself. */
export const Snackbar = ({ position = 'top', ...props }: SnackbarProps) => (
  <>
    <SnackbarInstance {...props} position="top" isDisabled={position !== 'top'} />
    <SnackbarInstance {...props} position="bottom" isDisabled={position !== 'bottom'} />
  </>
);

type SnackbarInstanceProps = SnackbarProps & { position: SnackbarPosition; isDisabled: boolean };

function SnackbarInstance({
  textContent,
  position,
  isDisabled,
  actionButton,
  isDismissable = false,
  customVisibleDurationMS,
}: SnackbarInstanceProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { isScreenReaderEnabled } = useAccessibilityContext();
  // Beside the buttons it would be cut off.
  const isLargeText = useFontScale() > 1;

  const content = useStableValue(textContent, isDisabled);
  const previousContent = useStablePreviousValue(content);
  const { snackbarIsVisible, hideSnackbar } = useSnackbarIsVisible(
    isDisabled,
    content,
    customVisibleDurationMS,
  );
  // The text stays on the panel while it slides out.
  const displayed = snackbarIsVisible ? content : (content ?? previousContent);
  const focusRef = useSnackbarScreenReaderFocus(isDisabled, displayed);
  // A browser doesn't tell whether a screen reader is on.
  useScreenReaderAnnouncement(
    [displayed?.title, displayed?.description].filter(Boolean).join(screenReaderPause),
    snackbarIsVisible && !isScreenReaderEnabled,
  );
  const { verticalPositionStyle, animatedViewOnLayout, parentMeasurerOnLayout } =
    useSnackbarVerticalPositionAnimation(position, snackbarIsVisible);

  if (isScreenReaderEnabled && !snackbarIsVisible) return null;
  return (
    <View pointerEvents="box-none" onLayout={parentMeasurerOnLayout} style={styles.area}>
      <Animated.View
        {...accessibilityProps({ isHidden: !snackbarIsVisible })}
        // Keeps the browser's keyboard out.
        {...{ inert: !snackbarIsVisible }}
        pointerEvents="box-none"
        onLayout={animatedViewOnLayout}
        style={[styles.container, verticalPositionStyle]}
      >
        <View style={[styles.panel, isLargeText && styles.wrappingPanel]}>
          <View
            {...accessibilityProps({ isGrouped: true })}
            ref={focusRef}
            style={[styles.texts, isLargeText && styles.wideTexts]}
          >
            {displayed?.title ? (
              <ThemeText typography="body__primary--bold" numberOfLines={4}>
                {displayed.title}
              </ThemeText>
            ) : null}
            {displayed?.description ? (
              <ThemeText color={displayed.title ? 'secondary' : 'primary'} numberOfLines={7}>
                {displayed.description}
              </ThemeText>
            ) : null}
          </View>
          {actionButton ? (
            <Button
              mode="tertiary"
              backgroundColor={theme.color.background.neutral[0]}
              {...actionButton}
              onPress={(event) => {
                if (!snackbarIsVisible) return;
                actionButton.onPress?.(event);
                hideSnackbar();
              }}
            />
          ) : null}
          {isDismissable || isScreenReaderEnabled ? (
            <PressableOpacity
              {...accessibilityProps({
                isGrouped: true,
                role: 'button',
                label: t(SnackbarTexts.closeButton.a11yLabel),
                hint: t(SnackbarTexts.closeButton.a11yHint),
              })}
              onPress={hideSnackbar}
              style={styles.closeButton}
              testID="closeSnackbarButton"
            >
              <ThemeIcon svg={Close} />
            </PressableOpacity>
          ) : null}
        </View>
      </Animated.View>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, border, spacing }) => ({
  /** Cuts off what has slid out. */
  area: { ...StyleSheet.absoluteFill, overflow: 'hidden', zIndex: 99 },
  container: { position: 'absolute', width: '100%', alignItems: 'center' },
  panel: {
    ...shadows,
    width: '88%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.large,
    paddingRight: spacing.xSmall,
    borderRadius: border.radius.regular,
    backgroundColor: color.background.neutral[0].background,
  },
  wrappingPanel: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  texts: { flex: 1, gap: spacing.xSmall, marginVertical: spacing.medium, marginRight: spacing.medium },
  wideTexts: { minWidth: '70%' },
  closeButton: { padding: spacing.medium },
}));
