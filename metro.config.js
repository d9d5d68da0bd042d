const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const { resolveRequest } = config.resolver;

/** Large parts of libraries that the app never uses, by whoever asks for them. */
const UNUSED = [
  // Messages in fifty languages, other formats, and ways to build schemas from schemas.
  {
    from: /\/zod\/v4\//,
    name: /(locales\/index|from-json-schema|json-schema-processors|compile|deep-partial|in-out)\.js$/,
  },
  // Regular expressions in a kind of query that the app does not make.
  { from: /\/@firebase\/firestore\//, name: /^re2js$/ },
  // A second way to send requests, for where there is no XMLHttpRequest.
  { from: /\/axios\/lib\/adapters\//, name: /^\.\/fetch\.js$/ },
  // Lists in sections that are animated as a whole.
  { from: /\/react-native-web\/.*\/Animated\.js$/, name: /AnimatedSectionList$/ },
  // All of React Native, for something that newer versions no longer have.
  { from: /\/@react-navigation\/stack\/.*\/InteractionManager\.js$/, name: /^react-native-web\// },
];

config.resolver.resolveRequest = (context, name, platform) =>
  UNUSED.some((unused) => unused.name.test(name) && unused.from.test(context.originModulePath))
    ? { type: 'empty' }
    : (resolveRequest ?? context.resolveRequest)(context, name, platform);

module.exports = config;
