import { PaymentFlowType } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { retrieveInStateBooking } from '../bookings/bookingInState';
import { getSavedBooking, withOwnBooking } from '../bookings/ownBooking';

/** Shows what the traveller has added to the booking in state, to be paid. */
export async function openPaymentReview(booking: Booking): Promise<void> {
  const inState = await withOwnBooking(booking, retrieveInStateBooking);
  openScreen(NavigationIdentifier.PaymentReviewScreen, {
    booking: inState,
    originalBooking: getSavedBooking(inState.recordLocator) ?? inState,
    flowType: PaymentFlowType.ManageBooking,
  });
}
