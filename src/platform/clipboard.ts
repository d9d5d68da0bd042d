import { setStringAsync } from 'expo-clipboard';

/** Tells whether the text now is on the clipboard. */
export const copyToClipboard = (text: string) => setStringAsync(text).catch(() => false);
