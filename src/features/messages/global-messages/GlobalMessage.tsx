import type { StyleProp, ViewStyle } from 'react-native';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { useNow } from '@/core/utils/useNow';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { MessageInfoText } from '@/ui/components/MessageInfoText';
import type { ColorChoice } from '@/ui/theme';
import type { RuleVariables } from '../rules/checkRules';
import { isWithinTimeRange } from '../rules/isWithinTimeRange';
import { useGlobalMessagesContext } from './GlobalMessagesContext';
import type { GlobalMessageContextEnum, GlobalMessageRecord } from './types';

interface MessageLook {
  /** For each message. */
  style?: StyleProp<ViewStyle>;
  /** For messages without a box. */
  textColor?: ColorChoice;
  /** Shows dismissed messages too, and none of them can be closed. */
  includeDismissed?: boolean;
}

type GlobalMessageProps = MessageLook & {
  globalMessageContext?: GlobalMessageContextEnum;
  ruleVariables?: RuleVariables;
};

/** What the operator has to say at one place of the app. */
export function GlobalMessage({ globalMessageContext, ruleVariables, ...look }: GlobalMessageProps) {
  const { findGlobalMessages, dismissedGlobalMessages } = useGlobalMessagesContext();
  const { authenticationType } = useAuthContext();
  if (!globalMessageContext) return null;

  const isDismissed = ({ id, isDismissable }: GlobalMessageRecord) =>
    !!isDismissable && dismissedGlobalMessages.some((dismissed) => dismissed.id === id);
  const messages = findGlobalMessages(globalMessageContext, { ...ruleVariables, authenticationType }).filter(
    (message) => look.includeDismissed || !isDismissed(message),
  );
  return messages.length > 0 ? <MessagesOfNow messages={messages} {...look} /> : null;
}

/** A component of its own, so that nothing ticks where there is no message. */
function MessagesOfNow({ messages, ...look }: MessageLook & { messages: GlobalMessageRecord[] }) {
  const now = useNow();
  return messages
    .filter((message) => isWithinTimeRange(message, now))
    .map((message) => <Message key={message.id} message={message} {...look} />);
}

function Message({
  message,
  style,
  textColor,
  includeDismissed,
}: MessageLook & { message: GlobalMessageRecord }) {
  const { language } = useTranslation();
  const { addDismissedGlobalMessages } = useGlobalMessagesContext();
  const body = getTextForLanguage(message.body, language);
  const url = getTextForLanguage(message.link, language);
  if (!body) return null;

  const common = { type: message.type, message: body, isMarkdown: true, style, testID: 'globalMessage' };
  if (message.subtle) return <MessageInfoText {...common} textColor={textColor} />;
  return (
    <MessageInfoBox
      {...common}
      title={getTextForLanguage(message.title, language)}
      onPressConfig={url ? { url, text: getTextForLanguage(message.linkText, language) || url } : undefined}
      onDismiss={
        message.isDismissable && !includeDismissed
          ? () => void addDismissedGlobalMessages(message)
          : undefined
      }
    />
  );
}
