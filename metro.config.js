const { createHash } = require('node:crypto');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser build has its settings compiled in; with others, what was compiled before must not be used again.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('BREVAN_'));
const fingerprint = createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');
config.cacheVersion = `${config.cacheVersion} ${fingerprint}`;

// The browser's SQLite engine is a WebAssembly file that needs an isolated page.
config.resolver.assetExts.push('wasm');
config.server.enhanceMiddleware = middleware => (request, response, next) => {
  response.setHeader('Cross-Origin-Embedder-Policy', 'credentialless');
  response.setHeader('Cross-Origin-Opener-Policy', 'same-origin');
  return middleware(request, response, next);
};

// A module is evaluated when something of it is first used, so the start pays only for the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// Tests, the sandbox and the tools never belong to a bundle.
config.resolver.blockList = [
  ...[config.resolver.blockList].flat().filter(Boolean),
  /.*\.test\.tsx?$/,
  new RegExp(
    `^${__dirname.replace(/[/\\^$.*+?()[\]{}|]/g, '\\$&')}/(sandbox|tests|dist|\\.cache)/.*`,
  ),
];

// The response checker brings its messages in fifty languages, and the app shows none of them.
config.resolver.resolveRequest = (context, name, platform) => {
  const isMessageTable =
    /[/]locales[/]index[.]c?js$/.test(name) && /[/]zod[/]/.test(context.originModulePath);
  return isMessageTable ? { type: 'empty' } : context.resolveRequest(context, name, platform);
};

module.exports = config;
