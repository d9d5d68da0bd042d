import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { useBeaconsContext } from '@/features/travel-habits/BeaconsContext';
import { checkPermissionStatuses } from '@/features/travel-habits/permissions';
import { ShareTravelHabitsTexts } from '@/features/travel-habits/ShareTravelHabitsTexts';
import { openPublishedUrl } from '@/platform/openUrl';
import { useThemeContext } from '@/ui/theme';
import { Beacons } from '@/ui/theme/illustrations/journeys';
import { OnboardingScreenComponent } from './OnboardingScreenComponent';
import { useContinueAfter } from './useContinueAfter';

export function Root_ShareTravelHabitsScreen() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const { configurableLinks } = useFirestoreConfigurationContext();
  const dataSharingUrl = useTextForLanguage(configurableLinks?.dataSharingInfo);
  const { onboardForBeacons } = useBeaconsContext();
  const { logEvent } = useAnalyticsContext();

  const askAndContinue = useContinueAfter('shareTravelHabits', async () => {
    await onboardForBeacons(false).catch(notifyBugsnag);
    const { bluetooth, locationAlways, motion } = await checkPermissionStatuses();
    logEvent('Onboarding', 'beaconsPermissionAnswers', { bluetooth, locationAlways, motion });
  });

  const { title, description, readMoreAboutDataSharing, readMoreAboutDataSharingA11yHint } =
    ShareTravelHabitsTexts;
  return (
    <OnboardingScreenComponent
      illustration={<Beacons height={132} theme={theme} />}
      title={t(title)}
      description={`${t(description.improvement)}\n\n${t(description.safety)}`}
      descriptionLink={{
        text: t(readMoreAboutDataSharing),
        a11yHint: t(readMoreAboutDataSharingA11yHint),
        onPress: () => {
          if (dataSharingUrl) openPublishedUrl(dataSharingUrl).catch(notifyBugsnag);
        },
      }}
      footerDescription={t(ShareTravelHabitsTexts.bluetoothInfo)}
      buttonText={t(ShareTravelHabitsTexts.choosePermissions)}
      buttonOnPress={askAndContinue}
      testID="shareTravelHabits"
    />
  );
}
