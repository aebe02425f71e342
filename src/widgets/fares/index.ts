export { FareRulesBottomSheet } from './FareRulesBottomSheet';
export { FareTypeBadge } from './FareTypeBadge';
export { FareTypeBottomSheet } from './FareTypeBottomSheet';
