import { View } from 'react-native';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useTranslation } from '@/core/translations/commons';
import { OnboardingFullScreenView } from '@/features/onboarding/OnboardingFullScreenView';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { CrashSmall } from '@/ui/theme/illustrations/journeys';
import { MobileTokenOnboardingTexts as texts } from './MobileTokenOnboardingTexts';

/** Stands in when nothing can be said of where the tickets are inspected. */
export function NoTravelTokenInfo({ onPressFooterButton }: { onPressFooterButton: () => void }) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const focusRef = useFocusOnLoad();
  const { disable_travelcard } = useRemoteConfigContext();
  const accent = theme.color.background.accent[0];
  const { description } = disable_travelcard ? texts.withoutTravelcard.error : texts.error;
  return (
    <OnboardingFullScreenView footerButton={{ text: t(texts.ok), onPress: onPressFooterButton }}>
      <View ref={focusRef} {...accessibilityProps({ isGrouped: true, role: 'header' })}>
        <ThemeText typography="body__primary--big" color={accent} style={styles.text}>
          {t(texts.error.heading)}
        </ThemeText>
      </View>
      <ThemeText color={accent} style={styles.text}>
        {t(description)}
      </ThemeText>
      <View style={styles.picture}>
        <CrashSmall theme={theme} />
      </View>
    </OnboardingFullScreenView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  text: { textAlign: 'center', marginBottom: spacing.medium },
  picture: { minHeight: 180, alignItems: 'center', justifyContent: 'center' },
}));
