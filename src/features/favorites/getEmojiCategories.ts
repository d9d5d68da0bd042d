import { emojiCategories } from './emojiCategories';

/** The emojis that the phone can draw. Only Android falls behind: elsewhere its level is 0. */
export function getEmojiCategories(androidApiLevel: number) {
  const newestVersion = getNewestVersion(androidApiLevel);
  return emojiCategories.map(({ category, emojis }) => ({
    category,
    emojis: emojis.split(' ').flatMap((entry) => {
      const [, emoji = '', version] = /^(.+?)([\d.]+)$/.exec(entry) ?? [];
      return Number(version) <= newestVersion ? [emoji] : [];
    }),
  }));
}

function getNewestVersion(androidApiLevel: number) {
  if (androidApiLevel === 0) return Infinity;
  if (androidApiLevel >= 30) return 13;
  if (androidApiLevel >= 29) return 12;
  if (androidApiLevel >= 28) return 11;
  return androidApiLevel >= 26 ? 5 : 0.6;
}
