import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { ScreenHeading } from '@/ui/components/ScreenHeading';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { HeaderSectionItem } from '@/ui/components/sections/HeaderSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { TravelAidSettingsTexts } from './TravelAidSettingsTexts';

const { header, information } = TravelAidSettingsTexts;

/** How to send a stop signal, and what it does not do. */
export function Profile_TravelAidInformationScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const title = t(header.howTo.title);
  return (
    <FullScreenView
      headerProps={{ title, leftButton: { type: 'back' } }}
      parallaxContent={(focusRef) => <ScreenHeading ref={focusRef} text={title} />}
    >
      <View style={styles.sections}>
        {[information.howTo, information.keepInMind].map((chapter) => (
          <Section key={chapter.title.en}>
            <HeaderSectionItem text={t(chapter.title)} />
            <GenericSectionItem>
              <View style={styles.text}>
                <ThemeText isMarkdown>{t(chapter.content)}</ThemeText>
              </View>
            </GenericSectionItem>
          </Section>
        ))}
      </View>
    </FullScreenView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  sections: { gap: spacing.medium, margin: spacing.medium },
  text: { flex: 1 },
}));
