import { Cache } from '@/cache';
import type { BoardingPass } from '@/model/records';

import { makeBooking, makeJourney, makeSegment } from '../../../tests/support/bookings';
import { readStoredPasses, storePasses } from './storedPasses';

test('each flight of a journey keeps its own signed barcode when a new one cannot be signed', async () => {
  const identifier = { carrierCode: 'QB', identifier: '123' };
  const designators = ['BOS', 'YOW'].map(origin => ({ origin, departure: '2030-05-02T09:00:00' }));
  const journey = makeJourney({
    segments: designators.map(designator => makeSegment({ identifier, designator })),
  });
  const booking = makeBooking({ recordLocator: 'ABC123' });
  const issue = (isSigned: boolean): BoardingPass[] =>
    designators.map(designator => ({
      passengerKey: 'P-1',
      isSigned,
      passenger: {
        name: {},
        infant: { name: {} },
        barcode: `${isSigned ? 'signed' : 'plain'} ${designator.origin}`,
      },
      segments: [{ designator, identifier, legs: [] }],
    }));

  await storePasses(Cache.beginLoad(), booking, journey, issue(true));
  await storePasses(Cache.beginLoad(), booking, journey, issue(false));
  const stored = await readStoredPasses(booking, journey);
  expect(stored.map(({ passenger }) => passenger.barcode)).toEqual(['signed BOS', 'signed YOW']);
});
