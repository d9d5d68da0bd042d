import release from './release.json';

/** The release that travellers see. */
export const appVersion = release.version;
