export { finalizeBooking } from './finalizeBooking';
export {
  hasTripsToShow,
  leavePaymentForBookingDetails,
  leavePaymentForCancellation,
  leavePaymentForHome,
  leavePaymentInDoubt,
} from './leavePayment';
export { openPaymentDetails } from './openPaymentDetails';
export { openPaymentReview, openReviewIfUnchanged } from './openPaymentReview';
export { type CardToCharge, payByCard, type PaymentOutcome } from './payByCard';
export { comparePayments, listPaymentKeys } from './paymentFacts';
export { hasRefundablePayment } from './planRefund';
