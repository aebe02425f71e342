/*
 * Checks how `getConnectedJourneys` groups the journeys of a booking into trips. Each case writes
 * its flights as short texts, which `flight` turns into journeys of one segment. The test then
 * asks for the trip of every journey in turn, so all journeys of a trip must lead to the same
 * group.
 */
import { makeJourney, makeSegment } from '../../../tests/support/bookings';
import { SegmentType } from '../enumerations/flights';
import { getConnectedJourneys } from './journeys';

/** "YYZ-YVR 08:00-10:00" on the first of May, "+1" for a day later, "held" for another carrier's flight. */
function flight(text: string) {
  const [route = '', hours = '', ...notes] = text.split(' ');
  const [origin, destination] = route.split('-');
  // The day applies to departure and arrival alike. After an arrival at 10:00, "09:59 +1" leaves
  // 23 hours and 59 minutes later and still connects, while "10:00 +1" reaches the full 24 hours
  // and does not.
  const day = notes.includes('+1') ? '2030-05-02' : '2030-05-01';
  const [departure, arrival] = hours.split('-').map(hour => `${day}T${hour}:00`);
  const segmentType = notes.includes('held') ? SegmentType.Passive : SegmentType.Normal;
  const designator = { origin, destination, departure, arrival };
  // The route doubles as the journey key, so the routes within a case must differ.
  return makeJourney({ journeyKey: route, segments: [makeSegment({ designator, segmentType })] });
}

test.each([
  {
    what: "another carrier's flight belongs to the journey before it",
    flights: ['YYZ-YVR 08:00-10:00', 'YVR-HNL 13:00-18:00 held'],
    trips: ['YYZ-YVR YVR-HNL'],
  },
  {
    what: "another carrier's flight belongs to the same trip if it leaves within a day",
    flights: ['YYZ-YVR 08:00-10:00', 'YVR-HNL 09:59-18:00 held +1'],
    trips: ['YYZ-YVR YVR-HNL'],
  },
  {
    what: "another carrier's flight is a separate trip if it leaves a day later",
    flights: ['YYZ-YVR 08:00-10:00', 'YVR-HNL 10:00-18:00 held +1'],
    trips: ['YYZ-YVR', 'YVR-HNL'],
  },
  {
    what: 'two flights of the airline are two trips',
    flights: ['YYZ-YVR 08:00-10:00', 'YVR-HNL 13:00-18:00'],
    trips: ['YYZ-YVR', 'YVR-HNL'],
  },
  {
    what: 'the way back is a separate trip',
    flights: ['YYZ-YVR 08:00-10:00', 'YVR-YYZ 12:00-20:00 held'],
    trips: ['YYZ-YVR', 'YVR-YYZ'],
  },
  {
    what: "a return journey with another carrier's flight each way is two trips",
    flights: [
      'YYZ-YVR 06:00-08:00',
      'YVR-HNL 09:00-12:00 held',
      'HNL-YVR 13:00-18:00 held',
      'YVR-YYZ 19:00-23:00',
    ],
    trips: ['YYZ-YVR YVR-HNL', 'HNL-YVR YVR-YYZ'],
  },
])('$what', ({ flights, trips }) => {
  const journeys = flights.map(flight);
  const tripOf = ({ journeyKey = '' }) =>
    getConnectedJourneys(journeys, journeyKey)
      .map(journey => journey.journeyKey)
      .join(' ');

  // The set drops repeated trips and keeps the order of first appearance, so four flights can
  // yield two trips.
  expect([...new Set(journeys.map(tripOf))]).toEqual(trips);
});
