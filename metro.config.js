const { getSentryExpoConfig } = require('@sentry/react-native/metro');

const config = getSentryExpoConfig(__dirname);

// Bundled files contain the settings, so each set of them needs a cache of its own.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// Modules are evaluated when they are first used, which makes the start faster.
const inherited = config.transformer.getTransformOptions;
config.transformer.getTransformOptions = async (...request) => {
  const options = await inherited(...request);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

module.exports = config;
