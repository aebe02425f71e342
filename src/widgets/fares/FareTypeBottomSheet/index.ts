export { isFareExplained } from './fareDescriptions';
export { FareTypeBottomSheet } from './FareTypeBottomSheet';
