/** @sandbox */
import { Cache, CacheWriteMode } from '@/cache';
import { FlightStatus } from '@/model/enumerations';

import { calmDown, changeAnyFlight, misbehave } from '../../../tests/support/airline';
import { getJourneys } from './journeys';
import { lookUpFlights } from './lookUpFlights';

/**
 * Shared by the stored feed, the changed flight and the search, so that all three concern the same
 * day.
 */
const date = '2030-05-02';

/** As the phone was told a moment ago. */
const storeEmptyFeed = () =>
  Cache.write(transaction => {
    const days = { startDate: new Date(date), endDate: new Date('2030-05-04') };
    const feed = { identifier: date, flights: [], ...days };
    transaction.create('CacheFlightInformation', feed, CacheWriteMode.LOOSE);
  });

test('a flight that only the reservation system tells of stays as it was while nobody can ask', async () => {
  await storeEmptyFeed();
  // With no flight in the stored feed, the cancellation has to reach the search through
  // getTripStatus.
  await changeAnyFlight('QB244', { date, isCancelled: true });
  const journeys = await getJourneys({ beginDate: date, origin: 'YYZ', destination: 'YYG' });
  const search = { date, journeys, isThrough: false };
  const { flights: shown, failure } = await lookUpFlights(search);
  expect(failure).toBeUndefined();
  expect(shown.map(({ status }) => status)).toContain(FlightStatus.Cancelled);

  // 99 cuts are enough to outlast both look-ups below.
  await misbehave({ path: 'graph/tripStatusByLegKeys', kind: 'cut', times: 99 });
  // Without `shown` there is nothing to fall back on, so the poorer answer is returned along with
  // its failure.
  const first = await lookUpFlights(search);
  expect(first.failure).toBeDefined();
  expect(first.flights.map(({ status }) => status)).not.toContain(FlightStatus.Cancelled);
  // Now chooseBetterKnown weighs both: the new answer knows fewer statuses than the shown flight,
  // so the shown one stays.
  const renewal = await lookUpFlights({ ...search, shown });
  expect(renewal.failure).toBeDefined();
  expect(renewal.flights).toEqual(shown);
  await calmDown();
});
