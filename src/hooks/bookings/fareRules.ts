import { getLocale } from '@/model/dates';
import { Locales } from '@/model/enumerations';
import type { Category50FareRules } from '@/model/records';
import { fareRuleEndpoints, type FareRulesRequest } from '@/services/reservations';

import { read } from '../common/requests';

/** The rules of a segment's fare in the booking in state, as HTML in the traveller's language. */
export const fetchCategory50FareRules = (
  segment: Omit<FareRulesRequest, 'cultureCode'>,
): Promise<Category50FareRules> =>
  read(fareRuleEndpoints.getCategory50FareRules, {
    ...segment,
    cultureCode: Locales.languageTag(getLocale()),
  });
