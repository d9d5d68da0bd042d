import { isAppAddress, isExternalAddress, isPublishedAddress } from './addressSchemes';
import { emitLink } from './linkBus';
import { openWindow } from './openWindow';

export const openExternalUrl = (url: string) => open(url, isExternalAddress);

export const openPublishedUrl = (url: string) => open(url, isPublishedAddress);

export const openAppUrl = (url: string) => open(url, isAppAddress);

/** A browser doesn't tell which apps there are. */
export const canOpenUrl = async (url: string) => isExternalAddress(url);

/** A page has no settings of its own. */
export const openSettings = async () => undefined;

async function open(url: string, isAllowed: (url: string) => boolean) {
  if (!isAllowed(url)) throw new Error('This address may not be opened');
  if (/^orv:/i.test(url)) emitLink(url);
  else if (/^https?:/i.test(url)) await openWindow(url);
  else if (isExternalAddress(url)) window.location.assign(url);
  else await openApp(url);
}

const LONGEST_WAIT_MS = 2000;
/** Of the last press: a newer one tells by itself whether the app has opened. */
let endLastWait = () => {};

/** A browser doesn't tell whether there is such an app. Where there is, it takes the focus from the page. */
const openApp = (url: string) =>
  new Promise<void>((resolve, reject) => {
    endLastWait();
    const timer = setTimeout(reject, LONGEST_WAIT_MS, new Error('No app has opened'));
    endLastWait = () => {
      clearTimeout(timer);
      resolve();
    };
    window.addEventListener('blur', endLastWait, { once: true });
    window.location.assign(url);
  });
