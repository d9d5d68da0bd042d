import { useTranslation } from '@/core/translations/commons';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { OnboardingScreenComponent } from '@/features/onboarding/OnboardingScreenComponent';
import { useThemeContext } from '@/ui/theme';
import { MyLocation } from '@/ui/theme/illustrations/journeys';

const texts = MobilityTexts.shmoRequirements.location;

export function LocationScreenComponent() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const { requestLocationPermission } = useGeolocationContext();
  return (
    <OnboardingScreenComponent
      headerProps={{ rightButton: { type: 'close', withIcon: true } }}
      illustration={<MyLocation height={220} theme={theme} />}
      title={t(texts.title)}
      description={t(texts.description)}
      buttonText={t(texts.button)}
      buttonOnPress={requestLocationPermission}
      testID="shmoLocation"
    />
  );
}
