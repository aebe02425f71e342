import { finalizeBooking } from '../../src/hooks/payment/finalizeBooking';
import { PaymentFlowType } from '../../src/model/enumerations';
import type { Booking } from '../../src/model/records';

/** The press that gives back the price of a cancelled flight. */
export const finalizeCancellation = (
  booking: Booking,
  originalBooking: Booking,
  isRefundedToCards = true,
) =>
  finalizeBooking({
    flowType: PaymentFlowType.CancelFlight,
    booking,
    originalBooking,
    isRefundedToCards,
    isFlightCancelled: true,
  });
