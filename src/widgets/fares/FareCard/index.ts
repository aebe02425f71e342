export { FareCard } from './FareCard';
export { FareTag } from './fareTag';
export { formatFare } from './formatFare';
