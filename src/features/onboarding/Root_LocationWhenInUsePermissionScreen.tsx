import { useTranslation } from '@/core/translations/commons';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { useThemeContext } from '@/ui/theme';
import { MyLocation } from '@/ui/theme/illustrations/journeys';
import { LocationWhenInUsePermissionTexts } from './LocationWhenInUsePermissionTexts';
import { OnboardingScreenComponent } from './OnboardingScreenComponent';
import { useContinueAfter } from './useContinueAfter';

export function Root_LocationWhenInUsePermissionScreen() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const { requestLocationPermission } = useGeolocationContext();
  const askAndContinue = useContinueAfter('locationWhenInUsePermission', requestLocationPermission);
  return (
    <OnboardingScreenComponent
      illustration={<MyLocation height={220} theme={theme} />}
      title={t(LocationWhenInUsePermissionTexts.title)}
      description={t(LocationWhenInUsePermissionTexts.description)}
      buttonText={t(LocationWhenInUsePermissionTexts.button)}
      buttonOnPress={askAndContinue}
      testID="locationWhenInUsePermission"
    />
  );
}
