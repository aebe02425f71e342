export { CartSummaryBreakdown } from './CartSummaryBreakdown';
export { CartSummaryDropdown } from './CartSummaryDropdown';
