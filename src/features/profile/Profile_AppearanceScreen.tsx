/*
 * Shows the traveller's choices of colour scheme and, on Android, of font as switches. Nothing is
 * kept here: the values come from the theme context and every change goes straight back to it, so
 * the context decides what the next render shows. The texts are picked from the imported table
 * once, when the module loads, and translated on each render.
 */
import { useTranslation } from '@/core/translations/commons';
import { osName } from '@/platform/deviceInfo';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { AppearanceSettingsTexts } from './AppearanceSettingsTexts';
import { ProfilePage } from './ProfilePage';

const { header, actions } = AppearanceSettingsTexts;

export function Profile_AppearanceScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  // The context holds an override, while the first switch asks for its opposite, so it is negated
  // both when read and when written: switching on calls overrideOSThemePreference(false). The dark
  // mode switch exists only while the override is on.
  const {
    overrideSystemAppearance,
    storedColorScheme,
    useAndroidSystemFont,
    overrideOSThemePreference,
    updateThemePreference,
    updateAndroidFontOverride,
  } = useThemeContext();
  return (
    <ProfilePage title={t(header.title)}>
      <Section style={styles.section}>
        <ToggleSectionItem
          text={t(actions.usePhoneTheme)}
          value={!overrideSystemAppearance}
          onValueChange={(usePhoneTheme) => overrideOSThemePreference(!usePhoneTheme)}
        />
        {overrideSystemAppearance ? (
          <ToggleSectionItem
            text={t(actions.darkMode)}
            value={storedColorScheme === 'dark'}
            onValueChange={(isDark) => updateThemePreference(isDark ? 'dark' : 'light')}
          />
        ) : null}
      </Section>
      {osName === 'android' ? (
        <Section style={styles.section}>
          <ToggleSectionItem
            text={t(actions.useSystemFont)}
            value={useAndroidSystemFont}
            onValueChange={updateAndroidFontOverride}
          />
        </Section>
      ) : null}
    </ProfilePage>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  section: { marginHorizontal: spacing.medium, marginTop: spacing.medium },
}));
