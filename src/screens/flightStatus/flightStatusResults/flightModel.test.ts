import type { FoundFlight } from '@/domain/flights';
import { convertLocalToUtc } from '@/model/dates';

import { buildFlightDetails, buildFlightModel } from './flightModel';

test("a flight's details name its own cities, and the day that its card counts from", () => {
  const lateInTheNight: FoundFlight = {
    legs: [],
    origin: 'YYZ',
    destination: 'YUL',
    times: {
      scheduledDeparture: '2030-03-05T23:30:00',
      departure: '2030-03-06T00:40:00',
      scheduledArrival: '2030-03-06T00:50:00',
      arrival: '2030-03-06T02:00:00',
    },
    duration: { days: 0, hours: 1, minutes: 20 },
  };
  const { flightDetails } = buildFlightDetails(lateInTheNight, []);
  expect(flightDetails).toMatchObject({ departureCity: 'YYZ', arrivalCity: 'YUL' });
  expect(convertLocalToUtc(flightDetails.departureDate)).toEqual(
    buildFlightModel(lateInTheNight, [], false).departureTimeScheduled,
  );
});
