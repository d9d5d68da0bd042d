/*
 * Shows the state of the beacons and offers a button for each operation on them, from consent to
 * deletion of the data. State and operations both come from the beacons context. A button is
 * disabled while the consent state does not suit it, and a failed operation is reported to
 * Bugsnag.
 */
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useBeaconsContext } from '@/features/travel-habits/BeaconsContext';
import { showAlert } from '@/platform/alert';
import { openExternalUrl } from '@/platform/openUrl';
import { Button } from '@/ui/components/Button';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';
import { Inspector } from './Inspector';

/** What travel habits the phone collects, where it can. */
export function BeaconsTools() {
  const { color } = useThemeContext().theme;
  const { beaconsInfo, isConsentGranted, isBeaconsSupported, ...beacons } = useBeaconsContext();
  // Has to come after the hooks above, which must run in the same order on each render.
  if (!isBeaconsSupported) return null;

  // The alert shows the answer whether it is true or false. If onboarding rejects, no alert
  // appears and the error goes on to the button's catch.
  const giveConsent = async () => {
    const isGranted = await beacons.onboardForBeacons(true);
    showAlert('Onboarding', `Access granted: ${isGranted}`);
  };
  // Takes the function and not its result, so that the address is requested on the press and not
  // on each render. An empty address opens nothing.
  const openPage = async (getUrl: () => Promise<string>) => {
    const url = await getUrl();
    if (url) await openExternalUrl(url);
  };
  // Each `run` must return a promise, because the press handler calls catch on its result.
  const buttons = [
    { text: 'Onboard and give consent', isOn: !isConsentGranted, run: giveConsent },
    { text: 'Revoke', isOn: isConsentGranted, run: beacons.revokeBeacons },
    { text: 'Delete Collected Data', isOn: true, run: beacons.deleteCollectedData },
    {
      text: 'Open Privacy Dashboard',
      isOn: isConsentGranted,
      run: () => openPage(beacons.getPrivacyDashboardUrl),
    },
    { text: 'Open Privacy Terms', isOn: isConsentGranted, run: () => openPage(beacons.getPrivacyTermsUrl) },
  ];
  return (
    <Inspector title="Beacons">
      <ThemeText>{`Identifier: ${beaconsInfo?.identifier ?? 'N/A'}`}</ThemeText>
      <ThemeText>{`Status: ${beaconsInfo?.isStarted ? 'Running' : 'Not running'}`}</ThemeText>
      <ThemeText>{`Granted consents: ${beaconsInfo?.consents ?? 'N/A'}`}</ThemeText>
      {buttons.map(({ text, isOn, run }) => (
        <Button
          key={text}
          expanded
          text={text}
          interactiveColor={color.interactive[0]}
          disabled={!isOn}
          onPress={() => void run().catch(notifyBugsnag)}
        />
      ))}
    </Inspector>
  );
}
