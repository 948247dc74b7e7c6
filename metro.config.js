const { getSentryExpoConfig } = require('@sentry/react-native/metro');

const config = getSentryExpoConfig(__dirname);

// Settings are written into the bundled files, so each set of them needs a cache of its own.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// A module is evaluated when something of it is first used, not as soon as the app starts.
const inherited = config.transformer.getTransformOptions;
config.transformer.getTransformOptions = async (...request) => {
  const options = await inherited(...request);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

module.exports = config;
