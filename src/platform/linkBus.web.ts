import { sandboxUrl } from './sandboxUrl';

type OnLink = (url: string) => void;

const listeners = new Set<OnLink>();

export function followLinks(onLink: OnLink) {
  listeners.add(onLink);
  return () => void listeners.delete(onLink);
}

export const emitLink = (url: string) => listeners.forEach((onLink) => onLink(url));

const isAppLink = (text: unknown): text is string => typeof text === 'string' && text.startsWith('orv://');

// A page can't follow "orv://…", so the sandbox's login and payment pages post the link to the app.
window.addEventListener('message', ({ origin, data }) => {
  const isTrusted = origin === window.location.origin || origin === new URL(sandboxUrl).origin;
  if (isTrusted && isAppLink(data)) emitLink(data);
});

let isTaken = false;

/** `?link=` in the address stands for the link that starts the app on a phone. */
export function takeLaunchingLink() {
  const link = isTaken ? null : new URLSearchParams(window.location.search).get('link');
  isTaken = true;
  return isAppLink(link) ? link : null;
}
