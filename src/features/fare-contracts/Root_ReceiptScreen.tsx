import type { StackScreenProps } from '@react-navigation/stack';
import { type ComponentProps, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { UnreadableAnswerError } from '@/core/api/UnreadableAnswerError';
import { useSingleMutation } from '@/core/api/useSingleMutation';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { isValidEmail } from '@/core/utils/isValidEmail';
import { useProfileQuery } from '@/domain/profile/useProfileQuery';
import { sendReceipt } from '@/domain/ticketing/ticketingApi';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { Button } from '@/ui/components/Button';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { StyleSheet } from '@/ui/theme';

type Props = StackScreenProps<RootRouteParams, 'Root_ReceiptScreen'>;

const texts = FareContractTexts.receipt;

/** Sends the receipt of an order by e-mail, to the profile's address unless another one is typed. */
export function Root_ReceiptScreen({ route }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isScreenReaderEnabled } = useAccessibilityContext();
  const { data: profile } = useProfileQuery();
  const [typedEmail, setTypedEmail] = useState<string>();
  const email = typedEmail ?? profile?.email ?? '';
  const { send, isSending, forget, message } = useReceipt(route.params, email);

  const type = (text: string) => {
    if (isSending) return;
    forget();
    setTypedEmail(text);
  };

  const press = () => {
    // A profile that changes meanwhile no longer changes the field.
    setTypedEmail(email || undefined);
    send();
  };

  return (
    <View style={styles.screen}>
      <FullScreenHeader
        title={t(texts.header.title)}
        leftButton={{ type: 'back' }}
        setFocusOnLoad={isScreenReaderEnabled}
      />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <MessageInfoBox {...message} a11yLiveRegion="polite" />
        <Section>
          <TextInputSectionItem
            label={t(texts.inputLabel)}
            value={email}
            onChangeText={type}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            autoCorrect={false}
            autoFocus={!isScreenReaderEnabled}
          />
        </Section>
        <Button
          expanded
          text={t(texts.sendButton)}
          onPress={press}
          disabled={isSending}
          testID="sendButton"
        />
      </ScrollView>
    </View>
  );
}

function useReceipt({ orderId, orderVersion }: Props['route']['params'], email: string) {
  const { t } = useTranslation();
  const { logEvent } = useAnalyticsContext();
  const [refusedEmail, setRefusedEmail] = useState<string>();
  const {
    mutate,
    reset,
    status,
    data: reference = '',
  } = useSingleMutation({
    async mutationFn() {
      const receipt = await sendReceipt({
        order_id: orderId,
        order_version: parseInt(orderVersion, 10),
        email_address: email,
      });
      return receipt.reference;
    },
    onError: (error) => console.warn('The receipt was not sent', error),
    onSettled(_reference, error) {
      // An answer without a reference counts, too.
      const hasAnswered = !error || error instanceof UnreadableAnswerError;
      if (hasAnswered) logEvent('Receipt', 'Email sent');
    },
  });

  const forget = () => {
    setRefusedEmail(undefined);
    reset();
  };
  const send = () => {
    const isValid = isValidEmail(email.trim());
    setRefusedEmail(isValid ? undefined : email);
    if (isValid) mutate();
    else reset();
  };

  const { invalidField, defaultFallback, loading, error, success } = texts.messages;
  const messages: Record<typeof status, ComponentProps<typeof MessageInfoBox>> = {
    idle: { type: 'info', message: t(defaultFallback) },
    pending: { type: 'info', message: t(loading) },
    error: { type: 'error', message: t(error) },
    success: { type: 'valid', message: t(success(email, reference)) },
  };
  const message =
    refusedEmail === email ? ({ type: 'error', message: t(invalidField) } as const) : messages[status];
  return { send, forget, isSending: status === 'pending', message };
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, backgroundColor: color.background.neutral[1].background },
  content: { gap: spacing.medium, padding: spacing.medium },
}));
