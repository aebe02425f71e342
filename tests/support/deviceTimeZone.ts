import { runInThisContext } from 'node:vm';

/** A test's own `process` is a copy that the clock does not look at. */
const moveDeviceTo = (zone: string) => runInThisContext(`process.env.TZ = '${zone}'`);

/** For a group of tests. */
export function setDeviceTimeZone(zone: string) {
  const zoneOfThisMachine = Intl.DateTimeFormat().resolvedOptions().timeZone;
  beforeAll(() => void moveDeviceTo(zone));
  afterAll(() => void moveDeviceTo(zoneOfThisMachine));
}
