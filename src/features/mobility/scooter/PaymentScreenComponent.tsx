import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { useRegisterCard } from '@/domain/payment/useRegisterCard';
import { OnboardingScreenComponent } from '@/features/onboarding/OnboardingScreenComponent';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { useThemeContext } from '@/ui/theme';
import { MyLocation } from '@/ui/theme/illustrations/journeys';

const texts = MobilityTexts.shmoRequirements.payment;

/** Lets the traveller store a card, and goes as soon as it is stored. */
export function PaymentScreenComponent() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const { registerCard, hasRegistrationFailed } = useRegisterCard();
  return (
    <OnboardingScreenComponent
      headerProps={{ rightButton: { type: 'close', withIcon: true } }}
      illustration={<MyLocation height={220} theme={theme} />}
      title={t(texts.title)}
      description={t(texts.description)}
      contentNode={
        hasRegistrationFailed ? (
          <MessageInfoBox type="error" message={t(dictionary.genericErrorMsg)} a11yLiveRegion="polite" />
        ) : null
      }
      buttonText={t(texts.button)}
      buttonOnPress={registerCard}
      testID="shmoPayment"
    />
  );
}
