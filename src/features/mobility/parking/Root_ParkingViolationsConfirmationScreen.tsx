import type { StackScreenProps } from '@react-navigation/stack';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { ConfirmationScreenComponent } from '../support/ConfirmationScreenComponent';
import { ParkingViolationTexts } from './ParkingViolationTexts';

type Props = StackScreenProps<RootRouteParams, 'Root_ParkingViolationsConfirmationScreen'>;

const texts = ParkingViolationTexts.confirmation;

export function Root_ParkingViolationsConfirmationScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { logEvent } = useAnalyticsContext();
  return (
    <ConfirmationScreenComponent
      title={t(texts.title)}
      description={t(texts.description(route.params.providerName))}
      onClose={() => {
        logEvent('Mobility', 'Parking violation report sent');
        navigation.popToTop();
      }}
    />
  );
}
