/*
 * Lets the traveller change name and e-mail address. Details from the profile query are copied
 * into local form state, the inputs read and write that state, and saving checks the address and
 * sends the whole form through the update mutation. The query decides whether the form or an error
 * box with a retry button is shown, while the mutation locks the fields and supplies the message
 * about the outcome. The phone number comes from the login and is shown only as a fact.
 */
import { useState } from 'react';
import { type TextInputProps, View } from 'react-native';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { isValidEmail } from '@/core/utils/isValidEmail';
import { formatPhoneNumber } from '@/core/utils/phoneNumbers';
import type { ProfileDetails } from '@/domain/profile/profileApi';
import { useProfileQuery } from '@/domain/profile/useProfileQuery';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { Spinner } from '@/ui/components/Spinner';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { EditProfileTexts } from './EditProfileTexts';
import { ProfileFactSectionItem } from './ProfileFactSectionItem';
import { isEmailTaken, useProfileUpdateMutation } from './useProfileUpdateMutation';

const { personalDetails: texts, profileUpdate, button } = EditProfileTexts;

/**
 * With `Required`, each field is a string and never undefined, so the inputs always have a value
 * to show and "nothing entered" has one form, ''.
 */
type Form = Required<ProfileDetails>;

export function PersonalDetailsForm() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { phoneNumber } = useAuthContext();
  const { disable_email_field_in_profile_page: isEmailFixed } = useRemoteConfigContext();
  const profile = useProfileQuery();
  const update = useProfileUpdateMutation();
  const [form, setForm] = useState<Form>({ firstName: '', surname: '', email: '' });
  // The details that the form was last filled from. They are kept only to notice when the query
  // delivers others, and are never shown.
  const [loadedDetails, setLoadedDetails] = useState<ProfileDetails>();
  const [isEmailMalformed, setIsEmailMalformed] = useState(false);

  // The comparison is by reference: a different object from the query fills the whole form anew,
  // while the same object leaves typed text alone. Both setters run during rendering, so React
  // renders again before the empty fields appear. Remembering the object is what makes the
  // condition false on that next pass; without it the rendering would repeat endlessly.
  if (profile.data && profile.data !== loadedDetails) {
    setLoadedDetails(profile.data);
    // `toForm` also fills the gaps: { firstName: '_', surname: 'Ek' } without an address becomes
    // '', 'Ek' and ''.
    setForm(toForm(profile.data));
  }
  // Details that are here stay, though they may not be the latest: somebody may be changing them.
  const hasFailed = !profile.data && profile.isFetched;
  // Locks the fields and the button while the profile is pending and while a save is running.
  // `isFetching` is left out on purpose of the lock: a refresh in the background shows the spinner
  // but doesn't interrupt typing.
  const isReadOnly = profile.isPending || update.isPending;

  const save = () => {
    // An empty address may be saved, but a malformed one stops here and nothing is sent. The check
    // is skipped when the field is switched off, since the traveller would have no input in which
    // to mend the address. In that case the loaded address is still sent along unchanged with the
    // names.
    if (!isEmailFixed && form.email && !isValidEmail(form.email)) setIsEmailMalformed(true);
    else update.mutate(form);
  };
  // One line under the input serves two sources: the answer to an update that was sent, and the
  // check made before sending. Undefined means that there is no error to show.
  const getEmailError = () => {
    if (isEmailTaken(update.error)) return t(texts.email.unavailableError);
    return isEmailMalformed ? t(texts.email.formattingError) : undefined;
  };
  // Gives an input what it needs to work on one key of the form. It is spread first in each input,
  // so that props written after it take precedence, which the e-mail input relies on. The clear
  // button goes away when the field is empty or locked.
  const getFieldProps = (field: keyof Form): Partial<TextInputProps> & { showClear: boolean } => ({
    value: form[field],
    // The phone may fill in several fields at once.
    onChangeText: (text) => setForm((held) => ({ ...held, [field]: text })),
    editable: !isReadOnly,
    showClear: !isReadOnly && form[field] !== '',
  });

  // The error box replaces the form only when there is nothing to edit. If a later refresh fails,
  // the details already loaded stay in place.
  return (
    <>
      <View style={styles.heading}>
        <ThemeText typography="body__secondary" color="secondary" {...accessibilityProps({ role: 'header' })}>
          {t(texts.header)}
        </ThemeText>
        {profile.isPending || profile.isFetching ? <Spinner /> : null}
      </View>
      {hasFailed ? (
        <MessageInfoBox
          type="error"
          message={t(texts.error)}
          onPressConfig={{ text: t(dictionary.retry), action: () => void profile.refetch() }}
        />
      ) : (
        <>
          <Section>
            <TextInputSectionItem
              {...getFieldProps('firstName')}
              label={t(texts.firstName.label)}
              placeholder={t(texts.firstName.placeholder)}
              inlineLabel={false}
              autoCapitalize="words"
            />
            <TextInputSectionItem
              {...getFieldProps('surname')}
              label={t(texts.surname.label)}
              placeholder={t(texts.surname.placeholder)}
              inlineLabel={false}
              autoCapitalize="words"
            />
            {isEmailFixed ? (
              <ProfileFactSectionItem
                name={t(texts.email.label)}
                value={t(texts.email.disabledWithRemoteConfig)}
              />
            ) : (
              <TextInputSectionItem
                {...getFieldProps('email')}
                onChangeText={(email) => {
                  // This handler replaces the one from `getFieldProps`, so it has to store the
                  // text itself; without this line, typing would have no effect on the form.
                  setForm((held) => ({ ...held, email }));
                  // The complaint goes away at the first change and isn't raised again while
                  // typing, because the format is checked only on saving.
                  setIsEmailMalformed(false);
                }}
                label={t(texts.email.label)}
                placeholder={t(texts.email.placeholder)}
                inlineLabel={false}
                keyboardType="email-address"
                autoComplete="email"
                autoCapitalize="none"
                errorText={getEmailError()}
              />
            )}
            {phoneNumber ? (
              <ProfileFactSectionItem
                name={t(texts.phone.header)}
                value={t(texts.phone.loggedIn(formatPhoneNumber(phoneNumber)))}
              />
            ) : null}
          </Section>
          <Button
            expanded
            text={t(button.save)}
            onPress={save}
            loading={update.isPending}
            disabled={isReadOnly}
            style={styles.saveButton}
          />
          {update.isSuccess ? (
            <MessageInfoBox type="valid" message={t(profileUpdate.success)} a11yLiveRegion="polite" />
          ) : null}
          {update.isError ? (
            <MessageInfoBox type="error" message={t(profileUpdate.error)} a11yLiveRegion="polite" />
          ) : null}
        </>
      )}
    </>
  );
}

/** The operator can't store an empty name, and says "_" for it. */
const toForm = ({ firstName, surname, email = '' }: ProfileDetails): Form => ({
  firstName: firstName === '_' ? '' : firstName,
  surname: surname === '_' ? '' : surname,
  email,
});

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  saveButton: { marginVertical: spacing.small },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.small,
    marginHorizontal: spacing.medium,
  },
}));
