import { readdirSync } from 'node:fs';
import { defineConfig } from 'oxlint';

/** From the lowest up: each takes values only from those before it. */
const floors = ['platform', 'core', 'ui', 'domain', 'features', 'stacks', 'app'];

/** The folders of these two floors stand in the same order, so that each can be understood with those before it. */
const folders = {
  domain: ['profile', 'transit', 'mobile-token', 'ticketing', 'payment', 'mobility'],
  features: [
    'location',
    'favorites',
    'notifications',
    'travel-habits',
    'onboarding',
    'messages',
    'mobile-token',
    'departures',
    'mobility',
    'fare-contracts',
    'login',
    'map',
    'place-search',
    'purchase',
    'travel-aid',
    'trip-search',
    'trip-details',
    'dashboard',
    'debug',
    'profile',
    'start-up',
  ],
};

for (const [floor, order] of Object.entries(folders)) {
  const entries = readdirSync(new URL(`src/${floor}`, import.meta.url), { withFileTypes: true });
  const newcomer = entries.find((entry) => entry.isDirectory() && !order.includes(entry.name));
  if (newcomer) throw new Error(`Give src/${floor}/${newcomer.name} a place in oxlint.config.mjs.`);
}

const sdks = {
  regex:
    '^(expo|firebase|@react-native-firebase|@rnmapbox|maplibre-gl|@bugsnag|posthog-react-native|bwip-js|jsqr|@intercom|@react-native-async-storage)\\b',
  message: 'Outside SDKs stand behind a module in src/platform.',
};

const upwards = (names, path, message) =>
  names.length
    ? [{ regex: `^(@/${path}|(\\.\\./)+(${path})?)(${names.join('|')})/`, allowTypeImports: true, message }]
    : [];

const restrict = (files, patterns) => ({
  files,
  rules: { 'no-restricted-imports': ['error', { patterns }] },
});

const overrides = floors.flatMap((floor, level) => {
  const patterns = [
    ...(floor === 'platform' ? [] : [sdks]),
    ...upwards(floors.slice(level + 1), '', 'Each floor of src takes values only from those below it.'),
  ];
  const inOrder = (folders[floor] ?? []).map((folder, place, all) =>
    restrict(
      [`src/${floor}/${folder}/**`],
      [
        ...patterns,
        ...upwards(
          all.slice(place + 1),
          `${floor}/`,
          'This folder stands later in oxlint.config.mjs: share what both need below them.',
        ),
      ],
    ),
  );
  return [restrict([`src/${floor}/**`], patterns), ...inOrder];
});

export default defineConfig({
  plugins: ['typescript', 'react', 'import', 'unicorn', 'oxc'],
  categories: { correctness: 'error' },
  rules: {
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'import/no-cycle': 'error',
    'no-unused-vars': ['error', { ignoreRestSiblings: true, argsIgnorePattern: '^_' }],
  },
  overrides,
});
