import { View } from 'react-native';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { PhoneInputTexts } from '@/core/translations/PhoneInputTexts';
import { useFetchOnBehalfOfAccountsQuery } from '@/domain/profile/useFetchOnBehalfOfAccountsQuery';
import { CheckboxWithLabel } from '@/ui/components/CheckboxWithLabel';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { PhoneInputSectionItem } from '@/ui/components/sections/PhoneInputSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { type ContrastColor, StyleSheet } from '@/ui/theme';
import { OnBehalfOfTexts as texts } from './OnBehalfOfTexts';
import {
  MAX_RECIPIENTS,
  type NameError,
  type PhoneError,
  type RecipientError,
  type RecipientSelectionAction,
  type RecipientSelectionState,
} from './recipientSelection';

type Errors = Partial<Record<RecipientError, TranslatedText>>;

const { invalid_phone, no_associated_account, phone_already_exists } = PhoneInputTexts.errors;
const phoneErrors: Errors = {
  invalid_phone,
  no_associated_account,
  phone_already_exists,
} satisfies Record<PhoneError, TranslatedText>;

const { missing_recipient_name, too_long_recipient_name, name_already_exists } = texts.errors;
const nameErrors: Errors = {
  missing_recipient_name,
  too_long_recipient_name,
  name_already_exists,
} satisfies Record<NameError, TranslatedText>;

interface NewRecipientSectionProps {
  state: RecipientSelectionState;
  change: (action: RecipientSelectionAction) => void;
  themeColor: ContrastColor;
}

/** For somebody whom the traveller has not saved yet. */
export function NewRecipientSection({ state, change, themeColor }: NewRecipientSectionProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { data: recipients = [] } = useFetchOnBehalfOfAccountsQuery({ enabled: true });
  const { settingName, prefix, phone = '', name = '', error } = state;
  const phoneError = error && phoneErrors[error];
  const nameError = error && nameErrors[error];
  const canBeSaved = recipients.length < MAX_RECIPIENTS;

  return (
    <View style={styles.content}>
      {settingName ? <ThemeText color={themeColor}>{t(texts.newRecipientLabel)}</ThemeText> : null}
      <Section>
        <PhoneInputSectionItem
          label={t(PhoneInputTexts.input.title)}
          placeholder={t(PhoneInputTexts.input.placeholder.sendTicket)}
          prefix={prefix}
          onChangePrefix={(newPrefix) => change({ type: 'SET_PREFIX', prefix: newPrefix })}
          value={phone}
          onChangeText={(phoneNumber) => change({ type: 'SET_PHONE', phoneNumber })}
          showClear={phone !== ''}
          errorText={phoneError && t(phoneError)}
          autoComplete="tel"
          textContentType="telephoneNumber"
          autoFocus
        />
        {settingName ? (
          <TextInputSectionItem
            label={t(texts.nameInputLabel)}
            inlineLabel={false}
            placeholder={t(texts.nameInputPlaceholder)}
            value={name}
            onChangeText={(newName) => change({ type: 'SET_NAME', name: newName })}
            errorText={nameError && t(nameError)}
            autoFocus
          />
        ) : null}
      </Section>
      {canBeSaved ? null : <MessageInfoBox type="warning" message={t(texts.tooManyRecipients)} />}
      <CheckboxWithLabel
        label={t(texts.saveCheckBoxLabel)}
        checked={settingName}
        onPress={() => change({ type: 'TOGGLE_SAVE_RECIPIENT' })}
        color={themeColor}
        disabled={!canBeSaved}
      />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { gap: spacing.medium },
}));
