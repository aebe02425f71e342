import { convertLocalToUtc } from '@/model/dates';
import { ChangeOptionEnum, FlightDirection } from '@/model/enumerations';
import type { FlightModification } from '@/model/records';

import { makeJourney } from '../../../tests/support/bookings';
import { makeChangeFlightCard } from '../../../tests/support/flightCards';
import { makeAvailableFlight, makeFare } from '../../../tests/support/flightOffers';
import { findNeighbouringFlights } from './neighbouringFlights';

const { NoChange, Change, Cancel } = ChangeOptionEnum;

const at = (day: number, hour: number) => `2030-05-0${day}T${hour}:00:00`;

/** On the days 2, 4 and 6, from 10 to 12 o'clock. */
const JOURNEYS = ['out', 'on', 'back'].map((journeyKey, index) => {
  const day = 2 + index * 2;
  const designator = { origin: `from ${day}`, destination: `to ${day}` };
  return makeJourney({
    journeyKey,
    designator: { ...designator, departure: at(day, 10), arrival: at(day, 12) },
  });
});

const modify = (
  journeyKey: string,
  option: ChangeOptionEnum,
  chosenDay?: number,
): FlightModification => ({
  direction: FlightDirection.Outbound,
  flight: makeChangeFlightCard({ journeyKey }),
  option,
  chosen: chosenDay
    ? {
        flight: makeAvailableFlight({
          departureAirportId: `from ${chosenDay}`,
          departureTimeScheduled: convertLocalToUtc(at(chosenDay, 10)),
          arrivalAirportId: `to ${chosenDay}`,
          arrivalTimeScheduled: convertLocalToUtc(at(chosenDay, 12)),
        }),
        fare: makeFare('FI'),
      }
    : undefined,
});

test.each<[string, string, FlightModification[], before?: number, after?: number]>([
  ['unchanged journeys count', 'on', [], 2, 6],
  ['a journey counts if the traveller chooses to keep it', 'on', [modify('back', NoChange)], 2, 6],
  ['a flight not chosen yet is skipped', 'out', [modify('on', Change)], undefined, 6],
  ['a chosen new flight counts', 'back', [modify('on', Change, 8)], 8, undefined],
  ['a cancelled journey is skipped', 'back', [modify('on', Cancel)], 2, undefined],
])('flights before and after a new one: %s', (_what, journeyKey, modifications, before, after) => {
  expect(findNeighbouringFlights(JOURNEYS, modifications, journeyKey)).toEqual({
    arrivalBefore: before && { station: `to ${before}`, time: convertLocalToUtc(at(before, 12)) },
    departureAfter: after && { station: `from ${after}`, time: convertLocalToUtc(at(after, 10)) },
  });
});
