export { hasFareDescription } from './fareDescriptions';
export { FareTypeBottomSheet } from './FareTypeBottomSheet';
