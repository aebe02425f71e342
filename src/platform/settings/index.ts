import type * as ExpoConstants from 'expo-constants';

import { getBundleAddress } from './bundleAddress';
import { replaceLocalhost } from './replaceLocalhost';
import type { Settings } from './settings';

export type { Settings } from './settings';

/** A page or a test may bring settings of its own, to talk to an airline of its own. */
const providedSettings = (globalThis as { brevanSettings?: Settings }).brevanSettings;

export const settings: Settings = providedSettings ?? readBuildSettings();

function readBuildSettings(): Settings {
  // Only a build has the package's data: under Jest, which brings settings, loading it fails for want of them.
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const { default: constants }: typeof ExpoConstants = require('expo-constants');
  const settings: Settings | undefined = constants.expoConfig?.extra?.settings;
  if (!settings) throw new Error('This build holds no settings: see "Settings" in README.md.');
  return __DEV__ ? replaceLocalhost(getBundleAddress(), settings) : settings;
}
