import { NavitaireAggregateApiError, NavitaireApiError } from '@/model/errors';

/** The codes with which the airline refuses passengers who need an agent or are selected for a search. */
const SPECIAL_PASSENGER_CODES = ['nskCheckinTypeID3096', 'nskCheckinTypeID3060'];

/** Whether a check-in has failed because a passenger has to check in at the airport. */
export function isSpecialPaxError(error: unknown): boolean {
  const reasons = error instanceof NavitaireAggregateApiError ? error.errors : [error];
  return reasons.some(
    reason =>
      reason instanceof NavitaireApiError && SPECIAL_PASSENGER_CODES.includes(reason.code ?? ''),
  );
}
