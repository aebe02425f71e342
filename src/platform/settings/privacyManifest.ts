import type { Settings } from './settings';

/** The types of data that bookings, the member's account and push messages need. */
const DATA_FOR_SERVICES = [
  'Name',
  'EmailAddress',
  'PhoneNumber',
  'PhysicalAddress',
  'PaymentInfo',
  'PurchaseHistory',
  'UserID',
  'DeviceID',
  'OtherDataTypes', // travel documents, dates of birth
];

/** The types of data that monitoring and analytics send, once the traveller allows tracking. */
const DATA_FOR_ANALYTICS = [
  'ProductInteraction',
  'SearchHistory',
  'CrashData',
  'OtherDiagnosticData',
];

/** Declares to Apple which data the app sends. */
export const privacyManifest = (settings: Settings) => ({
  NSPrivacyTracking: true,
  NSPrivacyTrackingDomains: getTrackingDomains(settings),
  // `expo-file-system` can read the free disk space. Builds use its precompiled version, which lacks the package's own manifest.
  NSPrivacyAccessedAPITypes: [
    {
      NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryDiskSpace',
      NSPrivacyAccessedAPITypeReasons: ['E174.1'],
    },
  ],
  NSPrivacyCollectedDataTypes: [
    ...DATA_FOR_SERVICES.map(type => getCollectedDataType(type, 'AppFunctionality', false)),
    ...DATA_FOR_ANALYTICS.map(type => getCollectedDataType(type, 'Analytics', true)),
  ],
});

const getCollectedDataType = (type: string, purpose: string, isTracking: boolean) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: isTracking,
  NSPrivacyCollectedDataTypePurposes: [`NSPrivacyCollectedDataTypePurpose${purpose}`],
});

/** iPhones block these domains if the traveller declines tracking. So a domain that the app needs must not be listed. */
function getTrackingDomains({ monitoring, services, hosts }: Settings): string[] {
  const domain = new URL(monitoring.beaconUrl).hostname;
  const needed = Object.values(services).map(({ url }) => new URL(url).hostname);
  const isNeeded = [...needed, ...Object.values(hosts)].some(host =>
    `.${host}`.endsWith(`.${domain}`),
  );
  return isNeeded ? [] : [domain];
}
