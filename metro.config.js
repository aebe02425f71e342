// Lets this file require TypeScript.
require('tsx/cjs');

const { createHash } = require('node:crypto');

const { getDefaultConfig } = require('expo/metro-config');

const { writeLicences } = require('./scripts/licences');

const config = getDefaultConfig(__dirname);

// Every build passes here, also those of Gradle and Xcode.
writeLicences();

// The browser build has its settings compiled in; with others, what was compiled before must not be used again.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('BREVAN_'));
const fingerprint = createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');
config.cacheVersion = `${config.cacheVersion} ${fingerprint}`;

// The browser's SQLite engine, and the licences.
config.resolver.assetExts.push('wasm', 'txt');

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

config.resolver.resolveRequest = (context, name, platform) => {
  // The response checker brings its messages in fifty languages, and the app shows none of them.
  const isMessageTable =
    /[/]locales[/]index[.]c?js$/.test(name) && /[/]zod[/]/.test(context.originModulePath);
  if (isMessageTable) return { type: 'empty' };

  // Some imports of these packages would find their CommonJS copy, and the app would load both.
  const isOfStore = /^(@reduxjs[/]toolkit|immer|redux|reselect)$/.test(name);
  const origin = isOfStore ? { ...context, isESMImport: true } : context;
  return context.resolveRequest(origin, name, platform);
};

module.exports = config;
