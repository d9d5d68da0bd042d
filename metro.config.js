const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/**
 * Large parts of libraries that the browser's first script does without, by whoever asks for them, and what each
 * weighs in it.
 */
const LEFT_OUT = [
  // Messages in fifty languages, other formats, and ways to build schemas from schemas: 61 kB.
  {
    from: /\/zod\/v4\//,
    name: /(locales\/index|(from|to)-json-schema|json-schema-(generator|processors)|compile|deep-partial|in-out)\.js$/,
  },
  // Regular expressions in a kind of query that the app does not make: 46 kB.
  { from: /\/@firebase\/firestore\//, name: /^re2js$/ },
  // A second way to send requests, for where there is no XMLHttpRequest: 3 kB.
  { from: /\/axios\/lib\/adapters\//, name: /^\.\/fetch\.js$/ },
  // All of React Native, for something that newer versions no longer have: 29 kB.
  { from: /\/@react-navigation\/stack\/.*\/InteractionManager\.js$/, name: /^react-native-web\// },
  // The navigators' own header, as each screen draws one itself: 2 kB.
  { from: /\/@react-navigation\/elements\/.*\/index\.js$/, name: /\/Header\.js$/ },
  // Where a point lies in space or in a circle, for whoever asks whether it is in a zone: 10 kB of the later screens.
  { from: /\/robust-predicates\//, name: /(orient3d|incircle|insphere)\.js$/ },
  // Animated lists, which come with the later screens: 17 kB with the next.
  { from: /\/react-native-web\/.*\/Animated\.js$/, name: /Animated(Flat|Section)List$/ },
  // All of React Native, for four things.
  {
    from: /\/posthog-react-native\//,
    name: /^react-native-web\//,
    instead: `${__dirname}/src/platform/reactNativeForAnalytics`,
  },
];

config.resolver.resolveRequest = (context, name, platform) => {
  const leftOut = LEFT_OUT.find((part) => part.name.test(name) && part.from.test(context.originModulePath));
  if (leftOut && !leftOut.instead) return { type: 'empty' };
  return context.resolveRequest(context, leftOut?.instead ?? name, platform);
};

// A module runs when it is first used: the start needs few of them, and must not block the screen for long. While
// developing, Expo's own modules rely on running at once.
config.transformer.getTransformOptions = async (_, { dev }) => ({ transform: { inlineRequires: !dev } });

module.exports = config;
