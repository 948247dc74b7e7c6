/**
 * The app's settings, with the library's mock for animations: the real one needs a second
 * JavaScript engine.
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
