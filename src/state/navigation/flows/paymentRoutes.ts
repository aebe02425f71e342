import type { ChangeOptionEnum, PaymentFlowType, PaymentType } from '@/model/enumerations';
import type {
  Booking,
  BusinessRulesByRecordLocator,
  ChangeFlightCardModel,
  PaymentFee,
} from '@/model/records';

export const paymentRoutes = {
  PaymentReviewScreen: 'paymentReview',
  PaymentDetailsScreen: 'paymentDetails',
  PaymentSuccessScreen: 'paymentSuccess',
} as const;

export interface PaymentParams {
  [paymentRoutes.PaymentReviewScreen]: {
    flowType: PaymentFlowType;
    /** In state, with what is to be paid or given back. Without it the page is empty. */
    booking?: Booking;
    /** As it was when nothing was due, or before a flight was changed. */
    originalBooking?: Booking;
    /** As it was when nothing was due, also when a flight was changed. What is listed is measured from here. */
    settledBooking?: Booking;
    /** What the traveller has chosen for its flights, by journey key. */
    changeOptions?: Readonly<Record<string, ChangeOptionEnum>>;
    /** They tell where money goes back to. */
    businessRules?: BusinessRulesByRecordLocator;
    departureFlight?: ChangeFlightCardModel;
    returnFlight?: ChangeFlightCardModel;
  };
  [paymentRoutes.PaymentDetailsScreen]: {
    flowType: PaymentFlowType;
    /** In state, with what is due. */
    booking: Booking;
    /** Only for cards that cost something. */
    paymentFees: PaymentFee[];
  };
  [paymentRoutes.PaymentSuccessScreen]: {
    flowType: PaymentFlowType;
    /** As it was read after the payment. */
    booking: Booking;
    paymentType?: PaymentType;
    amount: number;
  };
}
