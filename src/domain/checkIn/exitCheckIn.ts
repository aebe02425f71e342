import { buildBookingDetailsParams } from '@/model/bookings';
import {
  checkInLeft,
  getCheckIn,
  navigationContainer,
  NavigationIdentifier,
  openScreen,
  reduxStore,
  returnToTabs,
} from '@/state';

import { discardChanges } from '../bookings/unsavedChanges';
import { hasCheckInScreen } from './endAbandonedCheckIn';

interface Exit {
  /** Instead of the screen from which the check-in was begun. */
  origin?: NavigationIdentifier;
  requestInAppReview?: boolean;
}

/** Ends the check-in and returns to its origin. No way leads back into it. */
export function exitCheckIn({ origin, requestInAppReview }: Exit = {}): void {
  const checkIn = getCheckIn(reduxStore.getState());
  // The second of two taps: nobody knows any more where the check-in was begun.
  if (!checkIn.inCheckIn && !hasCheckInScreen(navigationContainer.getRootState())) return;
  const target = origin ?? checkIn.origin;
  reduxStore.dispatch(checkInLeft());
  if (target === NavigationIdentifier.BookingDetailsScreen && checkIn.booking) {
    const { booking, journeyKey } = checkIn;
    openScreen(
      NavigationIdentifier.BookingDetailsScreen,
      buildBookingDetailsParams(booking, journeyKey, { requestInAppReview }),
    );
  } else if (target === NavigationIdentifier.NotificationsScreen) {
    openScreen(NavigationIdentifier.NotificationsScreen);
  } else {
    returnToTabs();
  }
}

/** The same for whoever confirms that they lose what they have entered and added. */
export function discardCheckIn(): void {
  const { booking, origin } = getCheckIn(reduxStore.getState());
  exitCheckIn();
  // The page of the booking retrieves it by itself.
  const isRetrieved = origin === NavigationIdentifier.BookingDetailsScreen;
  if (booking && !isRetrieved) void discardChanges(booking);
}
