/*
 * Translates between the nested `Settings` and flat environment variables. The lists of names
 * below are joined into dotted paths, and each path gives both the place in the object and the
 * name of the variable. `readSettings` first checks all required paths and only then builds the
 * object, while `toEnvironment` walks the same paths the other way.
 */
import type { SettingPath, Settings } from './settings';

/**
 * `satisfies` rejects a name that `Settings` lacks, but does not notice a service that is left out
 * here. Such a service would be neither checked nor read.
 */
const SERVICES = [
  'reservations',
  'identity',
  'loyalty',
  'airports',
  'flightInformation',
  'businessRules',
  'ancillary',
  'preferenceCentre',
  'seatManager',
  'wallet',
  'barcodeSigning',
  'flightAvailability',
  'flightChange',
] as const satisfies readonly (keyof Settings['services'])[];

const CLIENTS = [
  'identity',
  'businessRulesByRecordLocatorIdentity',
  'loyalty',
  'flightAvailability',
  'flightChange',
] as const satisfies readonly (keyof Settings['clients'])[];

const SINGLE_SETTINGS = [
  'buildNumber',
  'monitoring.beaconUrl',
  'monitoring.applicationId',
  'phoneNumbers.callCentre',
  'phoneNumbers.callCentreLocal',
  'phoneNumbers.specialAssistance',
  'phoneNumbers.holidayPackages',
  'mailboxes.holidayPackages',
  'mailboxes.groups',
  'hosts.airline',
  'hosts.chat',
  'hosts.transportSecurity',
  'hosts.transportRegulator',
  'hosts.androidStore',
  'hosts.iosStore',
  'hosts.iosLegacyStore',
  'stores.androidPackage',
  'stores.iosStoreId',
] as const satisfies readonly SettingPath[];

const REQUIRED_SETTINGS: readonly SettingPath[] = [
  ...SERVICES.flatMap(name => [`services.${name}.url`, `services.${name}.apiKey`] as const),
  ...CLIENTS.flatMap(name => [`clients.${name}.clientId`, `clients.${name}.clientSecret`] as const),
  ...SINGLE_SETTINGS,
];

/**
 * The two optional settings are read and written like the others, but their absence is no error.
 */
const ALL_SETTINGS: readonly SettingPath[] = [
  ...REQUIRED_SETTINGS,
  'developmentPushUrl',
  'playground',
];

type Environment = Readonly<Record<string, string | undefined>>;

/** "services.loyalty.apiKey" is read from BREVAN_SERVICES_LOYALTY_API_KEY. */
function getVariableName(path: SettingPath): string {
  // The underscore must be set before the change to capitals, which hides where words begin:
  // "stores.iosStoreId" becomes "stores_ios_Store_Id" and then "STORES_IOS_STORE_ID".
  const words = path.replace(/([a-z])([A-Z])/g, '$1_$2').replaceAll('.', '_');
  return `BREVAN_${words.toUpperCase()}`;
}

/** Reads the settings from the environment. Throws an error that lists all missing ones. */
export function readSettings(environment: Environment): Settings {
  // An empty variable counts as missing, like one that is not set.
  const missing = REQUIRED_SETTINGS.map(getVariableName).filter(name => !environment[name]);
  if (missing.length > 0) {
    throw new Error(
      `These settings are missing from the environment:\n  ${missing.join('\n  ')}\n` +
        'For development, npm start fills them with those of the sandbox airline.',
    );
  }
  const settings = {};
  for (const path of ALL_SETTINGS) {
    const value = environment[getVariableName(path)];
    if (value) setAt(settings, path.split('.'), value);
  }
  return settings as Settings;
}

/** The reverse of `readSettings`: returns the environment variables for these settings. */
export function toEnvironment(settings: Settings): Record<string, string> {
  return Object.fromEntries(
    ALL_SETTINGS.flatMap(path => {
      const value = path.split('.').reduce<unknown>((at, name) => (at as never)[name], settings);
      return value ? [[getVariableName(path), String(value)]] : [];
    }),
  );
}

/**
 * Walks down the path and creates the records on the way. For "services.loyalty.url", it enters
 * `services`, then `loyalty`, and writes `url` there. `??=` keeps a record that exists, so the
 * `apiKey` that follows joins the `url`.
 */
function setAt(record: Record<string, unknown>, [name = '', ...rest]: string[], value: string) {
  if (rest.length === 0) record[name] = value;
  else setAt((record[name] ??= {}) as Record<string, unknown>, rest, value);
}
