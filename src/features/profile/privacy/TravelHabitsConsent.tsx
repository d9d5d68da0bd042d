import { useEffect, useState } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { useBeaconsContext } from '@/features/travel-habits/BeaconsContext';
import { allowedPermissionsForBeacons } from '@/features/travel-habits/permissions';
import { openSettings } from '@/platform/openUrl';
import { MessageSectionItem } from '@/ui/components/MessageSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { ProfileTexts } from '../ProfileTexts';
import { PrivacySettingsTexts } from './PrivacySettingsTexts';

const { title, subText } = PrivacySettingsTexts.sections.consents.items.CollectTravelHabits;
const { permissionRequired } = ProfileTexts.sections.privacy.linkSectionItems;

/** Also says so when the phone lets nothing be learnt. */
export function TravelHabitsConsent() {
  const { t } = useTranslation();
  const { isConsentGranted, onboardForBeacons, revokeBeacons } = useBeaconsContext();
  const [isPermitted, setIsPermitted] = useState(false);

  useEffect(() => {
    hasBeaconsPermission().then(setIsPermitted, notifyBugsnag);
  }, []);

  const change = async (isOn: boolean) => {
    const changing: Promise<unknown> = isOn ? onboardForBeacons(true) : revokeBeacons();
    await changing.catch(notifyBugsnag);
    hasBeaconsPermission().then(setIsPermitted, notifyBugsnag);
  };

  return (
    <Section>
      <ToggleSectionItem
        text={t(title)}
        subtext={t(subText)}
        value={isConsentGranted}
        onValueChange={change}
        testID="toggleCollectData"
      />
      {isConsentGranted && !isPermitted ? (
        <MessageSectionItem
          messageType="info"
          title={t(permissionRequired.title)}
          message={t(permissionRequired.message)}
          onPressConfig={{
            text: t(permissionRequired.action),
            action: () => openSettings().catch(notifyBugsnag),
          }}
        />
      ) : null}
    </Section>
  );
}

const hasBeaconsPermission = async () => (await allowedPermissionsForBeacons()).length > 0;
