const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's SQLite engine is a WebAssembly file that needs an isolated page.
config.resolver.assetExts.push('wasm');
config.server.enhanceMiddleware = middleware => (request, response, next) => {
  response.setHeader('Cross-Origin-Embedder-Policy', 'credentialless');
  response.setHeader('Cross-Origin-Opener-Policy', 'same-origin');
  return middleware(request, response, next);
};

// Tests, the sandbox and the tools never belong to a bundle.
config.resolver.blockList = [
  ...[config.resolver.blockList].flat().filter(Boolean),
  /.*\.test\.tsx?$/,
  new RegExp(
    `^${__dirname.replace(/[/\\^$.*+?()[\]{}|]/g, '\\$&')}/(sandbox|tests|dist|\\.cache)/.*`,
  ),
];

module.exports = config;
