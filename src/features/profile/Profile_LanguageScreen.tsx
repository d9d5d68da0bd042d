/*
 * Lets the traveller follow the phone's language or choose one for the app. Both choices live in
 * the preferences and are written there at once. The list of languages shows only while the
 * phone's language is not followed, and has Nynorsk in it only when the feature toggle allows it.
 */
import { View } from 'react-native';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { DEFAULT_LANGUAGE, Language, appLanguages, useTranslation } from '@/core/translations/commons';
import { RadioGroupSection } from '@/ui/components/RadioGroupSection';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { StyleSheet } from '@/ui/theme';
import { LanguageSettingsTexts } from './LanguageSettingsTexts';
import { ProfilePage } from './ProfilePage';

const { header, usePhoneSettings, options } = LanguageSettingsTexts;

export function Profile_LanguageScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isNynorskEnabled } = useFeatureTogglesContext();
  const { preferences, setPreference } = usePreferencesContext();
  // The defaults step in only for undefined, so a stored false stays false. For a traveller who
  // has chosen nothing, the switch is on; turning it off stores false together with
  // DEFAULT_LANGUAGE, which is then the one selected in the list.
  const { useSystemLanguage = true, language = DEFAULT_LANGUAGE } = preferences;
  return (
    <ProfilePage title={t(header.title)}>
      <View style={styles.content}>
        <Section>
          <ToggleSectionItem
            text={t(usePhoneSettings)}
            value={useSystemLanguage}
            // Both, so that the app speaks at once what the list then shows.
            onValueChange={(isOn) => setPreference({ useSystemLanguage: isOn, language })}
            testID="toggleLanguage"
          />
        </Section>
        {useSystemLanguage ? null : (
          <RadioGroupSection
            items={appLanguages.filter((option) => isNynorskEnabled || option !== Language.Nynorsk)}
            keyExtractor={(option) => option}
            itemToText={(option) => t(options[option])}
            selected={language}
            onSelect={(option) => setPreference({ language: option })}
          />
        )}
      </View>
    </ProfilePage>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { margin: spacing.medium, gap: spacing.medium },
}));
