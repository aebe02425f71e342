export { fetchBusinessRulesByRecordLocator, fetchRulesIfPossible } from './businessRules';
export { prefetchForTrips } from './settings';
