import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { preference_screenAlternatives } from '@/core/preferences/UserPreferences';
import { useTranslation } from '@/core/translations/commons';
import { RadioGroupSection } from '@/ui/components/RadioGroupSection';
import { StyleSheet } from '@/ui/theme';
import { ProfilePage } from './ProfilePage';
import { SelectStartScreenTexts } from './SelectStartScreenTexts';

export function Profile_SelectStartScreenScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { preferences, setPreference } = usePreferencesContext();
  return (
    <ProfilePage title={t(SelectStartScreenTexts.header.title)}>
      <RadioGroupSection
        style={styles.options}
        items={[...preference_screenAlternatives]}
        keyExtractor={(startScreen) => startScreen}
        itemToText={(startScreen) => t(SelectStartScreenTexts.options[startScreen])}
        selected={preferences.startScreen ?? preference_screenAlternatives[0]}
        onSelect={(startScreen) => setPreference({ startScreen })}
      />
    </ProfilePage>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  options: { margin: spacing.medium },
}));
