import type { Settings } from './settings';

/** In development, the sandbox runs on the machine that the bundle came from. On a phone, that machine is not `localhost`. */
export function replaceLocalhost(bundleAddress: string, settings: Settings): Settings {
  const machine = /^https?:\/\/([^/:]+)/.exec(bundleAddress)?.[1];
  if (!machine) return settings;
  return JSON.parse(JSON.stringify(settings).replaceAll('//localhost:', `//${machine}:`));
}
