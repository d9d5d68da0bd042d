/*
 * Lets the traveller pick one of the configured user profiles as the default. The profiles come
 * from the Firestore configuration and the choice from the preferences, and the two are joined by
 * userTypeString, not by id. A pick is written to the preferences at once, without a button for
 * saving.
 */
import { View } from 'react-native';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { useTranslation } from '@/core/translations/commons';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { RadioGroupSection } from '@/ui/components/RadioGroupSection';
import { StyleSheet } from '@/ui/theme';
import { ProfilePage } from './ProfilePage';
import { UserProfileSettingsTexts } from './UserProfileSettingsTexts';

/** Who the traveller mostly buys tickets for. */
export function Profile_DefaultUserProfileScreen() {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const { userProfiles } = useFirestoreConfigurationContext();
  const { preferences, setPreference } = usePreferencesContext();
  // Undefined when no profile has the stored type. The first profile is then shown as selected,
  // but this screen stores nothing until the traveller picks one.
  const chosen = userProfiles.find(
    ({ userTypeString }) => userTypeString === preferences.defaultUserTypeString,
  );
  return (
    <ProfilePage title={t(UserProfileSettingsTexts.header.title)}>
      <View style={styles.content}>
        <ContentHeading text={t(UserProfileSettingsTexts.description)} />
        <RadioGroupSection
          items={userProfiles.filter((userProfile) => !userProfile.hideFromDefaultTravellerSelection)}
          keyExtractor={({ id }) => id}
          itemToText={(userProfile) => getReferenceDataName(userProfile, language)}
          selected={chosen ?? userProfiles[0]}
          onSelect={({ userTypeString }) => setPreference({ defaultUserTypeString: userTypeString })}
        />
      </View>
    </ProfilePage>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { margin: spacing.medium, gap: spacing.small },
}));
