import type { SerializedError } from '@reduxjs/toolkit';

import { mapErrorResponseToMemory } from '@/cache';
import { NavitaireAggregateApiError, NavitaireApiError } from '@/model/errors';
import { ALPHANUMERIC_REGEX } from '@/model/limits';
import { errorResponseSchema } from '@/model/responses';

/** How every failed request ends. */
export type RequestFailure =
  | { status: number; data: unknown }
  /** No answer that can be used. */
  | { status: 'FETCH_ERROR' | 'TIMEOUT_ERROR' | 'PARSING_ERROR'; error: string; data?: string }
  /** Something threw: no token could be had, or the answer failed its check. */
  | SerializedError;

const NO_DETAILS =
  'Unknown Error Condition. Server reports an error occured but did not return any details about the error';

/** The HTTP status, if an answer came. */
export function getHttpStatus(failure: RequestFailure | Error): number | undefined {
  return 'status' in failure && typeof failure.status === 'number' ? failure.status : undefined;
}

export function getRestErrorMessage(failure: RequestFailure): string {
  if ('message' in failure) return failure.message ?? '';
  if ('error' in failure) return failure.error;
  if ('data' in failure) return JSON.stringify(failure.data);
  return '';
}

export function throwRestError(failure: RequestFailure | Error): never {
  throw failure instanceof Error ? failure : new Error(getRestErrorMessage(failure));
}

type Refusal = Pick<NavitaireApiError, 'code' | 'type'>;

/** For the calls whose failures are the reservation system's own list of reasons. */
export function throwNavitaireError(failure: readonly Refusal[] | RequestFailure | Error): never {
  if (!isList(failure)) throwRestError(failure);
  const errors = failure.map(
    ({ code, type }) => new NavitaireApiError(code?.replace(ALPHANUMERIC_REGEX, ''), type),
  );
  if (errors.length > 1) throw new NavitaireAggregateApiError(errors);
  throw errors[0] ?? new Error(NO_DETAILS);
}

export function throwSignUpError(failure: RequestFailure | Error): never {
  throwNavitaireError(transformNavitaireEndpointErrorResponse(failure));
}

/** The reservation system's reasons for a refusal; none for any other failure. */
export function transformNavitaireEndpointErrorResponse(failure: unknown): Refusal[] {
  return errorResponseSchema.accepts(failure) ? mapErrorResponseToMemory(failure) : [];
}

/**
 * Whether the reservation system itself has clearly said no, with one of these statuses. A gateway's refusal says nothing
 * about what was asked for, and after a breakdown nobody knows what was done.
 */
const isRefusedWith = (
  statuses: readonly (number | undefined)[],
  failure: RequestFailure | Error,
): boolean =>
  statuses.includes(getHttpStatus(failure)) &&
  transformNavitaireEndpointErrorResponse(failure).length > 0;

/** The answer to a password or a user name. */
export const isRefusal = (failure: RequestFailure | Error): boolean =>
  isRefusedWith([400, 401, 403], failure);

/** There is no such booking, or none in state. Any other status says that the airline did not look. */
export const isBookingRefusal = (failure: RequestFailure | Error): boolean =>
  isRefusedWith([400, 404], failure);

/** The answer to a commit when somebody else has saved the booking since it was put in state. Then nothing is saved. */
export const isOvertakenCommit = (failure: RequestFailure | Error): boolean =>
  isRefusedWith([409], failure);

/** `Array.isArray` does not narrow lists that are read only. */
function isList<Item, Other>(value: readonly Item[] | Other): value is readonly Item[] {
  return Array.isArray(value);
}
