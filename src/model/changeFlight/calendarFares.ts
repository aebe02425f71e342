/*
 * Compares the fare of each day with the current total, to fill a calendar.
 */
import type { LowFareAvailability } from '../records/flightAvailability';
import type { CalendarFare } from '../records/flightOffers';
import { mapIfDefined } from '../utilities/values';
import { parseStationTime } from './parseStationTime';

/** What each day costs on top of the traveller's present fare, in whole dollars. */
export const convertLowFareAvailabilityToCalendarFare = (
  days: readonly LowFareAvailability[],
  currentTotal: number,
): CalendarFare[] =>
  days.flatMap(({ departureDate, fare, isIROPFreeMove, fareAvailability }) => {
    const date = parseStationTime(departureDate);
    // With a current total of 100, a fare of 125.5 gives 26, and one of 90 gives 0 rather than
    // -10. A day without a fare is kept, with an undefined price.
    const lowestPrice = mapIfDefined(fare, ({ totalAmount }) =>
      Math.max(0, Math.round(totalAmount - currentTotal)),
    );
    return date ? { date, isFreeMove: isIROPFreeMove, fareAvailability, lowestPrice } : [];
  });
