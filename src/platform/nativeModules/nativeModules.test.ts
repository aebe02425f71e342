import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { Platform } from 'react-native';

import type * as browser from './index';

const mockInstalled = new Set<string | undefined>();
jest.mock('expo', () => ({
  requireNativeModule(name: string) {
    if (!mockInstalled.has(name)) throw new Error(`Cannot find native module '${name}'`);
  },
}));

const { requireNativeModules } = jest.requireActual<typeof browser>('./index.ts');

const SOURCES = join(__dirname, '../native');

/** Installs the native modules that are written in the language of this file extension. */
function installModules(extension: string) {
  mockInstalled.clear();
  for (const file of readdirSync(SOURCES).filter(name => name.endsWith(extension))) {
    const source = readFileSync(join(SOURCES, file), 'utf8');
    mockInstalled.add(/\bName\("(\w+)"\)/.exec(source)?.[1]);
  }
}

test.each([
  ['android', '.kt'],
  ['ios', '.swift'],
] as const)('the app starts on %s only with the native modules from %s files', (os, extension) => {
  jest.replaceProperty(Platform, 'OS', os);
  installModules(extension);
  expect(requireNativeModules).not.toThrow();
  mockInstalled.clear();
  expect(requireNativeModules).toThrow('Cannot find native module');
});
