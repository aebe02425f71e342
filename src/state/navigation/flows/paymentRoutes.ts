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
    /** The session's booking, with the amount that is due or refunded. Without it, the page is empty. */
    booking?: Booking;
    /** The booking before its flights were changed, or else the settled booking. */
    originalBooking?: Booking;
    /** The settled booking, even if flights were changed. The page lists what has been added since. */
    settledBooking?: Booking;
    /** What the traveller has chosen for each flight of the booking, by journey key. */
    changeOptions?: Readonly<Record<string, ChangeOptionEnum>>;
    /** These rules decide how money is refunded. */
    businessRules?: BusinessRulesByRecordLocator;
    departureFlight?: ChangeFlightCardModel;
    returnFlight?: ChangeFlightCardModel;
  };
  [paymentRoutes.PaymentDetailsScreen]: {
    flowType: PaymentFlowType;
    /** The session's booking, with its balance due. */
    booking: Booking;
    /** Only for cards that have a fee. */
    paymentFees: PaymentFee[];
  };
  [paymentRoutes.PaymentSuccessScreen]: {
    flowType: PaymentFlowType;
    /** The booking as it was read after the payment. */
    booking: Booking;
    paymentType?: PaymentType;
    amount: number;
  };
}
