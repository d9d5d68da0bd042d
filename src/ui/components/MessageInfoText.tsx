import { type StyleProp, View, type ViewStyle } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { type ColorChoice, StyleSheet, useThemeContext } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { getSpokenMarkdown } from './getSpokenMarkdown';
import { type MessageType, messageTypeToIcon } from './messageTypeToIcon';
import { ThemeText } from './ThemeText';

interface MessageInfoTextProps {
  type: MessageType;
  message: string;
  /** Spoken in place of the message. */
  a11yLabel?: string;
  iconPosition?: 'left' | 'right' | 'none';
  textColor?: ColorChoice;
  isMarkdown?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A message in one line, without a box. */
export function MessageInfoText({
  type,
  message,
  a11yLabel,
  iconPosition = 'left',
  textColor = 'primary',
  isMarkdown = false,
  style,
  testID,
}: MessageInfoTextProps) {
  const { themeName } = useThemeContext();
  const styles = useStyles();
  const icon = <ThemeIcon svg={messageTypeToIcon(type, true, themeName)} color={textColor} />;
  return (
    <View
      {...accessibilityProps({
        isGrouped: true,
        label: a11yLabel ?? (isMarkdown ? getSpokenMarkdown(message) : message),
      })}
      style={[styles.line, style]}
      testID={testID}
    >
      {iconPosition === 'left' ? icon : null}
      <View style={styles.text}>
        <ThemeText typography="body__secondary" color={textColor} isMarkdown={isMarkdown}>
          {message}
        </ThemeText>
      </View>
      {iconPosition === 'right' ? icon : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  // Also in a row, where it would else take the room of a single line.
  line: { flexDirection: 'row', gap: spacing.small, maxWidth: '100%' },
  text: { flex: 1 },
}));
