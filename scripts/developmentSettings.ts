import { getServiceDirectory } from '../sandbox/directory';
import type { Settings } from '../src/platform/settings/settings';

/** The settings for development, tests and CI: the services of the sandbox, and contacts that do not exist. */
export function developmentSettings(sandboxOrigin: string): Settings {
  return {
    buildNumber: '1',
    ...getServiceDirectory(sandboxOrigin),
    monitoring: {
      beaconUrl: `${sandboxOrigin}/monitoring`,
      applicationId: '00000000-0000-4000-8000-000000000001',
    },
    phoneNumbers: {
      callCentre: '18005550100',
      callCentreLocal: '4165550101',
      specialAssistance: '18005550102',
      holidayPackages: '18005550103',
    },
    mailboxes: {
      holidayPackages: 'info@jauntra.example',
      groups: 'groups@flybrevan.example',
    },
    hosts: {
      airline: 'www.flybrevan.example',
      chat: 'chat.flybrevan.example',
      transportSecurity: 'www.tsa.gov',
      transportRegulator: 'otc-cta.gc.ca',
      androidStore: 'play.google.com',
      iosStore: 'apps.apple.com',
      iosLegacyStore: 'itunes.apple.com',
    },
    stores: { androidPackage: 'com.flybrevan.mobile', iosStoreId: '1234567890' },
  };
}
