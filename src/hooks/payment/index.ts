export { openPaymentReview } from './openPaymentReview';
