const config = require('../../metro.config');

// Expo has no option for another entry file, so this replaces the app's entry with the empty app.
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  resolveRequest(context, name === './index.ts' ? './scripts/bench/emptyApp' : name, platform);

module.exports = config;
