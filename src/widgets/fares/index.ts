export { FareCard, FareTag } from './FareCard';
export { FareRulesBottomSheet } from './FareRulesBottomSheet';
export { FareTypeBadge } from './FareTypeBadge';
export { FareTypeBottomSheet } from './FareTypeBottomSheet';
export { type FaresInSheet, YourFareSheet } from './YourFareSheet';
