import * as WebBrowser from 'expo-web-browser';
import { Platform, StatusBar } from 'react-native';
import { isPageAddress } from './addressSchemes';
import { errorReporter } from './errorReporter';
import { nextReturnToApp } from './returnToApp';

export interface InAppBrowserOptions {
  /** The word on the button that closes it. */
  dismissButton: 'done' | 'cancel';
  /** For logging in and paying: the visit ends when the page leads to an address that begins like this. */
  returnUrl?: string;
}

/** Resolves once it is closed: to the address that the page returned to, if it did. Never fails; failures are reported. */
export async function openInAppBrowser(url: string, { dismissButton, returnUrl }: InAppBrowserOptions) {
  const statusBar = StatusBar.pushStackEntry({
    barStyle: returnUrl ? 'light-content' : 'dark-content',
    animated: true,
  });
  const options = { dismissButtonStyle: dismissButton, showInRecents: true };
  try {
    if (!isPageAddress(url)) throw new Error('This address may not be opened');
    if (returnUrl) {
      const visit = { ...options, preferEphemeralSession: true };
      const result = await WebBrowser.openAuthSessionAsync(url, returnUrl, visit);
      return result.type === 'success' ? result.url : undefined;
    }
    const { type } = await WebBrowser.openBrowserAsync(url, options);
    // Android doesn't wait for the browser to close.
    if (type === WebBrowser.WebBrowserResultType.OPENED) await nextReturnToApp();
    return undefined;
  } catch (error) {
    return void errorReporter.notify(error as Error);
  } finally {
    StatusBar.popStackEntry(statusBar);
  }
}

/** Does nothing when none is open, nor on Android, where the traveller leaves it by coming back. */
export function closeInAppBrowser() {
  if (Platform.OS === 'android') return;
  WebBrowser.dismissBrowser().catch(() => undefined);
  WebBrowser.dismissAuthSession();
}
