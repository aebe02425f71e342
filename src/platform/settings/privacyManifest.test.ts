import { developmentSettings } from '../../../scripts/developmentSettings';
import { privacyManifest } from './privacyManifest';

test.each([
  ['a host of its own', 'https://beacons.example/app', ['beacons.example']],
  ['the host of a service', 'https://api.airline.example/monitoring', []],
  ['the domain of a service', 'https://airline.example/monitoring', []],
])(
  'whoever declines tracking keeps the airline when beacons go to %s',
  (_where, beaconUrl, blocked) => {
    const settings = developmentSettings('https://api.airline.example');
    settings.monitoring.beaconUrl = beaconUrl;

    expect(privacyManifest(settings).NSPrivacyTrackingDomains).toEqual(blocked);
  },
);
