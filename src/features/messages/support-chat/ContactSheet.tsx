import { ScrollView, View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { openPublishedUrl } from '@/platform/openUrl';
import { supportChat } from '@/platform/supportChat';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Chat } from '@/ui/theme/icons/actions';
import { ArrowRight, ExternalLink } from '@/ui/theme/icons/navigation';
import { ContactSheetTexts } from '../ContactSheetTexts';
import { useChatUnreadCount } from './useChatUnreadCount';

/** The ways to reach the operator. */
export function ContactSheet({ onReportParkingViolation }: { onReportParkingViolation: () => void }) {
  const { t } = useTranslation();
  const { color } = useThemeContext().theme;
  const styles = useStyles();
  const { close } = useBottomSheetContext();
  const analytics = useAnalyticsContext();
  const {
    enable_intercom: hasChat,
    customer_feedback_url: feedbackUrl,
    customer_service_url: customerServiceUrl,
  } = useRemoteConfigContext();
  const { isParkingViolationsReportingEnabled } = useFeatureTogglesContext();
  const unreadCount = useChatUnreadCount();

  const choose = (action: () => unknown, event: string) => () => {
    action();
    analytics.logEvent('Contact', event);
    close();
  };
  const openPage = (url: string) => openPublishedUrl(url).catch(notifyBugsnag);
  const openChat = () => supportChat.open(unreadCount > 0 ? 'messages' : 'home').catch(notifyBugsnag);

  return (
    <BottomSheetContainer title={t(ContactSheetTexts.header.title)}>
      <ScrollView>
        <FullScreenFooter>
          <View style={styles.buttons}>
            {feedbackUrl ? (
              <Button
                expanded
                interactiveColor={color.interactive[2]}
                text={t(ContactSheetTexts.customer_feedback_website.button)}
                accessibilityHint={t(ContactSheetTexts.customer_feedback_website.a11yHint)}
                accessibilityRole="link"
                rightIcon={{ svg: ExternalLink }}
                onPress={choose(() => openPage(feedbackUrl), 'Send customer feedback clicked')}
              />
            ) : null}
            {hasChat && !feedbackUrl ? (
              // The chat itself can't be used with a screen reader.
              <View {...screenReaderHidden}>
                <Button
                  expanded
                  text={t(ContactSheetTexts.customer_feedback.button)}
                  accessibilityHint={t(ContactSheetTexts.customer_feedback.a11yHint)}
                  rightIcon={{
                    svg: Chat,
                    notificationColor: unreadCount > 0 ? color.status.valid.primary : undefined,
                  }}
                  onPress={choose(openChat, 'Send Intercom message clicked')}
                />
              </View>
            ) : null}
            <Button
              expanded
              mode="secondary"
              backgroundColor={color.background.neutral[0]}
              text={t(ContactSheetTexts.customer_service.button)}
              accessibilityHint={t(ContactSheetTexts.customer_service.a11yHint)}
              accessibilityRole="link"
              rightIcon={{ svg: ExternalLink }}
              onPress={choose(() => openPage(customerServiceUrl), 'Contact customer service clicked')}
            />
            {isParkingViolationsReportingEnabled ? (
              <Button
                expanded
                mode="secondary"
                backgroundColor={color.background.neutral[0]}
                text={t(ContactSheetTexts.parking_violations.buttonText)}
                accessibilityHint={t(ContactSheetTexts.parking_violations.a11yHint)}
                rightIcon={{ svg: ArrowRight }}
                onPress={choose(onReportParkingViolation, 'Report parking violation clicked')}
              />
            ) : null}
          </View>
        </FullScreenFooter>
      </ScrollView>
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({ buttons: { gap: spacing.small } }));
