export { FareCard, FareTag } from './FareCard';
export { FareRulesBottomSheet } from './FareRulesBottomSheet';
export { FareTypeBadge } from './FareTypeBadge';
export { FareTypeBottomSheet, hasFareDescription } from './FareTypeBottomSheet';
export { type FaresInSheet, YourFareSheet } from './YourFareSheet';
