const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const { resolveRequest } = config.resolver;

// The app never shows this library's messages, which it brings in fifty languages.
const ZOD_LANGUAGES = /\/zod\/v4\//;

config.resolver.resolveRequest = (context, name, platform) =>
  name === '../locales/index.js' && ZOD_LANGUAGES.test(context.originModulePath)
    ? { type: 'empty' }
    : (resolveRequest ?? context.resolveRequest)(context, name, platform);

module.exports = config;
