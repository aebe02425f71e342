export { fetchBusinessRulesByRecordLocator, fetchRulesIfPossible } from './businessRules';
export { prepareForTrips } from './settings';
