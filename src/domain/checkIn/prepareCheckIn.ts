import { RoleCode } from '@/model/enumerations';
import { findJourney } from '@/model/bookings';
import type { UserTrip } from '@/model/records';
import { getTravellerId } from '@/services/session';
import {
  checkInPrepared,
  flightChangeLeft,
  getCheckIn,
  type NavigationIdentifier,
  reduxStore,
} from '@/state';

import { setRoleAsync } from '../businessRules/roles';
import { loadCheckInKnowledge } from './checkInKnowledge';
import { hasRestrictedSsrs } from './checkInPassengers';
import { exitCheckIn } from './exitCheckIn';
import { assignSeatsInBackground } from './seating';

/**
 * Begins a check-in, which ends at the screen of its origin: everything that its steps need is then in its state. The
 * booking must have been retrieved just now. Answers false when the trip is no longer in it.
 */
export async function prepareCheckIn(
  { booking, journeyKey }: Pick<UserTrip, 'booking' | 'journeyKey'>,
  origin: NavigationIdentifier,
): Promise<boolean> {
  const journey = findJourney(booking, journeyKey);
  if (!journey) return false;
  const traveller = getTravellerId();
  await setRoleAsync(RoleCode.Checkin);
  assignSeatsInBackground(booking, journey);

  const knowledge = await loadCheckInKnowledge(booking, journey);
  // It holds the passports of the member who was signed in then.
  if (getTravellerId() !== traveller) {
    throw new Error('Whoever asked for the check-in has signed in or out');
  }
  const [onlyPassenger, ...others] = booking.passengers;
  const passengerKey = onlyPassenger?.passengerKey;
  const needsNoSelection =
    others.length === 0 &&
    passengerKey !== undefined &&
    !hasRestrictedSsrs(passengerKey, knowledge.requirements);
  const selectedPaxKeys = needsNoSelection ? [passengerKey] : [];
  // Meanwhile a pressed notice may have begun another one, whose open step would keep what it shows.
  if (getCheckIn(reduxStore.getState()).inCheckIn) exitCheckIn();
  // It may also have led out of a change of flights, whose terms are none of this booking's.
  reduxStore.dispatch(flightChangeLeft());
  reduxStore.dispatch(checkInPrepared({ booking, journeyKey, selectedPaxKeys, knowledge, origin }));
  return true;
}
