/** Writes the emojis for favourite places from the emoji library's data. Run it after each update of that. */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const source = fileURLToPath(import.meta.resolve('emoji-datasource/emoji.json'));
const target = join(import.meta.dirname, '../src/features/favorites/emojiCategories.ts');

const CATEGORIES = [
  'Smileys & Emotion',
  'People & Body',
  'Animals & Nature',
  'Food & Drink',
  'Activities',
  'Travel & Places',
  'Objects',
  'Symbols',
];
/** Some phones can't draw them. */
const LEFT_OUT = ['white_frowning_face', 'keycap_star', 'eject'];

const toCharacter = ({ unified }) =>
  String.fromCodePoint(...unified.split('-').map((part) => Number.parseInt(part, 16)));

const emojis = JSON.parse(readFileSync(source, 'utf8'))
  .filter(({ short_name: name }) => !LEFT_OUT.includes(name))
  .sort((a, b) => a.sort_order - b.sort_order);

const lines = CATEGORIES.map((category) => {
  const entries = emojis
    .filter((emoji) => emoji.category === category)
    .map((emoji) => toCharacter(emoji) + Number(emoji.added_in));
  return `  {\n    category: '${category}',\n    emojis:\n      '${entries.join(' ')}',\n  },\n`;
});
writeFileSync(
  target,
  `// Written by scripts/generateEmojis.mjs.\n/** Each emoji is followed by the version of the standard that it came with. */\nexport const emojiCategories = [\n${lines.join('')}];\n`,
);
