export { PaymentReviewScreen } from './PaymentReviewScreen';
