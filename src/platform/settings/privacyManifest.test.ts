/*
 * Checks which hosts the privacy manifest lists for tracking, by sending the beacons to different
 * hosts while the services keep their address.
 */
import { developmentSettings } from '../../../scripts/developmentSettings';
import { privacyManifest } from './privacyManifest';

// A parent domain counts as needed too, because blocking airline.example would also block
// api.airline.example.
test.each([
  ['a host that no service uses', 'https://beacons.example/app', ['beacons.example']],
  ['the host of a service', 'https://api.airline.example/monitoring', []],
  ['the domain of a service', 'https://airline.example/monitoring', []],
])(
  'no address that the app needs is declared for tracking when beacons go to %s',
  (_where, beaconUrl, blocked) => {
    const settings = developmentSettings('https://api.airline.example');
    settings.monitoring.beaconUrl = beaconUrl;

    expect(privacyManifest(settings).NSPrivacyTrackingDomains).toEqual(blocked);
  },
);
