import Constants from 'expo-constants';

import type { Settings } from './settings';

export type { ClientCredentials, ServiceSettings, Settings } from './settings';

/** A page or a test may bring settings of its own, to talk to an airline of its own. */
const provided = (globalThis as { brevanSettings?: Settings }).brevanSettings;

export const settings: Settings = provided ?? reachableFromHere(builtIn());

function builtIn(): Settings {
  const settings = Constants.expoConfig?.extra?.settings as Settings | undefined;
  if (!settings) throw new Error('This build holds no settings: see "Settings" in README.md.');
  return settings;
}

/** In development the sandbox runs on the developer's machine, which a phone knows by another name. */
function reachableFromHere(settings: Settings): Settings {
  const developerMachine = __DEV__ ? Constants.expoConfig?.hostUri?.split(':')[0] : undefined;
  if (!developerMachine) return settings;
  return JSON.parse(JSON.stringify(settings).replaceAll('//localhost:', `//${developerMachine}:`));
}
