export { PaymentReviewAccordion, type PaymentReviewSubItem } from './PaymentReviewAccordion';
