import { tGlobal as t } from '@/core/translations/tGlobal';
import { showAlert } from '@/platform/alert';
import { isBrowser } from '@/platform/isBrowser';
import { askForLocationPermission, readLocationPermission } from '@/platform/locationPermission';
import { openSettings } from '@/platform/openUrl';
import { GeoLocationTexts } from './GeoLocationTexts';

/** Reads the permission without asking for it. */
export const checkGeolocationPermission = readLocationPermission;

/** Asks the traveller, or tells where it can be changed when asking is no use any more. */
export async function requestGeolocationPermission() {
  const statusBefore = await checkGeolocationPermission();
  // Android says "blocked" also after "Only this time", and still asks then. Where asking is no use, it does nothing.
  const status = await askForLocationPermission();
  if (statusBefore === 'blocked' && status === 'blocked') showSettingsAlert();
  return status;
}

function showSettingsAlert() {
  const { title, titleInBrowser, message, goToSettings, cancel } = GeoLocationTexts.locationPermission;
  // No page can open the browser's settings.
  if (isBrowser) return showAlert(t(titleInBrowser), t(message));
  showAlert(t(title), t(message), [
    { text: t(goToSettings), onPress: () => void openSettings() },
    { text: t(cancel), style: 'cancel' },
  ]);
}

export function showBlockedLocationAlert() {
  const { title, message } = GeoLocationTexts.blockedLocation;
  showAlert(t(title), t(message));
}
