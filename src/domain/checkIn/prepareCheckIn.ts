import { findJourney } from '@/model/bookings';
import { RoleCode } from '@/model/enumerations';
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
 * Begins a check-in: loads what its steps need, and puts it into the state of the check-in. At the end, the traveller returns to
 * `origin`. The booking must have just been retrieved. Resolves to false if it no longer contains the trip.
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
  // `knowledge` contains the passports of the member who was signed in when the check-in was requested.
  if (getTravellerId() !== traveller) {
    throw new Error('The traveller has signed in or out since requesting the check-in');
  }
  const [onlyPassenger, ...others] = booking.passengers;
  const passengerKey = onlyPassenger?.passengerKey;
  const needsNoSelection =
    others.length === 0 &&
    passengerKey !== undefined &&
    !hasRestrictedSsrs(passengerKey, knowledge.requirements);
  const selectedPaxKeys = needsNoSelection ? [passengerKey] : [];
  // Another check-in may be under way, for example because of a notification that was pressed meanwhile. If one of its steps
  // stayed open, it would keep showing the data of that check-in.
  if (getCheckIn(reduxStore.getState()).inCheckIn) exitCheckIn();
  // A pressed notification may also have led out of a flight change. What was chosen there does not apply to this booking.
  reduxStore.dispatch(flightChangeLeft());
  reduxStore.dispatch(checkInPrepared({ booking, journeyKey, selectedPaxKeys, knowledge, origin }));
  return true;
}
