/** @sandbox */
import { LegStatus } from '@/graphql';
import { addDaysToDate, formatIsoDay } from '@/model/dates';

import { clearFaultsAndRequests, injectFault } from '../../../tests/support/airline';
import { getJourneys, getTripInfoByLeg } from './journeys';
import { fetchLegOperation } from './legOperation';

const beginDate = formatIsoDay(addDaysToDate(new Date(), 30));
const STATUS = 'graph/tripStatusByLegKeys';

beforeEach(clearFaultsAndRequests);

async function findLegKey(origin: string, destination: string): Promise<string> {
  const [journey] = await getJourneys({ beginDate, origin, destination });
  return journey?.segments[0]?.legs[0]?.legKey ?? 'none';
}

test("the reservation system has a status for the airline's own legs, but not for those of partners", async () => {
  const own = await findLegKey('YYZ', 'YVR');
  expect(await fetchLegOperation(own)).toMatchObject({ legKey: own, status: LegStatus.Normal });
  expect(await fetchLegOperation(await findLegKey('YYZ', 'LHR'))).toBeUndefined();
  await injectFault({ path: STATUS, kind: 'malformed' });
  await expect(fetchLegOperation(own)).rejects.toThrow();
});

test('a leg has its operating carrier', async () => {
  const leg = { beginDate, origin: 'YYZ', destination: 'YVR' };
  const [{ operatingInformation } = {}] = await getTripInfoByLeg(leg);
  expect(operatingInformation?.carrierCode).toBe('QB');
});
