import type { Booking } from '@/model/records';
import { noop } from '@/model/utilities';
import type { TransferRequest, TransferRecord } from '@/platform/keychain';

import {
  getHttpStatus,
  getRestErrorMessage,
  isBookingRefusal,
  type RequestFailure,
  throwRestError,
  transformNavitaireEndpointErrorResponse,
} from '../request/failures';
import { markReadsOutdated } from '../request/freshReads';
import { TOKEN_TIMED_OUT } from '../request/retryDecision';
import { sendWithRetries } from '../request/sendWithRetries';
import { type HttpRequest, send } from '../request/send';
import { deleteAccessToken, requestAccessToken } from '../session/accessTokens';
import { travellerTokens } from '../session/session';
import { hasBooking, parseBookingInState, parseSavedBooking } from './bookingEndpoints';
import { type CardFields, serializeCardFields } from './transferRequests';
import { RESERVATIONS_API_KEY, RESOURCE_RESENDS, RESOURCES_URL } from './resources';

/**
 * Asks about the booking that the reservation system holds for a token, also for one that the app no longer uses. The token
 * is not renewed: a new one would hold another booking, or none.
 */
const sendWithToken = (token: string, path: string, request?: Partial<HttpRequest>) =>
  sendWithRetries({ effect: request ? 'change' : 'read', resends: RESOURCE_RESENDS }, () =>
    send({
      ...request,
      url: `${RESOURCES_URL}/${path}`,
      headers: { 'x-api-key': RESERVATIONS_API_KEY, Authorization: `Bearer ${token}` },
    }),
  ).finally(request ? markReadsOutdated : noop);

/** Nothing once the token has timed out. */
export async function fetchSessionBooking(token: string): Promise<Booking | undefined> {
  const outcome = await sendWithToken(token, 'v1/booking');
  const hasTimedOut = outcome.error && getHttpStatus(outcome.error) === TOKEN_TIMED_OUT;
  return hasTimedOut ? undefined : findBooking(outcome, parseBookingInState);
}

/** Nothing when the airline has answered that there is none. */
function findBooking(
  { data, error }: { data?: unknown; error?: RequestFailure },
  parseBooking: (response: unknown) => Booking,
): Booking | undefined {
  const isNone = error ? isBookingRefusal(error) : !hasBooking(data);
  if (isNone) return undefined;
  return error ? throwRestError(error) : parseBooking(data);
}

/** The airline has answered, and has not moved any money. */
export class TransferRefused extends Error {
  override name = 'TransferRefused';
}

const GATEWAY_TIMED_OUT = 504;

/** Only the airline's own reasons say that nothing was done. After all other failures the money may still move. */
function throwTransferError(failure: RequestFailure): never {
  const hasReasons = transformNavitaireEndpointErrorResponse(failure).length > 0;
  if (hasReasons && getHttpStatus(failure) !== GATEWAY_TIMED_OUT) {
    throw new TransferRefused(getRestErrorMessage(failure));
  }
  throwRestError(failure);
}

/** Whether a card was charged stands in the booking, not in the answer. */
export async function sendTransfer(
  token: string,
  { url, method, body }: TransferRequest,
  card?: CardFields,
): Promise<void> {
  const sent = card ? { ...body, paymentFields: serializeCardFields(card) } : body;
  const { error } = await sendWithToken(token, url, { method, body: sent });
  if (error) throwTransferError(error);
}

/** Answers false when the airline refuses. Then nothing is done. */
export async function saveSessionBooking(
  token: string,
  commit: object,
  { allowConcurrentChanges = false } = {},
): Promise<boolean> {
  const path = `v3/booking?allowConcurrentChanges=${allowConcurrentChanges}`;
  const { error } = await sendWithToken(token, path, { method: 'PUT', body: commit });
  if (!error) return true;
  if (isBookingRefusal(error)) return false;
  travellerTokens.markInDoubt(token);
  throwRestError(error);
}

/** The booking as everybody sees it, if there is one under this name. What is in state for the app stays there. */
export async function fetchSavedBooking(
  recordLocator: string,
  lastName?: string,
): Promise<Booking | undefined> {
  const { token } = await requestAccessToken(null);
  const outcome = await retrieve(token, recordLocator, lastName);
  void deleteAccessToken(token);
  return findBooking(outcome, parseSavedBooking);
}

/** Puts the same in state for a session of its own, which acts in the given role. Resolves to its token. */
export async function retrieveInNewSession({
  recordLocator,
  lastName,
  role,
}: Pick<TransferRecord, 'recordLocator' | 'lastName' | 'role'>): Promise<string> {
  const { token } = await requestAccessToken(null);
  let { error } = await retrieve(token, recordLocator, lastName);
  if (!error && role) {
    const body = { roleCode: role };
    ({ error } = await sendWithToken(token, 'v1/user/impersonate', { method: 'POST', body }));
  }
  if (error) throwRestError(error);
  return token;
}

function retrieve(token: string, recordLocator: string, lastName = '') {
  const name = new URLSearchParams({ recordlocator: recordLocator, lastname: lastName });
  return sendWithToken(token, `v2/booking/retrieve?${name}`);
}
