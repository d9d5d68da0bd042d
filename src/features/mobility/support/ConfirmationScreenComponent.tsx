/*
 * Fills the screen with a check mark, a title and a description, and stays until the traveller
 * closes it. The texts and what closing does come from the caller, so it knows nothing of what was
 * sent. When it loads, a screen reader is led to the title instead of the header.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { Button } from '@/ui/components/Button';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { messageTypeToIcon } from '@/ui/components/messageTypeToIcon';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { getThemeColor } from '../camera/getThemeColor';

interface ConfirmationScreenProps {
  title: string;
  description: string;
  /**
   * Called by the cross in the header as well as the button in the footer, so it has to do all
   * that closing needs.
   */
  onClose: () => void;
}

/** Says that something was sent, and waits until the traveller has read it. */
export function ConfirmationScreenComponent({ title, description, onClose }: ConfirmationScreenProps) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { theme, themeName } = useThemeContext();
  // Tied to the view around the title. The header is told not to take focus on load, as the two
  // would otherwise compete and the title might not be read out first.
  const focusRef = useFocusOnLoad();
  // Shared by the header, the background and the texts, so that they stay one surface and the
  // texts keep their contrast to it.
  const color = getThemeColor(theme);
  const { text, a11yHint } = dictionary.appNavigation.close;
  return (
    <FullScreenView
      headerProps={{ color, rightButton: { type: 'close', onPress: onClose }, setFocusOnLoad: false }}
      contentColor={color}
      footer={<Button expanded text={t(text)} accessibilityHint={t(a11yHint)} onPress={onClose} />}
    >
      <View style={styles.message}>
        <ThemeIcon
          svg={messageTypeToIcon('valid', true, themeName)}
          color={theme.color.status.valid.secondary}
          customSize={54}
        />
        <View ref={focusRef} {...accessibilityProps({ isGrouped: true, role: 'header' })}>
          <ThemeText typography="heading--big" color={color} style={styles.text}>
            {title}
          </ThemeText>
        </View>
        <ThemeText color={color} style={styles.text}>
          {description}
        </ThemeText>
      </View>
    </FullScreenView>
  );
}

/**
 * The message grows to fill the free height, which lets it stand in the middle. With flexGrow
 * alone its own height remains the starting point, so a long description can still take more room.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.medium,
    padding: spacing.xLarge,
  },
  text: { textAlign: 'center' },
}));
