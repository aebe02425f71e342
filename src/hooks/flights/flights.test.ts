/** @sandbox */
import { LegStatus } from '@/graphql';

import { calmDown, getRequests, misbehave } from '../../../tests/support/airline';
import { getJourneys, getTripInfoByLeg } from './journeys';
import { fetchTripStatusByLegKeys } from './tripStatus';

const beginDate = '2030-05-02';
const STATUS = 'graph/tripStatusByLegKeys';

beforeEach(calmDown);

async function findLegKey(origin: string, destination: string): Promise<string> {
  const [journey] = await getJourneys({ beginDate, origin, destination });
  return journey?.segments[0]?.legs[0]?.legKey ?? 'none';
}

test('the status of legs lacks those that the reservation system does not follow', async () => {
  const own = await findLegKey('YYZ', 'YVR');
  const partner = await findLegKey('YYZ', 'LHR');
  const other = await findLegKey('YYZ', 'YHZ');
  const statuses = await fetchTripStatusByLegKeys([own, partner, other]);
  expect(statuses.map(({ legKey }) => legKey)).toEqual([own, other]);
  expect(statuses[0]?.status.operationDetails?.status).toBe(LegStatus.Normal);

  await misbehave({ path: STATUS, kind: 'malformed' });
  await expect(fetchTripStatusByLegKeys([own, other])).rejects.toThrow();
});

test('the status of a leg is read afresh, once for all who ask at the same time', async () => {
  const legKey = await findLegKey('YYZ', 'YVR');
  await Promise.all([fetchTripStatusByLegKeys([legKey]), fetchTripStatusByLegKeys([legKey])]);
  await fetchTripStatusByLegKeys([legKey]);
  expect(await getRequests(STATUS)).toHaveLength(2);
});

test('a leg tells who operates it', async () => {
  const leg = { beginDate, origin: 'YYZ', destination: 'YVR' };
  const [{ operatingInformation } = {}] = await getTripInfoByLeg(leg);
  expect(operatingInformation?.carrierCode).toBe('QB');
});
