import type { PaymentFlowType } from '@/model/enumerations';
import type { Booking } from '@/model/records';

export const paymentRoutes = {
  PaymentReviewScreen: 'paymentReview',
  PaymentDetailsScreen: 'paymentDetails',
  PaymentSuccessScreen: 'paymentSuccess',
} as const;

export interface PaymentParams {
  [paymentRoutes.PaymentReviewScreen]: {
    /** In state, with what is to be paid. */
    booking: Booking;
    /** As it was last saved, or before a flight was changed. */
    originalBooking: Booking;
    flowType: PaymentFlowType;
  };
}
