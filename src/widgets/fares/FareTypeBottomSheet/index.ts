export { FareTypeBottomSheet } from './FareTypeBottomSheet';
