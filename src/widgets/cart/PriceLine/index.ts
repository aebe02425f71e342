export { formatPrice } from './formatPrice';
export { PriceLine } from './PriceLine';
