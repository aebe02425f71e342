export { CartSummary } from './CartSummary';
export { CartSummaryBreakdown } from './CartSummaryBreakdown';
export { PaymentReviewAccordion, type PaymentReviewSubItem } from './PaymentReviewAccordion';
export { formatPrice, PriceLine } from './PriceLine';
