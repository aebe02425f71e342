import { PaymentFlowType } from '@/model/enumerations';
import type { Booking } from '@/model/records';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { withExpectedBooking } from '../bookings/withExpectedBooking';
import { withCheckInBooking } from '../checkIn/withCheckInBooking';

interface BookingToPay {
  flowType: PaymentFlowType;
  /** As it was last read in state. */
  booking: Booking;
  /** Whether the booking differs by nothing but a payment or refund of this flow, whose answer was lost. */
  isOwnChange?: (now: Booking) => boolean;
}

/** A step of `withExpectedBooking` that pays or refunds. */
export async function withBookingToPay<Result>(
  { flowType, booking, isOwnChange }: BookingToPay,
  step: (booking: Booking) => Promise<Result>,
): Promise<Result> {
  const doStep = (expectedBooking: Booking) =>
    flowType === PaymentFlowType.CheckIn
      ? withCheckInBooking(step)
      : withExpectedBooking(expectedBooking, step);
  try {
    return await doStep(booking);
  } catch (failure) {
    if (!(failure instanceof UnsavedChangesLost) || !isOwnChange?.(failure.booking)) throw failure;
    return doStep(failure.booking);
  }
}
