export { CartSummary } from './CartSummary';
export { describeTotal } from './CartTotal';
