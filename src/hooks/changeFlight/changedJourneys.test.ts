import { makeJourney, makePassengerSegment, makeSegment } from '../../../tests/support/bookings';
import { isAnySeatMissing } from './changedJourneys';

const SEAT = { isPending: false, seatInformation: { propertyList: {} } };

/** For each flight, who has a seat. */
const makeFlights = (...flights: boolean[][]) =>
  makeJourney({
    segments: flights.map(people =>
      makeSegment({
        passengerSegment: people.map(isSeated =>
          makePassengerSegment({ seats: isSeated ? [SEAT] : [] }),
        ),
      }),
    ),
  });

test.each([
  ['one of two has lost theirs', [[true, true]], [[true, false]], true],
  ['one of two had none before', [[true, false]], [[true, false]], false],
  ['there is one flight instead of two', [[true], [true]], [[true]], false],
])('a seat is missing when %s: %s', (_when, before, after, isMissing) => {
  const changed = [{ original: makeFlights(...before), journey: makeFlights(...after) }];
  expect(isAnySeatMissing(changed)).toBe(isMissing);
});
