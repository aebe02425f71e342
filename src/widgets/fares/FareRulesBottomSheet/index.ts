export { FareRulesBottomSheet } from './FareRulesBottomSheet';
