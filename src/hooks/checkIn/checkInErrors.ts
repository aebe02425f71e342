import { NavitaireAggregateApiError, NavitaireApiError } from '@/model/errors';

/** The passenger needs an agent, or is selected for a search. */
const SPECIAL_PASSENGER_CODES = ['nskCheckinTypeID3096', 'nskCheckinTypeID3060'];

export const isSpecialPaxError = (code: string | undefined): boolean =>
  code !== undefined && SPECIAL_PASSENGER_CODES.includes(code);

/** How an attempt to check in has ended. */
export interface CheckInErrorStatus {
  isCheckInSuccessful: boolean;
  isQuadSOrSelecteeError: boolean;
}

export function getCheckInErrorStatus(error: unknown): CheckInErrorStatus {
  const reasons = error instanceof NavitaireAggregateApiError ? error.errors : [error];
  const isQuadSOrSelecteeError = reasons.some(
    reason => reason instanceof NavitaireApiError && isSpecialPaxError(reason.code),
  );
  return { isCheckInSuccessful: false, isQuadSOrSelecteeError };
}
