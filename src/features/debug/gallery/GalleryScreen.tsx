import { useEffect, useRef, useState } from 'react';
import { StatusBar, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { type Language, appLanguages, tolkr } from '@/core/translations/commons';
import { hideSplash } from '@/platform/splash';
import { giveFocus } from '@/ui/accessibility/giveFocus';
import { BottomSheetContextProvider } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { RadioSegments } from '@/ui/components/RadioSegments';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, type ThemeName, themes, useThemeContext } from '@/ui/theme';
import { ArrowLeft } from '@/ui/theme/icons/navigation';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { Stories } from './Stories';

const themeNames: ThemeName[] = ['light', 'dark'];

/** All components of the app in one long page. The bar above it stays light. */
export function GalleryScreen({ onLeave }: { onLeave: () => void }) {
  const styles = useStyles();
  const lightState = useThemeContext();
  const [themeName, setThemeName] = useState<ThemeName>('light');
  const [language, setLanguage] = useState<Language>('en');
  const returnRef = useRef<View>(null);
  useEffect(() => {
    hideSplash();
    // Otherwise one of the screens among the stories has it.
    giveFocus(returnRef);
  }, []);

  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar translucent />
      <ThemeContext value={{ ...lightState, themeName, theme: themes[themeName] }}>
        <tolkr.LanguageProvider value={language}>
          <BottomSheetContextProvider>
            <ThemeContext value={lightState}>
              <PressableOpacity
                accessibilityRole="button"
                onPress={onLeave}
                ref={returnRef}
                style={styles.returnBar}
              >
                <ThemeIcon svg={ArrowLeft} />
                <ThemeText>Back to app</ThemeText>
              </PressableOpacity>
              <View style={styles.settings}>
                <Setting options={themeNames} chosen={themeName} onChoose={setThemeName} />
                <Setting options={appLanguages} chosen={language} onChoose={setLanguage} />
              </View>
            </ThemeContext>
            <Stories />
          </BottomSheetContextProvider>
        </tolkr.LanguageProvider>
      </ThemeContext>
    </SafeAreaView>
  );
}

interface SettingProps<Option> {
  options: Option[];
  chosen: Option;
  onChoose: (option: Option) => void;
}

function Setting<Option extends string>({ options, chosen, onChoose }: SettingProps<Option>) {
  const { theme } = useThemeContext();
  return (
    <RadioSegments
      color={theme.color.interactive[2]}
      activeIndex={options.indexOf(chosen)}
      options={options.map((option) => ({ text: option, onPress: () => onChoose(option) }))}
      style={{ flexGrow: 1 }}
    />
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: color.background.neutral[2].background },
  returnBar: { flexDirection: 'row', alignItems: 'center', gap: spacing.small, padding: spacing.medium },
  settings: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.medium,
    paddingHorizontal: spacing.medium,
    paddingBottom: spacing.medium,
  },
}));
