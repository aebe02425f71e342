export { CartSummary } from './CartSummary';
export { CartSummaryBreakdown } from './CartSummaryBreakdown';
export { ClearCartDialog } from './ClearCartDialog';
export { PaymentReviewAccordion, type PaymentReviewSubItem } from './PaymentReviewAccordion';
export { formatPrice, PriceLine } from './PriceLine';
