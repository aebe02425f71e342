import { type BookingSource, mapBookingGraphResponseToMemory } from '@/cache';
import { GetBookings } from '@/graphql';
import type { Booking } from '@/model/records';
import { fetchSavedBooking } from '@/services/reservations';

import { readGraph } from '../common/requests';

/** By these the airline finds a booking. */
export interface BookingLookup {
  recordLocator: string;
  firstName?: string;
  lastName?: string;
  /** Those of everybody else in it: the first passenger may have left. */
  otherLastNames?: readonly string[];
}

export interface FoundBooking {
  booking: Booking;
  /** The same as the airline wrote it, when that is only a part of the booking. */
  part?: BookingSource;
}

/**
 * A booking as everybody sees it; the one in state stays there. If the airline finds none under the full name, the first name
 * may have been corrected, and the last name alone still finds it.
 */
export async function fetchSavedBookingByNames(
  lookup: BookingLookup,
): Promise<FoundBooking | undefined> {
  const { recordLocator, firstName, lastName, otherLastNames = [] } = lookup;
  if (firstName && lastName) {
    const response = await readGraph(GetBookings, { recordLocator, firstName, lastName });
    const part = response?.bookingsv2;
    if (part) return { booking: mapBookingGraphResponseToMemory(part), part };
  }
  for (const known of new Set([lastName, ...otherLastNames])) {
    const booking = known && (await fetchSavedBooking(recordLocator, known));
    if (booking) return { booking };
  }
  return undefined;
}

/** By all names that the phone knows: an agent may have corrected some of them. */
export function buildLookup({ recordLocator = '', passengers }: Booking): BookingLookup {
  const [name, ...others] = passengers.map(passenger => passenger.name);
  return {
    recordLocator,
    firstName: name?.first,
    lastName: name?.last,
    otherLastNames: others.flatMap(other => other?.last ?? []),
  };
}
