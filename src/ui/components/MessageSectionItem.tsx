import type { Ref } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { type MessageType, messageTypeToIcon } from './messageTypeToIcon';
import { type OnPressConfig, isActionConfig, runOnPressConfig } from './OnPressConfig';
import { PressableOpacityOrView } from './PressableOpacityOrView';
import { type SectionItemProps, useSectionItem } from './sections/useSectionItem';
import { ThemeText } from './ThemeText';

type MessageSectionItemProps = SectionItemProps & {
  messageType: MessageType;
  message: string;
  title?: string;
  onPressConfig?: OnPressConfig;
  focusRef?: Ref<View>;
};

/** A message as a row of a section. */
export function MessageSectionItem({
  messageType,
  message,
  title,
  onPressConfig,
  focusRef,
  ...props
}: MessageSectionItemProps) {
  const { t } = useTranslation();
  const { theme, themeName } = useThemeContext();
  const { topContainer } = useSectionItem(props);
  const styles = useStyles();
  const { primary, secondary } = theme.color.status[messageType];

  const role = onPressConfig && (isActionConfig(onPressConfig) ? 'button' : 'link');
  const spokenParts = [t(dictionary.messageTypes[messageType]), title, message, onPressConfig?.text];
  const label = `${spokenParts.map((part) => `\n    ${part ?? ''}`).join('')}\n  `;

  return (
    <PressableOpacityOrView
      {...accessibilityProps({
        isGrouped: true,
        role,
        label,
      })}
      onClick={onPressConfig && (() => runOnPressConfig(onPressConfig))}
      focusRef={focusRef}
      style={[
        topContainer,
        styles.row,
        { backgroundColor: secondary.background, borderColor: primary.background },
      ]}
    >
      <ThemeIcon svg={messageTypeToIcon(messageType, true, themeName)} color={secondary} />
      <View style={styles.texts}>
        {title ? (
          <ThemeText typography="body__primary--bold" color={messageType} style={styles.title} testID="title">
            {title}
          </ThemeText>
        ) : null}
        <ThemeText color={messageType}>{message}</ThemeText>
        {onPressConfig?.text ? (
          <ThemeText typography="body__primary--underline" color={messageType} style={styles.linkText}>
            {onPressConfig.text}
          </ThemeText>
        ) : null}
      </View>
    </PressableOpacityOrView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.small, borderWidth: border.width.medium },
  texts: { flex: 1 },
  title: { marginBottom: spacing.small },
  linkText: { marginTop: spacing.medium },
}));
