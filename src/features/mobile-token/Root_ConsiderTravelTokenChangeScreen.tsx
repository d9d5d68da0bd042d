import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import { OnboardingFullScreenView } from '@/features/onboarding/OnboardingFullScreenView';
import { useOnboardingNavigation } from '@/features/onboarding/useOnboardingNavigation';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { Loading } from '@/ui/components/Loading';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ConsiderTravelTokenChangeTexts as texts } from './ConsiderTravelTokenChangeTexts';
import { NoTravelTokenInfo } from './NoTravelTokenInfo';
import { TravelTokenBox } from './TravelTokenBox';
import { useTravelTokenSectionId } from './useTravelTokenSectionId';

/** Tells those who have logged in that their tickets are inspected from another phone, or from the travel card. */
export function Root_ConsiderTravelTokenChangeScreen() {
  const { t } = useTranslation();
  const { tokens, mobileTokenStatus } = useMobileTokenContext();
  const { continueFromOnboardingSection } = useOnboardingNavigation();
  const sectionId = useTravelTokenSectionId();
  const goOn = () => continueFromOnboardingSection(sectionId);

  if (mobileTokenStatus === 'loading') return <Loading text={t(dictionary.loading)} />;
  const hasFailed = mobileTokenStatus === 'error' || mobileTokenStatus === 'fallback';
  return hasFailed || !tokens.some(({ isInspectable }) => isInspectable) ? (
    <NoTravelTokenInfo onPressFooterButton={goOn} />
  ) : (
    <CurrentTravelToken onNext={goOn} />
  );
}

function CurrentTravelToken({ onNext }: { onNext: () => void }) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const focusRef = useFocusOnLoad();
  const accent = theme.color.background.accent[0];
  return (
    <OnboardingFullScreenView footerButton={{ text: t(texts.nextButton), onPress: onNext }}>
      <View ref={focusRef} {...accessibilityProps({ isGrouped: true, role: 'header' })}>
        <ThemeText typography="body__primary--big--bold" color={accent} style={styles.text}>
          {t(texts.title)}
        </ThemeText>
      </View>
      <ThemeText color={accent} style={[styles.text, styles.description]}>
        {t(texts.description)}
      </ThemeText>
      <TravelTokenBox showIfThisDevice alwaysShowErrors />
    </OnboardingFullScreenView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  text: { textAlign: 'center' },
  description: { marginTop: spacing.medium, marginBottom: spacing.xLarge },
}));
