import { useNavigation } from '@react-navigation/native';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { LocationScreenComponent } from './LocationScreenComponent';
import { PaymentScreenComponent } from './PaymentScreenComponent';
import { RulesScreenComponent } from './RulesScreenComponent';
import { useShmoRequirements } from './useShmoRequirements';

/** Leads through what is missing for a scooter trip, and closes when nothing is. */
export function Root_ShmoOnboardingScreen() {
  const navigation = useNavigation();
  const { requirements, hasBlockers, setGivenConsent } = useShmoRequirements();
  useDoOnceWhen(navigation.goBack, !hasBlockers, true);

  switch (requirements.find(({ isBlocking }) => isBlocking)?.requirementCode) {
    case 'TERMS_AND_CONDITIONS':
      return <RulesScreenComponent onGiveConsent={setGivenConsent} />;
    case 'LOCATION':
      return <LocationScreenComponent />;
    case 'PAYMENT_CARD':
      return <PaymentScreenComponent />;
    default:
      return null;
  }
}
