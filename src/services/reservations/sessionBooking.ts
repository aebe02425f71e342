import type { Booking } from '@/model/records';
import { noop } from '@/model/utilities';
import type { TransferRecord, TransferRequest } from '@/platform/keychain';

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
import { type HttpRequest, send } from '../request/send';
import { sendWithRetries } from '../request/sendWithRetries';
import { deleteAccessToken, requestAccessToken } from '../session/accessTokens';
import { travellerTokens } from '../session/session';
import { hasBooking, parseBookingInState, parseSavedBooking } from './bookingEndpoints';
import { RESERVATIONS_API_KEY, RESOURCE_RESENDS, RESOURCES_URL } from './resources';
import { type CardFields, serializeCardFields } from './transferRequests';

/**
 * Sends a request in the session of the given token, even if the app no longer uses that session. Never renews the token, because
 * a new session would have another booking, or none. Pass a `request` to change something.
 */
const sendWithToken = (token: string, path: string, request?: Partial<HttpRequest>) =>
  sendWithRetries({ effect: request ? 'change' : 'read', resends: RESOURCE_RESENDS }, () =>
    send({
      ...request,
      url: `${RESOURCES_URL}/${path}`,
      headers: { 'x-api-key': RESERVATIONS_API_KEY, Authorization: `Bearer ${token}` },
    }),
  ).finally(request ? markReadsOutdated : noop);

/** Undefined if the token has timed out, or if its session has no booking. */
export async function fetchSessionBooking(token: string): Promise<Booking | undefined> {
  const outcome = await sendWithToken(token, 'v1/booking');
  const hasTimedOut = outcome.error && getHttpStatus(outcome.error) === TOKEN_TIMED_OUT;
  return hasTimedOut ? undefined : findBooking(outcome, parseBookingInState);
}

/** Undefined if the airline responds that there is no such booking. Throws if the request fails. */
function findBooking(
  { data, error }: { data?: unknown; error?: RequestFailure },
  parseBooking: (response: unknown) => Booking,
): Booking | undefined {
  const isNone = error ? isBookingRefusal(error) : !hasBooking(data);
  if (isNone) return undefined;
  return error ? throwRestError(error) : parseBooking(data);
}

/** The airline has refused a transfer, and no money has moved. */
export class TransferRefused extends Error {
  override name = 'TransferRefused';
}

const GATEWAY_TIMED_OUT = 504;

/**
 * Only a refusal with the airline's own reasons shows that no money has moved, unless its status is a gateway timeout. After any
 * other failure, the money may still move.
 */
function throwTransferError(failure: RequestFailure): never {
  const hasReasons = transformNavitaireEndpointErrorResponse(failure).length > 0;
  if (hasReasons && getHttpStatus(failure) !== GATEWAY_TIMED_OUT) {
    throw new TransferRefused(getRestErrorMessage(failure));
  }
  throwRestError(failure);
}

/** The response does not show whether a card was charged. The booking does. */
export async function sendTransfer(
  token: string,
  { url, method, body }: TransferRequest,
  card?: CardFields,
): Promise<void> {
  const sent = card ? { ...body, paymentFields: serializeCardFields(card) } : body;
  const { error } = await sendWithToken(token, url, { method, body: sent });
  if (error) throwTransferError(error);
}

/** Resolves to false if the airline refuses. The booking is then not saved. */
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

/**
 * The saved booking, or undefined if none has this record locator and name. Reads it in a session of its own, so the traveller's
 * session keeps its booking.
 */
export async function fetchSavedBooking(
  recordLocator: string,
  lastName?: string,
): Promise<Booking | undefined> {
  const { token } = await requestAccessToken(null);
  const outcome = await retrieve(token, recordLocator, lastName);
  void deleteAccessToken(token);
  return findBooking(outcome, parseSavedBooking);
}

/** Retrieves a booking into a new session, which acts in the given role. Resolves to the token of that session. */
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
