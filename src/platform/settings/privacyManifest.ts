import type { Settings } from './settings';

/** Bookings, the member's account and push messages need these. */
const SENT_TO_SERVE = [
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

/** Monitoring and analytics send these, once the traveller allows tracking. */
const SENT_TO_LEARN = ['ProductInteraction', 'SearchHistory', 'CrashData', 'OtherDiagnosticData'];

/** What the app tells Apple about the data that it sends. */
export const privacyManifest = (settings: Settings) => ({
  NSPrivacyTracking: true,
  NSPrivacyTrackingDomains: trackingDomains(settings),
  NSPrivacyCollectedDataTypes: [
    ...SENT_TO_SERVE.map(type => describe(type, 'AppFunctionality', false)),
    ...SENT_TO_LEARN.map(type => describe(type, 'Analytics', true)),
  ],
});

const describe = (type: string, purpose: string, isTracking: boolean) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: isTracking,
  NSPrivacyCollectedDataTypePurposes: [`NSPrivacyCollectedDataTypePurpose${purpose}`],
});

/** iPhones block these for whoever declines to be tracked, so none may be an address that the app needs. */
function trackingDomains({ monitoring, services, hosts }: Settings): string[] {
  const domain = new URL(monitoring.beaconUrl).hostname;
  const needed = Object.values(services).map(({ url }) => new URL(url).hostname);
  const isNeeded = [...needed, ...Object.values(hosts)].some(host =>
    `.${host}`.endsWith(`.${domain}`),
  );
  return isNeeded ? [] : [domain];
}
