import { expect, test } from 'vitest';
import { getEmojiCategories } from './getEmojiCategories';

const [GRINNING, HOLDING_BACK_TEARS, MENDING_HEART, FACE_IN_CLOUDS, YAWNING] = ['😃', '🥹', '❤️‍🩹', '😶‍🌫️', '🥱'];

test.each([
  ['no Android', 0, [GRINNING, HOLDING_BACK_TEARS, MENDING_HEART, FACE_IN_CLOUDS, YAWNING]],
  ['Android 7', 25, [GRINNING]],
  ['Android 10', 29, [GRINNING, YAWNING]],
  ['Android 14', 34, [GRINNING, YAWNING]],
])('a phone with %s gets the emojis that it can draw', (_name, apiLevel, expected) => {
  const [smileys] = getEmojiCategories(apiLevel);
  const asked = [GRINNING, HOLDING_BACK_TEARS, MENDING_HEART, FACE_IN_CLOUDS, YAWNING];
  expect(asked.filter((emoji) => smileys!.emojis.includes(emoji))).toEqual(expected);
});

test('an emoji that begins with a digit is whole', () => {
  expect(getEmojiCategories(0).at(-1)!.emojis).toContain('1️⃣');
});
