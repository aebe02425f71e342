import { buildBookingDetailsParams } from '@/model/bookings';
import type { Booking } from '@/model/records';
import {
  checkInInterrupted,
  checkInLeft,
  flightChangeLeft,
  getCheckIn,
  NavigationIdentifier,
  openScreen,
  reduxStore,
  returnToOpenTab,
  returnToTabs,
  type RouteParams,
} from '@/state';

import { getBookingTrips } from '../bookings/bookingTrips';

/** Ends a payment, with the check-in or flight change that it belongs to. */
export function leavePaymentForHome(): void {
  endFlows();
  returnToTabs();
}

/** The same when nobody knows whether anything was saved. If not, the check-in can be begun again, filled in as it was. */
export function leavePaymentInDoubt(): void {
  reduxStore.dispatch(checkInInterrupted());
  leavePaymentForHome();
}

/** The same, and shows the booking as it is saved. */
export function leavePaymentForBookingDetails(
  booking: Booking,
  circumstances?: { isDeclinedPaymentLimitReached: boolean },
): void {
  const { journeyKey } = getCheckIn(reduxStore.getState());
  endFlows();
  // Otherwise the way back from the details could lead into the flow again.
  returnToOpenTab();
  openScreen(
    NavigationIdentifier.BookingDetailsScreen,
    buildBookingDetailsParams(booking, journeyKey, circumstances),
  );
}

/** The same, and tells what a cancellation has brought back. */
export function leavePaymentForCancellation(
  cancellation: RouteParams[typeof NavigationIdentifier.CancellationProcessedScreen],
): void {
  endFlows();
  returnToOpenTab();
  openScreen(NavigationIdentifier.CancellationProcessedScreen, cancellation);
}

/** Whether the page of the booking has a trip to show: not when the last flight left days ago. */
export const hasTripsToShow = (booking: Booking): Promise<boolean> =>
  getBookingTrips(booking).then(
    ({ userTrips }) => userTrips.length > 0,
    // The page itself tells if its trips cannot be had.
    () => booking.journeys.length > 0,
  );

function endFlows() {
  reduxStore.dispatch(checkInLeft());
  reduxStore.dispatch(flightChangeLeft());
}
