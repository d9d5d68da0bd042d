import { showAlert } from './alert';
import { sandboxUrl } from './sandboxUrl';

/**
 * Opens a page beside the app. Right after a press a browser allows it; later the traveller presses
 * once more. Resolves to nothing when no window came of it.
 */
export function openWindow(url: string): Promise<Window | undefined> {
  const open = () => {
    const page = window.open('about:blank', '_blank', 'popup,width=420,height=760');
    if (!page) return undefined;
    const address = new URL(url);
    // Only the sandbox's pages have links to hand back. They speak the app's language.
    if (address.origin !== new URL(sandboxUrl).origin) page.opener = null;
    else address.searchParams.set('language', document.documentElement.lang);
    page.location.href = address.href;
    return page;
  };
  const page = open();
  if (page) return Promise.resolve(page);
  return new Promise((resolve) =>
    showAlert(new URL(url).host, undefined, [{ text: 'OK', onPress: () => resolve(open()) }]),
  );
}
