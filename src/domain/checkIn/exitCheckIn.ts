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
  /** Where to return to, if not to the screen from which the check-in was begun. */
  origin?: NavigationIdentifier;
  requestInAppReview?: boolean;
}

/** Ends the check-in, closes its screens and returns to the screen from which it was begun. */
export function exitCheckIn({ origin, requestInAppReview }: Exit = {}): void {
  const checkIn = getCheckIn(reduxStore.getState());
  // Ignore the second of two quick taps: the first one has ended the check-in, and its origin is no longer known.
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

/** Exits the check-in after the traveller has confirmed that they lose what they have entered and added. */
export function discardCheckIn(): void {
  const { booking, origin } = getCheckIn(reduxStore.getState());
  exitCheckIn();
  // The booking details retrieve the booking anyway, which drops the changes.
  const isRetrieved = origin === NavigationIdentifier.BookingDetailsScreen;
  if (booking && !isRetrieved) void discardChanges(booking);
}
