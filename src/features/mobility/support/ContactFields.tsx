/*
 * Shows the fields for e-mail and phone, and the error that belongs to each. It keeps no state:
 * values are read from the form's request body, and each change goes back through changeContact
 * with just the part that was edited. Whether a value is valid, and whether errors may be shown
 * yet, is decided by the form.
 */
import { useTranslation } from '@/core/translations/commons';
import { PhoneInputSectionItem } from '@/ui/components/sections/PhoneInputSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { ContactScooterOperatorTexts } from './ContactScooterOperatorTexts';
import type { useScooterContactFormController } from './useScooterContactFormController';

const texts = ContactScooterOperatorTexts.contactInfo;

/** Where the operator can reach the traveller. One of both is enough. */
export function ContactFields({ form }: { form: ReturnType<typeof useScooterContactFormController> }) {
  const { t } = useTranslation();
  const { changeContact, showError, isContactInfoPresent } = form;
  const { email, phonePrefix, phoneNumber } = form.requestBody.contactInformationEndUser;

  // The order decides which message wins. Nothing is said until showError is set. Then a field's
  // own error comes first, so the phone number "12" is called invalid. The shared message appears
  // for valid fields while no contact information is present, which is why two empty fields both
  // show it.
  const getError = (isValid: boolean, { errorMessage }: typeof texts.email | typeof texts.phone) => {
    if (!showError) return undefined;
    if (!isValid) return t(errorMessage);
    return isContactInfoPresent ? undefined : t(texts.errorMessage);
  };

  return (
    <>
      <Section>
        <TextInputSectionItem
          label={t(texts.email.label)}
          inlineLabel={false}
          placeholder={t(texts.email.placeholder)}
          value={email}
          onChangeText={(text) => changeContact({ email: text })}
          showClear={email !== ''}
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          errorText={getError(form.isEmailValid, texts.email)}
          testID="emailInput"
        />
      </Section>
      <Section>
        <PhoneInputSectionItem
          label={t(texts.phone.label)}
          placeholder={t(texts.phone.placeholder)}
          prefix={phonePrefix}
          onChangePrefix={(prefix) => changeContact({ phonePrefix: prefix })}
          value={phoneNumber}
          onChangeText={(text) => changeContact({ phoneNumber: text })}
          showClear={phoneNumber !== ''}
          autoComplete="tel"
          textContentType="telephoneNumber"
          errorText={getError(form.isPhoneNumberValid, texts.phone)}
        />
      </Section>
    </>
  );
}
