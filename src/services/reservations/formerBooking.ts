import { mapBookingResponseToMemory } from '@/cache';
import type { Booking } from '@/model/records';
import { bookingSchema, checked } from '@/model/responses';

import {
  getHttpStatus,
  isBookingRefusal,
  type RequestFailure,
  throwRestError,
} from '../request/failures';
import { type Effect, TOKEN_TIMED_OUT } from '../request/nextStep';
import { persist } from '../request/persist';
import { type HttpRequest, send } from '../request/send';
import { RESERVATIONS_KEY, RESOURCE_RESENDS, RESOURCES_URL } from './resources';

/** With a token that the app no longer has. It is not renewed: a new one would hold another booking, or none. */
const ask = (token: string, effect: Effect, path: string, request?: Partial<HttpRequest>) =>
  persist({ effect, resends: RESOURCE_RESENDS }, () =>
    send({
      ...request,
      url: `${RESOURCES_URL}/${path}`,
      headers: { 'x-api-key': RESERVATIONS_KEY, Authorization: `Bearer ${token}` },
    }),
  );

const isOver = (failure: RequestFailure) =>
  getHttpStatus(failure) === TOKEN_TIMED_OUT || isBookingRefusal(failure);

const readBooking = checked(bookingSchema, mapBookingResponseToMemory);

/** What an earlier launch has left in state; nothing once its token has timed out. */
export async function getFormerBooking(token: string): Promise<Booking | undefined> {
  const outcome = await ask(token, 'read', 'v1/booking');
  if (!outcome.error) return readBooking(outcome.data, { endpoint: 'getFormerBooking' });
  if (isOver(outcome.error)) return undefined;
  return throwRestError(outcome.error);
}

/** The airline has answered, and does not save what was left in state. */
export class FormerBookingRefused extends Error {}

/** Saves it, also beside what somebody else has saved since. */
export async function saveFormerBooking(token: string): Promise<void> {
  const path = 'v3/booking?allowConcurrentChanges=true';
  const { error } = await ask(token, 'change', path, { method: 'PUT', body: {} });
  if (error && isOver(error)) throw new FormerBookingRefused();
  if (error) throwRestError(error);
}
