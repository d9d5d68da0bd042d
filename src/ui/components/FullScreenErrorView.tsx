import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useLocalConfig } from '@/core/local-config/useLocalConfig';
import { buildNumber } from '@/platform/deviceInfo';
import { hideSplash } from '@/platform/splash';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Crash } from '@/ui/theme/illustrations/journeys';
import { Button } from './Button';
import { ThemeText } from './ThemeText';

interface FullScreenErrorViewProps {
  onRestartApp: () => void;
  errorCode?: string;
}

/** Stands outside of all state, also of the language: its texts are Norwegian for everybody. */
export function FullScreenErrorView({ onRestartApp, errorCode }: FullScreenErrorViewProps) {
  const { theme } = useThemeContext();
  const styles = useStyles();
  const installId = useLocalConfig()?.installId;
  // The app may have failed before anything else could uncover the screen.
  useEffect(() => hideSplash(), []);

  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.illustration}>{Crash({ theme, width: '100%', height: '100%' })}</View>
        <View style={styles.content}>
          <View>
            <ThemeText accessibilityRole="header" typography="body__primary--bold" style={styles.centred}>
              Appen krasja - håper du lander mykt!
            </ThemeText>
            <ThemeText style={[styles.centred, styles.message]}>
              {
                'Appen er i læringsmodus, og slike krasj er akkurat det vi trenger for å gjøre den enda mer robust.\nBruk gjerne chat-funksjonen vår til å fortelle oss hva som gikk galt.\n\nTusen takk for at du gjør oss bedre!'
              }
            </ThemeText>
            <Button expanded text="Start appen på nytt" onPress={onRestartApp} style={styles.button} />
          </View>
          <View>
            {errorCode ? <ThemeText style={styles.centred}>Feilkode: {errorCode}</ThemeText> : null}
            <ThemeText style={styles.centred}>Build-id: {buildNumber}</ThemeText>
            {installId ? <ThemeText style={styles.centred}>Id: {installId}</ThemeText> : null}
          </View>
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, backgroundColor: color.background.neutral[2].background },
  page: { flexGrow: 1 },
  illustration: { aspectRatio: 1, marginHorizontal: 80 },
  content: { flexGrow: 1, justifyContent: 'space-between', padding: spacing.medium },
  centred: { textAlign: 'center' },
  message: { marginTop: spacing.medium },
  button: { marginVertical: spacing.xLarge },
}));
