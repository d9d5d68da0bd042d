import { useEffect, useEffectEvent } from 'react';
import { Dimensions, Platform } from 'react-native';
import { useAuthContext } from '@/core/auth/AuthContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { readInstallId } from '@/core/local-config/useLocalConfig';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useIntercomMetadata } from '@/core/utils/useIntercomMetadata';
import { checkGeolocationPermission } from '@/features/location/geolocationPermission';
import { buildNumber, deviceModel, osName } from '@/platform/deviceInfo';
import { isLocationServiceOn } from '@/platform/position';
import { supportChat } from '@/platform/supportChat';

/** Makes a place for this phone in the support chat, and tells the people there what it is. */
export function useRegisterIntercomUser() {
  const { enable_intercom: isEnabled } = useRemoteConfigContext();
  const { userId, authenticationType } = useAuthContext();
  const { updateMetadata } = useIntercomMetadata();

  useEffect(() => {
    async function register() {
      await supportChat.registerUser().catch(() => undefined);
      await supportChat.setBottomInset(Platform.OS === 'ios' ? 40 : 80);
      updateMetadata(await describePhone());
    }
    if (isEnabled) register().catch(notifyBugsnag);
  }, [isEnabled, updateMetadata]);

  const customerId = authenticationType === 'phone' ? userId : undefined;
  const describeAgain = useEffectEvent(() => {
    describePhone().then(updateMetadata).catch(notifyBugsnag);
  });
  useEffect(() => {
    if (!customerId) return;
    // After a log-out there is a new chat, which knows nothing of the phone.
    return () => describeAgain();
  }, [customerId]);
}

async function describePhone() {
  const { width, height, fontScale } = Dimensions.get('window');
  return {
    'Orv-Install-Id': (await readInstallId()).value || 'unknown',
    'Orv-Build-Number': buildNumber,
    'Orv-Device-Type': deviceModel,
    'Orv-Device-Location-Enabled': await isLocationServiceOn(),
    'Orv-App-Location-Status': await checkGeolocationPermission(),
    'Orv-Platform-OS': osName,
    'Orv-OS-Font-Scale': fontScale,
    'Orv-Screen-Size': `${width}x${height}`,
  };
}
