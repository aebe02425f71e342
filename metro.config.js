// Allows this file to require TypeScript.
require('tsx/cjs');

const { createHash } = require('node:crypto');

const { getDefaultConfig } = require('expo/metro-config');

const { writeLicences } = require('./scripts/licences');

const config = getDefaultConfig(__dirname);

// Write the licences here, because every build loads this file, even if Gradle or Xcode starts it.
writeLicences();

// The settings are compiled into the browser build. So cached files that were compiled with other settings must not be reused.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('BREVAN_'));
const fingerprint = createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');
config.cacheVersion = `${config.cacheVersion} ${fingerprint}`;

// `wasm` is the browser's SQLite engine, and `txt` the licences.
config.resolver.assetExts.push('wasm', 'txt');

// Evaluates a module only when it is first used, so that the start loads no more than the first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// Keeps tests, the sandbox and build output out of the bundles.
config.resolver.blockList = [
  ...[config.resolver.blockList].flat().filter(Boolean),
  /.*\.test\.tsx?$/,
  new RegExp(
    `^${__dirname.replace(/[/\\^$.*+?()[\]{}|]/g, '\\$&')}/(sandbox|tests|dist|\\.cache)/.*`,
  ),
];

config.resolver.resolveRequest = (context, name, platform) => {
  // `zod` contains its messages in fifty languages, and the app shows none of them.
  const isMessageTable =
    /[/]locales[/]index[.]c?js$/.test(name) && /[/]zod[/]/.test(context.originModulePath);
  if (isMessageTable) return { type: 'empty' };

  // Some imports of these packages would find the CommonJS version, and the app would load both versions.
  const isOfStore = /^(@reduxjs[/]toolkit|immer|redux|reselect)$/.test(name);
  const origin = isOfStore ? { ...context, isESMImport: true } : context;
  return context.resolveRequest(origin, name, platform);
};

module.exports = config;
