import type { FoundFlight } from '@/domain/flights';
import { convertLocalToUtc } from '@/model/dates';

import { buildFlightDetails, buildFlightModel } from './flightModel';

test('the details of a flight show codes if the cities are unknown, and the scheduled day, like its card', () => {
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
