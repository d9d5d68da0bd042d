import type { Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { MessageInfoBoxTexts } from '@/core/translations/MessageInfoBoxTexts';
import { isDefined } from '@/core/utils/isDefined';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useLiveRegionAnnouncement } from '@/ui/accessibility/LiveRegionWrapper';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Close } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { getSpokenMarkdown } from './getSpokenMarkdown';
import { type MessageType, messageTypeToIcon } from './messageTypeToIcon';
import { type OnPressConfig, isActionConfig, runOnPressConfig } from './OnPressConfig';
import { PressableOpacity } from './PressableOpacity';
import { PressableOpacityOrView } from './PressableOpacityOrView';
import { ThemeText } from './ThemeText';

export interface MessageInfoBoxProps {
  type: MessageType;
  message: string;
  title?: string;
  isMarkdown?: boolean;
  /** Makes the whole box a button or a link. */
  onPressConfig?: OnPressConfig;
  /** Adds a close button. Taking the box away is up to the caller. */
  onDismiss?: () => void;
  noStatusIcon?: boolean;
  a11yLiveRegion?: 'polite' | 'assertive';
  focusRef?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function MessageInfoBox({
  type,
  message,
  title,
  isMarkdown = false,
  onPressConfig,
  onDismiss,
  noStatusIcon = false,
  a11yLiveRegion,
  focusRef,
  style,
  testID,
}: MessageInfoBoxProps) {
  const { t } = useTranslation();
  const { theme, themeName } = useThemeContext();
  const styles = useStyles();
  const { primary, secondary } = theme.color.status[type];

  const spokenMessage = isMarkdown ? getSpokenMarkdown(message) : message;
  const label = [t(dictionary.messageTypes[type]), title, spokenMessage, onPressConfig?.text]
    .filter(isDefined)
    .join(screenReaderPause);
  useLiveRegionAnnouncement(label, a11yLiveRegion);

  function describePress(config: OnPressConfig) {
    const isAction = isActionConfig(config);
    const { a11yHintActionPrefix, a11yHintUrlPrefix } = MessageInfoBoxTexts;
    return {
      role: isAction ? ('button' as const) : ('link' as const),
      hint: t(isAction ? a11yHintActionPrefix : a11yHintUrlPrefix) + config.text,
    };
  }

  return (
    <View
      style={[styles.box, { backgroundColor: secondary.background, borderColor: primary.background }, style]}
      testID={testID || 'messageBox'}
    >
      <PressableOpacityOrView
        {...accessibilityProps({
          isGrouped: true,
          label,
          live: a11yLiveRegion,
          ...(onPressConfig && describePress(onPressConfig)),
        })}
        onClick={onPressConfig && (() => runOnPressConfig(onPressConfig))}
        focusRef={focusRef}
        style={[styles.content, !!onDismiss && styles.besideCloseButton]}
        testID={`${testID || 'messageBox'}Content`}
      >
        {noStatusIcon ? null : <ThemeIcon svg={messageTypeToIcon(type, true, themeName)} color={secondary} />}
        <View style={styles.texts}>
          {title ? (
            <ThemeText
              typography="body__primary--bold"
              color={secondary}
              style={styles.title}
              testID={testID ? `${testID}Title` : 'title'}
            >
              {title}
            </ThemeText>
          ) : null}
          <ThemeText color={secondary} isMarkdown={isMarkdown}>
            {message}
          </ThemeText>
          {onPressConfig?.text ? (
            <ThemeText typography="body__primary--underline" color={secondary} style={styles.linkText}>
              {onPressConfig.text}
            </ThemeText>
          ) : null}
        </View>
      </PressableOpacityOrView>
      {onDismiss ? (
        <PressableOpacity
          {...accessibilityProps({ role: 'button', label: t(MessageInfoBoxTexts.dismiss.allyLabel) })}
          onPress={() => onDismiss()}
          style={styles.closeButton}
          testID={testID ? `${testID}Close` : 'close'}
        >
          <ThemeIcon svg={Close} color={secondary} />
        </PressableOpacity>
      ) : null}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  box: { flexDirection: 'row', borderRadius: border.radius.regular, borderWidth: border.width.medium },
  content: { flex: 1, flexDirection: 'row', gap: spacing.small, padding: spacing.medium },
  besideCloseButton: { paddingRight: 0 },
  texts: { flex: 1 },
  title: { marginBottom: spacing.small },
  linkText: { marginTop: spacing.medium },
  // No higher than a thumb: what is dismissed does not come back.
  closeButton: { alignSelf: 'flex-start', padding: spacing.medium },
}));
