/** The release that travellers see. */
export const appVersion = '1.66';
