import type { Booking } from '@/model/records';
import { sleep } from '@/model/utilities';

import { findSavedBooking, nameStored } from './findSavedBooking';

/** A payment waits for the answer. */
const PATIENCE_MS = 5000;

/**
 * Whether somebody else has saved other names, flights, fees or payments since the booking was as given. It leaves the booking
 * in state alone. While the airline gives no answer, this is not assumed.
 */
export async function isSavedElsewhere(saved: Booking): Promise<boolean> {
  const unchanged = { booking: saved };
  const found = await Promise.race([
    findSavedBooking(nameStored(saved)).catch(() => unchanged),
    sleep(PATIENCE_MS).then(() => unchanged),
  ]);
  return !found || describeTerms(found.booking) !== describeTerms(saved);
}

/** Who flies, what is bought, and what of it is still to be paid. */
function describeTerms({ breakdown, journeys, passengers }: Booking): string {
  const names = passengers.map(({ name }) => [name?.first, name?.middle, name?.last].join(' '));
  const fares = journeys.map(({ journeyKey, segments }) => [
    journeyKey,
    segments.flatMap(segment => segment.fares).map(({ productClass }) => productClass),
  ]);
  const fees = passengers.flatMap(passenger => passenger.fees).map(fee => fee.passengerFeeKey);
  return JSON.stringify([names.sort(), breakdown?.balanceDue?.toFixed(2), fares, fees.sort()]);
}
