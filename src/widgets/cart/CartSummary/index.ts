export { CartSummary } from './CartSummary';
export { getCartTotalLabel } from './CartTotal';
