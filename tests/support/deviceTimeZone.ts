import { runInThisContext } from 'node:vm';

/** `Date` ignores the `process` of a test, which is only a copy. So this changes the original. */
const moveDeviceTo = (zone: string) => runInThisContext(`process.env.TZ = '${zone}'`);

/** Sets the time zone for a group of tests. */
export function setDeviceTimeZone(zone: string) {
  const zoneOfThisMachine = Intl.DateTimeFormat().resolvedOptions().timeZone;
  beforeAll(() => void moveDeviceTo(zone));
  afterAll(() => void moveDeviceTo(zoneOfThisMachine));
}
