export { CartSummaryBreakdown } from './CartSummaryBreakdown';
