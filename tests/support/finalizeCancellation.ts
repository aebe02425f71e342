import { finalizeBooking } from '../../src/domain/payment/finalizeBooking';
import { PaymentFlowType } from '../../src/model/enumerations';
import type { Booking } from '../../src/model/records';

/** Refunds a cancelled booking, as if the traveller pressed "Finalize". With `isLeaving`, only completes an earlier refund. */
export const finalizeCancellation = (
  booking: Booking,
  originalBooking: Booking,
  { isRefundedToCards = true, isLeaving = false } = {},
) =>
  finalizeBooking({
    flowType: PaymentFlowType.CancelFlight,
    booking,
    originalBooking,
    isRefundedToCards,
    isFlightCancelled: true,
    isLeaving,
  });
