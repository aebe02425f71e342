import type { UserTrip } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { CheckInAction, proceedToCheckIn, startCheckIn } from './checkInPreparation';

/** Begins the check-in of a trip with its first screen, or answers false: the trip is no longer in its booking. */
export async function openCheckIn(trip: UserTrip, origin: NavigationIdentifier): Promise<boolean> {
  const beginning = await proceedToCheckIn(trip);
  if (beginning.action === CheckInAction.CancelledBookingError) return false;
  startCheckIn(origin);
  if (beginning.action === CheckInAction.NavigateToPassengerInfo) {
    openScreen(NavigationIdentifier.CheckInPersonalInfoScreen);
  } else {
    openScreen(NavigationIdentifier.CheckInPassengerSelectionScreen, beginning.params);
  }
  return true;
}
