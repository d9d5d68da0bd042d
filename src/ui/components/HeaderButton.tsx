import { type Ref, use, useEffect } from 'react';
import type { AccessibilityProps, GestureResponderEvent, View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { ScreenHeaderTexts } from '@/core/translations/ScreenHeaderTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { DOUBLE_PRESS_MS, getPressTime } from '@/platform/doublePress';
import { useNavigationSafe } from '@/ui/accessibility/useNavigationSafe';
import { type ColorChoice, StyleSheet } from '@/ui/theme';
import { Close } from '@/ui/theme/icons/actions';
import { ArrowLeft } from '@/ui/theme/icons/navigation';
import { Info } from '@/ui/theme/icons/status';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { HeaderPressable, type HeaderButtonType } from './HeaderPressable';
import { HeaderSlotsContext } from './HeaderSlotsContext';
import { ThemeText } from './ThemeText';

export type HeaderButtonProps = AccessibilityProps & {
  type: HeaderButtonType;
  color?: ColorChoice;
  /** Back, cancel, skip and close go back one screen unless told otherwise. */
  onPress?: () => void;
  /** For back, cancel and close. */
  withIcon?: boolean;
  /** For a custom button. */
  text?: string;
  testID?: string;
  /** Presses are counted under this category. */
  analyticsEventContext?: string;
  focusRef?: Ref<View>;
};

/** The time of the press with which one of these buttons last left a screen. Nobody can set this clock back. */
let leftAt = -Infinity;

const icons = { back: ArrowLeft, cancel: Close, close: Close, skip: undefined };

export function HeaderButton(props: HeaderButtonProps) {
  const { color, testID, analyticsEventContext } = props;
  const { ChatButton, ServiceDisruptionButton } = use(HeaderSlotsContext);
  switch (props.type) {
    case 'back':
    case 'cancel':
    case 'close':
    case 'skip':
      return <LeaveButton {...props} type={props.type} />;
    case 'chat':
      return ChatButton ? <ChatButton {...{ color, testID, analyticsEventContext }} /> : null;
    case 'status-disruption':
      return ServiceDisruptionButton ? (
        <ServiceDisruptionButton {...{ color, testID, analyticsEventContext }} />
      ) : null;
    case 'info':
      return <InfoButton {...props} />;
    case 'custom':
      return <CustomButton {...props} />;
  }
}

function LeaveButton({
  type,
  color,
  withIcon,
  text: _text,
  onPress,
  ...props
}: HeaderButtonProps & { type: keyof typeof icons }) {
  const { t } = useTranslation();
  const navigation = useNavigationSafe();
  const styles = useStyles();
  const { text, a11yHint } = ScreenHeaderTexts.headerButton[type];
  const icon = withIcon ? icons[type] : undefined;

  // A button that comes up now is on no screen below.
  useEffect(() => void (leftAt = -Infinity), []);

  /** The second half of a double press falls on the screen below, and would leave that one too. */
  function leave(press: GestureResponderEvent) {
    const pressedAt = getPressTime(press);
    // A screen reader's press may have another clock, and seem to be the earlier one.
    if (Math.abs(pressedAt - leftAt) < DOUBLE_PRESS_MS) return;
    leftAt = pressedAt;
    if (onPress) onPress();
    else navigation?.goBack();
  }

  return (
    <HeaderPressable
      {...accessibilityProps({ role: 'button', label: t(text), hint: t(a11yHint) })}
      {...props}
      type={type}
      onPress={leave}
      style={styles.button}
    >
      {icon ? <ThemeIcon svg={icon} color={color} style={styles.icon} /> : null}
      <ThemeText color={color}>{t(text)}</ThemeText>
    </HeaderPressable>
  );
}

function InfoButton({ color, withIcon: _withIcon, text: _text, ...props }: HeaderButtonProps) {
  const { t } = useTranslation();
  const label = t(ScreenHeaderTexts.headerButton.info.text);
  return (
    <HeaderPressable {...accessibilityProps({ role: 'button', label })} {...props}>
      <ThemeIcon svg={Info} color={color} />
    </HeaderPressable>
  );
}

function CustomButton({ color, withIcon: _withIcon, text, ...props }: HeaderButtonProps) {
  return (
    <HeaderPressable {...accessibilityProps({ role: 'button', label: text })} {...props}>
      <ThemeText color={color}>{text}</ThemeText>
    </HeaderPressable>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  button: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: spacing.xSmall },
}));
