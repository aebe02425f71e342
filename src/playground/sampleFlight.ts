/*
 * Supplies a fixed trip of two legs, Toronto to Halifax to London, that covers a delayed leg and a
 * leg of another airline. The first leg has live data in `radarFlight`, in which departure and
 * arrival both slip by 75 minutes: 20:30 becomes 21:45, and 23:40 becomes 00:55 on the next day.
 * The second leg has no `radarFlight` and no `equipmentType`, but it has a filled
 * `externalIdentifier`.
 */
import { FlightStatus } from '@/model/enumerations';
import type { TimeZone } from '@/model/records';

/**
 * The variation is in minutes from UTC. The list of variations stays empty, so the standard offset
 * is the sole one a zone offers.
 */
const makeZone = (timeZoneCode: string, standardVariation: number): TimeZone => ({
  timeZoneCode,
  standardVariation,
  timeZoneVariations: [],
});
/**
 * The leg times carry no offset, so the zones are needed to compare them: 20:30 at -300 is 01:30
 * UTC and 23:40 at -240 is 03:40 UTC, a flight of 2 hours 10 minutes.
 */
const EASTERN = makeZone('CA2', -300);
const ATLANTIC = makeZone('CA1', -240);
const GREENWICH = makeZone('GB1', 0);

/** An evening flight that is delayed and arrives after midnight, and a connecting flight of a partner. */
export const sampleFlight = {
  flightDetails: {
    departureCity: 'Toronto',
    arrivalCity: 'London',
    duration: { days: 0, hours: 14, minutes: 0 },
    stopsCount: 1,
    departureDate: '2030-03-05T20:30:00',
  },
  journeyLegs: [
    {
      legKey: 'first',
      designator: {
        origin: 'YTZ',
        destination: 'YHZ',
        departure: '2030-03-05T20:30:00',
        arrival: '2030-03-05T23:40:00',
      },
      equipmentType: '295',
      flightStatus: FlightStatus.Delayed,
      parentSegment: {
        designator: {},
        identifier: { carrierCode: 'QB', identifier: '124' },
        externalIdentifier: {},
        legs: [],
      },
      departureTimeZone: EASTERN,
      arrivalTimeZone: ATLANTIC,
      radarFlight: {
        flightNumber: 'QB124',
        flightDate: '2030-03-05',
        departureStation: 'YTZ',
        arrivalStation: 'YHZ',
        departureStatus: 'Delayed',
        arrivalStatus: 'Delayed',
        scheduledDepartureTime: '2030-03-05T20:30:00',
        estimatedDepartureTime: '2030-03-05T21:45:00',
        scheduledArrivalTime: '2030-03-05T23:40:00',
        estimatedArrivalTime: '2030-03-06T00:55:00',
      },
    },
    {
      legKey: 'second',
      designator: {
        origin: 'YHZ',
        destination: 'LHR',
        departure: '2030-03-06T04:20:00',
        arrival: '2030-03-06T14:30:00',
      },
      flightStatus: FlightStatus.OtherAirline,
      parentSegment: {
        designator: {},
        identifier: { carrierCode: 'BA', identifier: '6094' },
        externalIdentifier: { carrierCode: 'BA', identifier: '6094' },
        legs: [],
      },
      departureTimeZone: ATLANTIC,
      arrivalTimeZone: GREENWICH,
    },
  ],
};
