export { FareTypeBadge } from './FareTypeBadge';
export { FareTypeBottomSheet } from './FareTypeBottomSheet';
