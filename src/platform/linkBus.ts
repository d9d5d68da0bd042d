import * as Linking from 'expo-linking';

type OnLink = (url: string) => void;

const listeners = new Set<OnLink>();

/** Calls back with each "orv://" link that reaches the running app. Returns a function that stops it. */
export function followLinks(onLink: OnLink) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    Linking.clearInitialURL();
    onLink(url);
  });
  listeners.add(onLink);
  return () => {
    subscription.remove();
    listeners.delete(onLink);
  };
}

/** Hands a link to the app as if the phone had delivered it. */
export const emitLink = (url: string) => listeners.forEach((onLink) => onLink(url));

/** The phone would tell the link again at the next start, also when that one has none. */
function readLink() {
  const link = Linking.getLinkingURL();
  Linking.clearInitialURL();
  return link;
}

/** Read before the first link is followed: the phone always tells the latest that has reached the app. */
let launchingLink = readLink();

/**
 * The link that started the app, once: after a new login it has been followed already. On Android a start may find the
 * script of the last one still running.
 */
export function takeLaunchingLink() {
  const link = readLink() ?? launchingLink;
  launchingLink = null;
  return link;
}
