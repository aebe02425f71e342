import type { BusinessRulesByRecordLocator } from '@/model/records';
import { businessRulesEndpoints } from '@/services/airline';

import { loadIfPossible } from '../common/loads';
import { read } from '../common/requests';

/** What the airline lets the traveller do with a booking. */
export const fetchBusinessRulesByRecordLocator = (
  recordLocator: string,
): Promise<BusinessRulesByRecordLocator> =>
  read(businessRulesEndpoints.getByRecordLocator, recordLocator);

/** Undefined if the request fails or the response contains no rules. Used as rules, an empty response would forbid everything. */
export async function fetchRulesIfPossible(
  recordLocator = '',
): Promise<BusinessRulesByRecordLocator | undefined> {
  const rules = await loadIfPossible(fetchBusinessRulesByRecordLocator(recordLocator), undefined);
  return rules?.success ? rules : undefined;
}
