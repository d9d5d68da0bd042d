/*
 * Lets a traveller who is logged in by phone change personal details, see facts about the account
 * and move on to deleting it. The authentication type alone decides what is shown: 'phone' gets
 * the form, the facts and the button, any other value gets just the error box. Nothing is deleted
 * here; the button only opens the screen that asks for it.
 */
import { View } from 'react-native';
import { useAuthContext } from '@/core/auth/AuthContext';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { formatPhoneNumber } from '@/core/utils/phoneNumbers';
import { numberToAccessibilityString } from '@/ui/accessibility/spellOut';
import { Button } from '@/ui/components/Button';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Section } from '@/ui/components/sections/Section';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Delete } from '@/ui/theme/icons/actions';
import { EditProfileTexts } from './EditProfileTexts';
import { PersonalDetailsForm } from './PersonalDetailsForm';
import { ProfileFactSectionItem } from './ProfileFactSectionItem';
import { ProfilePage } from './ProfilePage';

export function Profile_EditProfileScreen() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  // The phone number may be missing, and is then not formatted: the && hands the empty value on as
  // it is. Without a customer number its whole row is left out. Where there is one, it is passed
  // twice, as plain digits to read and as a text for screen readers.
  const { authenticationType, userId, phoneNumber, customerNumber } = useAuthContext();
  const { header, noProfile, profileInfo, button } = EditProfileTexts;

  // Using userId as the key makes React throw the form away and mount a new one when the user
  // changes, so that nothing typed is carried over.
  return (
    <ProfilePage title={t(header.title)}>
      <View style={styles.content}>
        {authenticationType === 'phone' ? (
          <>
            {/* Nobody's details are ever saved for the next user. */}
            <PersonalDetailsForm key={userId} />
            <ContentHeading text={t(profileInfo.profile)} />
            <Section>
              <ProfileFactSectionItem
                name={t(profileInfo.loginProvider)}
                value={phoneNumber && t(profileInfo.otp(formatPhoneNumber(phoneNumber)))}
              />
              {customerNumber ? (
                <ProfileFactSectionItem
                  name={t(profileInfo.customerNumber)}
                  value={String(customerNumber)}
                  spokenValue={numberToAccessibilityString(customerNumber)}
                />
              ) : null}
            </Section>
            <Button
              expanded
              interactiveColor={theme.color.interactive.destructive}
              leftIcon={{ svg: Delete }}
              text={t(button.deleteProfile)}
              onPress={() => openRoute('Profile_DeleteProfileScreen')}
              style={styles.deleteButton}
            />
          </>
        ) : (
          <MessageInfoBox type="error" message={t(noProfile)} />
        )}
      </View>
    </ProfilePage>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { margin: spacing.medium, gap: spacing.small },
  deleteButton: { marginTop: spacing.large },
}));
