/*
 * Turns the list of bookings found for a passenger into short records: locator, names and the
 * route of each segment and leg. A missing list of bookings, segments or legs becomes an empty
 * one, so "none found" and "nothing sent" look the same.
 */
import type { BookingByPassenger } from '@/model/records';
import type { BookingsByPassengerResponse } from '@/model/responses';

import { mapDesignator } from './mapBookingJourney';
import { pick } from './sparseResponses';

export function mapBookingsByPassengerResponseToMemory({
  data,
}: BookingsByPassengerResponse): BookingByPassenger[] {
  return (data ?? []).map(booking => ({
    ...pick(booking, 'recordLocator', 'firstName', 'lastName'),
    segments: (booking.segments ?? []).map(segment => ({
      designator: mapDesignator(segment.designator),
      identifier: pick(segment.identifier, 'identifier', 'carrierCode'),
      externalIdentifier: pick(segment.externalIdentifier, 'identifier', 'carrierCode'),
      legs: (segment.legs ?? []).map(leg => ({ designator: mapDesignator(leg.designator) })),
    })),
  }));
}
