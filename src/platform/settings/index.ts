import type * as ExpoConstants from 'expo-constants';

import { getBundleAddress } from './bundleAddress';
import { replaceLocalhost } from './replaceLocalhost';
import type { Settings } from './settings';

export type { Settings } from './settings';

/** A page or a test can provide its own settings, for example to use its own sandbox. */
const providedSettings = (globalThis as { brevanSettings?: Settings }).brevanSettings;

export const settings: Settings = providedSettings ?? readBuildSettings();

function readBuildSettings(): Settings {
  // Do not import this package at the top of the file. In Jest, its data is missing, so loading it would fail.
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const { default: constants }: typeof ExpoConstants = require('expo-constants');
  const settings: Settings | undefined = constants.expoConfig?.extra?.settings;
  if (!settings) throw new Error('This build holds no settings: see "Settings" in README.md.');
  return __DEV__ ? replaceLocalhost(getBundleAddress(), settings) : settings;
}
