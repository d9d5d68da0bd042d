/*
 * Confirms to the traveller that the operator has been sent a message, using the name handed over
 * in the route. Nothing is fetched, so the texts are there at once. Closing it also leaves the
 * form behind.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { ConfirmationScreenComponent } from './ConfirmationScreenComponent';
import { ContactScooterOperatorTexts } from './ContactScooterOperatorTexts';

type Props = StackScreenProps<RootRouteParams, 'Root_ContactScooterOperatorConfirmationScreen'>;

const texts = ContactScooterOperatorTexts.confirmation;

export function Root_ContactScooterOperatorConfirmationScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useAnalyticsContext();
  const { operatorName } = route.params;
  return (
    <ConfirmationScreenComponent
      title={t(texts.title(operatorName))}
      description={t(texts.description(operatorName))}
      onClose={() => {
        logEvent('Mobility', 'Scooter Operator Contact form sent');
        // Goes to the bottom of the stack and not one step back, which would reopen the form. From
        // Help, form and confirmation, only Help remains.
        navigation.popToTop();
      }}
    />
  );
}
