import { finalizeBooking } from '../../src/domain/payment/finalizeBooking';
import { PaymentFlowType } from '../../src/model/enumerations';
import type { Booking } from '../../src/model/records';

/** Gives back the price of a cancelled flight, as a press does. Whoever leaves only asks what became of an earlier one. */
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
