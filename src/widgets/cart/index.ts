export { CartSummary, getCartTotalLabel } from './CartSummary';
export { CartSummaryBreakdown } from './CartSummaryBreakdown';
export { ClearCartDialog } from './ClearCartDialog';
export { CARD_NAMES, PaymentFact } from './PaymentFact';
export { PaymentInDoubtDialog } from './PaymentInDoubtDialog';
export { PaymentReviewAccordion, type PaymentReviewSubItem } from './PaymentReviewAccordion';
export { formatPrice, PriceLine } from './PriceLine';
