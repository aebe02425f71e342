import { SegmentType } from '@/model/enumerations';

import { makeBooking, makeJourney, makeSegment } from '../../../tests/support/bookings';
import { makeChangeFlightCard } from '../../../tests/support/flightCards';
import { assignDirections } from './openChangeFlight';

test.each([
  ['both ways', 'out back', 'out back', ['out', 'back']],
  ['one way', 'out', 'out', ['out', undefined]],
  ['the way back, long after the way out', 'out back', 'back', [undefined, 'back']],
  ['the last of three flights', 'out on back', 'back', [undefined, 'back']],
  ['the last two of three flights', 'out on back', 'on back', ['on', 'back']],
  ["the way out, after a partner's flight", 'partner out', 'out', ['out', undefined]],
])('what is left to change: %s', (_what, journeyKeys, left, expected) => {
  const journeys = journeyKeys.split(' ').map(journeyKey => {
    const segmentType = journeyKey === 'partner' ? SegmentType.Passive : SegmentType.Normal;
    return makeJourney({ journeyKey, segments: [makeSegment({ segmentType })] });
  });
  const flights = left.split(' ').map(journeyKey => makeChangeFlightCard({ journeyKey }));
  const { departureFlight, returnFlight } = assignDirections(makeBooking({ journeys }), flights);
  expect([departureFlight?.journeyKey, returnFlight?.journeyKey]).toEqual(expected);
});
