import { SegmentType } from '@/model/enumerations';

import { makeBooking, makeJourney, makeSegment } from '../../../tests/support/bookings';
import { makeChangeFlightCard } from '../../../tests/support/flightCards';
import { assignDirections } from './openChangeFlight';

test.each([
  ['an outbound and a return flight', 'out back', 'out back', ['out', 'back']],
  ['a single flight', 'out', 'out', ['out', undefined]],
  ['only the return flight is left', 'out back', 'back', [undefined, 'back']],
  ['the last of three flights', 'out on back', 'back', [undefined, 'back']],
  ['the last two of three flights', 'out on back', 'on back', ['on', 'back']],
  ["the outbound flight, after a partner's flight", 'partner out', 'out', ['out', undefined]],
])('flights are assigned to their directions: %s', (_what, journeyKeys, left, expected) => {
  const journeys = journeyKeys.split(' ').map(journeyKey => {
    const segmentType = journeyKey === 'partner' ? SegmentType.Passive : SegmentType.Normal;
    return makeJourney({ journeyKey, segments: [makeSegment({ segmentType })] });
  });
  const flights = left.split(' ').map(journeyKey => makeChangeFlightCard({ journeyKey }));
  const { departureFlight, returnFlight } = assignDirections(makeBooking({ journeys }), flights);
  expect([departureFlight?.journeyKey, returnFlight?.journeyKey]).toEqual(expected);
});
