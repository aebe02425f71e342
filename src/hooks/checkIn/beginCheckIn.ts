import type { UserTrip } from '@/model/records';
import { type Destination, NavigationIdentifier } from '@/state';

import { CheckInAction, proceedToCheckIn, startCheckIn } from './checkInPreparation';

/** Starts the check-in of a trip and says with which screen. Without one, the trip is no longer in its booking. */
export async function beginCheckIn(
  trip: UserTrip,
  origin: NavigationIdentifier,
): Promise<Destination | undefined> {
  const beginning = await proceedToCheckIn(trip);
  if (beginning.action === CheckInAction.CancelledBookingError) return undefined;
  startCheckIn(origin);
  return beginning.action === CheckInAction.NavigateToPassengerInfo
    ? { route: NavigationIdentifier.CheckInPersonalInfoScreen }
    : { route: NavigationIdentifier.CheckInPassengerSelectionScreen, params: beginning.params };
}
