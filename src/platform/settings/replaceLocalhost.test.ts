/*
 * Checks that the sandbox's address follows the host of the bundle, for each way in which a phone
 * can load its code.
 */
import { developmentSettings } from '../../../scripts/developmentSettings';
import { replaceLocalhost } from './replaceLocalhost';

// The last address starts with "file:", so no machine can be read from it and the settings stay as
// they are.
test.each([
  ['an iPhone', 'http://192.168.1.20:8081/index.bundle?dev=true', '192.168.1.20'],
  ['an emulator', 'http://10.0.2.2:8081/index.bundle?dev=true', '10.0.2.2'],
  ['a phone on a cable', 'http://localhost:8081/index.bundle?dev=true', 'localhost'],
  ['a bundle inside the app', 'file:///var/BrevanAirlines.app/main.jsbundle', 'localhost'],
])(
  '%s uses the sandbox on the machine that serves the bundle, or else on localhost',
  (_phone, bundleAddress, machine) => {
    // Only the host changes: the sandbox keeps its port 4010 and does not take over the bundle's
    // 8081.
    const { services } = replaceLocalhost(
      bundleAddress,
      developmentSettings('http://localhost:4010'),
    );

    expect(services.loyalty.url).toBe(`http://${machine}:4010/loyalty`);
  },
);
