import type { Settings } from './settings';

/** In development the sandbox runs on the machine that the bundle came from, which a phone knows by another name. */
export function replaceLocalhost(bundleAddress: string, settings: Settings): Settings {
  const machine = /^https?:\/\/([^/:]+)/.exec(bundleAddress)?.[1];
  if (!machine) return settings;
  return JSON.parse(JSON.stringify(settings).replaceAll('//localhost:', `//${machine}:`));
}
