/*
 * Takes the place of the survey once it is answered: it thanks the traveller and offers one way to
 * say more. If the remote config enables the chat, the button logs the answer there as an event
 * and then opens a message. Otherwise it opens the customer service page from the same config.
 * Failures of either are reported and not shown.
 */
import { View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { openPublishedUrl } from '@/platform/openUrl';
import { supportChat } from '@/platform/supportChat';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { Button } from '@/ui/components/Button';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Chat } from '@/ui/theme/icons/actions';
import { ExternalLink } from '@/ui/theme/icons/navigation';
import { FeedbackTexts } from '../FeedbackTexts';
import type { GivenFeedback } from './sendFeedback';

/**
 * The metadata go out with the answer itself and are not repeated to the chat.
 */
type SubmittedComponentProps = Omit<GivenFeedback, 'metadata'> & {
  viewContext: string;
  /**
   * Missing when sending gave no id; the thanks and the chat work without it.
   */
  firebaseId?: string;
};

/** Thanks for the answer, and the way to say more. */
export function SubmittedComponent(feedback: SubmittedComponentProps) {
  const { t } = useTranslation();
  const { interactive } = useThemeContext().theme.color;
  const styles = useStyles();
  // The form that was just pressed is gone, so the focus is meant for the heading with the thanks.
  const focusRef = useFocusOnLoad();
  const { enable_intercom: hasChat, customer_service_url: customerServiceUrl } = useRemoteConfigContext();
  const { submittedText, additionalFeedback } = FeedbackTexts;
  return (
    <View style={styles.box}>
      <View ref={focusRef} {...accessibilityProps({ isGrouped: true, role: 'header' })}>
        <ThemeText typography="body__primary--bold" style={styles.centred}>
          {t(submittedText.thanks)}
        </ThemeText>
      </View>
      <ThemeText style={styles.centred}>{t(additionalFeedback.text)}</ThemeText>
      {hasChat ? (
        <Button
          expanded
          interactiveColor={interactive[2]}
          text={t(additionalFeedback.intercomButton)}
          rightIcon={{ svg: Chat }}
          onPress={() => tellMoreInChat(feedback).catch(notifyBugsnag)}
        />
      ) : (
        <Button
          expanded
          interactiveColor={interactive[2]}
          text={t(additionalFeedback.contactsheetButton)}
          accessibilityRole="link"
          rightIcon={{ svg: ExternalLink }}
          onPress={() => openPublishedUrl(customerServiceUrl).catch(notifyBugsnag)}
        />
      )}
    </View>
  );
}

/** The people in the chat read Norwegian, whatever the app speaks. */
async function tellMoreInChat({
  viewContext,
  selectedOpinion,
  selectedAnswers,
  firebaseId,
}: SubmittedComponentProps) {
  // Takes the nb text whatever language is on screen: Full and Late become 'Fullt, Forsinket'.
  // With nothing chosen the result is empty, and the event says in a sentence that no alternative
  // was chosen.
  const answers = selectedAnswers.map(({ alternativeText }) => alternativeText.nb).join(', ');
  const event = {
    viewContext: `Bruker har gitt feedback på ${viewContext}.`,
    mainImpression: `Hovedinntrykket var ${selectedOpinion}.`,
    selectedAlternatives: answers || 'Ingen alternativer valgt.',
    firebaseId,
  };
  // Logged before the message is opened, so that the answer comes first. Its failure is caught
  // here on its own, and the traveller still gets to write; a failure to open the message goes on
  // to the caller.
  await supportChat.logEvent('feedback-given', event).catch(notifyBugsnag);
  await supportChat.writeMessage();
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  box: {
    gap: spacing.medium,
    padding: spacing.medium,
    borderRadius: border.radius.regular,
    backgroundColor: color.background.neutral[1].background,
  },
  centred: { textAlign: 'center' },
}));
