export {
  fetchBusinessRulesByRecordLocator,
  fetchRulesIfPossible,
  getBrevanBusinessRulesJourneys,
  useBusinessRules,
} from './businessRules';
export { doesRoleCodeMatchAsync, setRoleAsync } from './roles';
export { getPaymentSettings, prepareForTrips, useBookingCheckinSettings } from './settings';
