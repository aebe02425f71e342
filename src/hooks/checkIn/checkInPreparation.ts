import { RoleCode } from '@/model/enumerations';
import type { BookingCheckInJourneyRequirements, UserTrip } from '@/model/records';
import {
  checkInPrepared,
  checkInStarted,
  getCheckIn,
  type NavigationIdentifier,
  reduxStore,
} from '@/state';

import { doesRoleCodeMatchAsync, setRoleAsync } from '../businessRules/roles';
import { hasRestrictedSsrs } from './checkInPassengers';
import { findJourney, retrieveJourneyCheckinRequirementsStatelessAsync } from './journeyCheckIn';
import { reloadBooking } from './reloadBooking';
import { assignSeatsBehind } from './seating';

export enum CheckInAction {
  NavigateToPassengerSelection = 0,
  NavigateToPassengerInfo = 1,
  CancelledBookingError = 2,
}

/** How a check-in begins. */
export type CheckInBeginning =
  | {
      action: CheckInAction.NavigateToPassengerSelection;
      params: { requirements: BookingCheckInJourneyRequirements };
    }
  | { action: CheckInAction.NavigateToPassengerInfo; params: object }
  | { action: CheckInAction.CancelledBookingError; params?: undefined };

/** Loads the booking into the state of the check-in. Follow it with `startCheckIn`, unless the trip is gone. */
export async function proceedToCheckIn(trip: UserTrip): Promise<CheckInBeginning> {
  const { journeyKey } = trip;
  const isActing = await doesRoleCodeMatchAsync(RoleCode.Checkin);
  if (!isActing) await setRoleAsync(RoleCode.Checkin);

  // Also puts the booking in state, which the requirements are about.
  const booking = await reloadBooking(trip.booking);
  const journey = findJourney(booking, journeyKey);
  if (!journey) return { action: CheckInAction.CancelledBookingError };
  assignSeatsBehind(booking, journey);

  const requirements = await retrieveJourneyCheckinRequirementsStatelessAsync(journeyKey);
  const passengerKeys = booking.passengers.flatMap(({ passengerKey }) => passengerKey ?? []);
  const [onlyKey] = passengerKeys;
  const isAlone = booking.passengers.length === 1 && onlyKey !== undefined;
  if (isAlone && !hasRestrictedSsrs(onlyKey, requirements)) {
    reduxStore.dispatch(checkInPrepared({ booking, journeyKey, selectedPaxKeys: passengerKeys }));
    return { action: CheckInAction.NavigateToPassengerInfo, params: {} };
  }
  reduxStore.dispatch(checkInPrepared({ booking, journeyKey, selectedPaxKeys: [] }));
  return { action: CheckInAction.NavigateToPassengerSelection, params: { requirements } };
}

/** From here on the steps belong to a check-in, which ends at the screen of its origin. */
export function startCheckIn(origin: NavigationIdentifier): void {
  const { booking } = getCheckIn(reduxStore.getState());
  if (!booking) throw new Error('A check-in is prepared before it starts');
  const bookingSnapshot = { committedSnapshot: booking, changeFlightSnapshot: booking };
  reduxStore.dispatch(checkInStarted({ origin, bookingSnapshot }));
}
