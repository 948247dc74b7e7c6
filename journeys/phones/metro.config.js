/**
 * The app's own settings, but with the animations' thread that the library has for tests: the real
 * one needs a second engine.
 */
const config = require('../../metro.config');

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  (resolveRequest ?? context.resolveRequest)(
    context,
    name === 'react-native-worklets' ? 'react-native-worklets/src/mock' : name,
    platform
  );

module.exports = config;
