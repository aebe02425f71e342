import { mapBookingGraphResponseToMemory } from '@/cache';
import { GetBookings } from '@/graphql';
import type { Booking } from '@/model/records';
import { noop, sleep } from '@/model/utilities';

import { readGraph } from '../common/requests';

/** A payment waits for the answer. */
const PATIENCE_MS = 5000;

/**
 * Whether somebody else has saved other flights, fees or payments since the booking was as given. It leaves the booking in
 * state alone. While the airline gives no answer, this is not assumed.
 */
export async function isSavedElsewhere(saved: Booking): Promise<boolean> {
  const { recordLocator = '', passengers } = saved;
  const { first: firstName = '', last: lastName = '' } = passengers[0]?.name ?? {};
  const answer = await Promise.race([
    readGraph(GetBookings, { recordLocator, firstName, lastName }).catch(noop),
    sleep(PATIENCE_MS),
  ]);
  const now = answer?.bookingsv2;
  return !!now && describePrice(mapBookingGraphResponseToMemory(now)) !== describePrice(saved);
}

/** What is bought, and what of it is still to be paid. */
function describePrice({ breakdown, journeys, passengers }: Booking): string {
  const fares = journeys.map(({ journeyKey, segments }) => [
    journeyKey,
    segments.flatMap(segment => segment.fares).map(({ productClass }) => productClass),
  ]);
  const fees = passengers.flatMap(passenger => passenger.fees).map(fee => fee.passengerFeeKey);
  return JSON.stringify([breakdown?.balanceDue?.toFixed(2), fares, fees.sort()]);
}
