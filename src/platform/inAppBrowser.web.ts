import { isPageAddress } from './addressSchemes';
import { errorReporter } from './errorReporter';
import type { InAppBrowserOptions } from './inAppBrowser';
import { followLinks } from './linkBus';
import { openWindow } from './openWindow';

let openPage: Window | undefined;

export async function openInAppBrowser(url: string, { returnUrl }: InAppBrowserOptions) {
  if (!isPageAddress(url)) {
    errorReporter.notify(new Error('This address may not be opened'));
    return undefined;
  }
  const page = await openWindow(url);
  openPage = page;
  if (!page) return undefined;
  return new Promise<string | undefined>((resolve) => {
    const finish = (returnedTo?: string) => {
      clearInterval(closing);
      endLinks();
      page.close();
      resolve(returnedTo);
    };
    const endLinks = followLinks((link) => {
      if (returnUrl && link.startsWith(returnUrl)) finish(link);
    });
    // A window doesn't tell when it is closed.
    const closing = setInterval(() => page.closed && finish(), 300);
  });
}

export function closeInAppBrowser() {
  openPage?.close();
}
