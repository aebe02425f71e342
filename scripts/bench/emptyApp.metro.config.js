const config = require('../../metro.config');

// Expo has no option for another entry, so the empty app takes the place of the real one.
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  resolveRequest(context, name === './index.ts' ? './scripts/bench/emptyApp' : name, platform);

module.exports = config;
