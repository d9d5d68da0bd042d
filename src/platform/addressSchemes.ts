const pages = ['http', 'https'];
const external = [...pages, 'mailto', 'tel', 'sms'];
const published = [...external, 'orv'];
/** What runs inside this app or reads its files. */
const forbiddenForApps = ['javascript', 'data', 'blob', 'file', 'content', 'intent', 'orv'];

/** Nothing for a text without a scheme: a browser would open it inside the app. */
const getScheme = (url: string) => /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase();

const hasScheme = (url: string, schemes: string[]) => schemes.includes(getScheme(url) ?? '');

export const isPageAddress = (url: string) => hasScheme(url, pages);

export const isExternalAddress = (url: string) => hasScheme(url, external);

export const isPublishedAddress = (url: string) => hasScheme(url, published);

export const isAppAddress = (url: string) =>
  getScheme(url) !== undefined && !hasScheme(url, forbiddenForApps);
