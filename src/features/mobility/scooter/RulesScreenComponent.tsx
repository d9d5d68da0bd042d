import { View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import type { ScooterConsentLine } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { OnboardingScreenComponent } from '@/features/onboarding/OnboardingScreenComponent';
import { openPublishedUrl } from '@/platform/openUrl';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { RuleAlcohol, RuleHelmet, RuleTwoPeople, Youth } from '@/ui/theme/icons/mobility';
import { ChevronRight, ExternalLink } from '@/ui/theme/icons/navigation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

const texts = MobilityTexts.shmoRequirements.terms;

const icons: Record<string, Drawing> = {
  'rule-two-people': RuleTwoPeople,
  'rule-alcohol': RuleAlcohol,
  'rule-helmet': RuleHelmet,
  youth: Youth,
};

/** The rules of riding, to be accepted. */
export function RulesScreenComponent({ onGiveConsent }: { onGiveConsent: (isGiven: boolean) => void }) {
  const styles = useStyles();
  const { t, language } = useTranslation();
  const { logEvent } = useAnalyticsContext();
  const { scooterConsentLines, configurableLinks } = useFirestoreConfigurationContext();
  const openTerms = () => {
    const url = getTextForLanguage(configurableLinks?.mobilityTermsUrl, language);
    if (!url) return;
    void openPublishedUrl(url);
    logEvent('Mobility', 'Open terms');
  };
  return (
    <OnboardingScreenComponent
      headerProps={{ rightButton: { type: 'close', withIcon: true } }}
      illustration={null}
      title={t(texts.title)}
      contentNode={
        <View style={styles.rules}>
          {scooterConsentLines.map((line) => (
            <Rule key={line.id} line={line} />
          ))}
        </View>
      }
      buttonText={t(texts.buttonOne)}
      buttonOnPress={() => onGiveConsent(true)}
      secondaryFooterButton={{
        text: t(texts.buttonTwo),
        rightIcon: { svg: ExternalLink },
        onPress: openTerms,
      }}
      testID="shmoTerms"
    />
  );
}

function Rule({ line: { illustration = '', description } }: { line: ScooterConsentLine }) {
  const styles = useStyles();
  const { language } = useTranslation();
  return (
    <View style={styles.rule}>
      <ThemeIcon svg={icons[illustration] ?? ChevronRight} size="large" />
      <ThemeText style={styles.text}>{getTextForLanguage(description, language)}</ThemeText>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, color, spacing }) => ({
  rules: { gap: spacing.small, marginVertical: spacing.medium },
  rule: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.medium,
    padding: spacing.medium,
    borderRadius: border.radius.regular,
    backgroundColor: color.background.neutral[0].background,
  },
  text: { flex: 1 },
}));
