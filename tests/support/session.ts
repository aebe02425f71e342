import { Cache, CacheWriteMode } from '../../src/cache';
import { settings } from '../../src/platform/settings';
import { travellerTokens } from '../../src/services/session';
import { reduxStore } from '../../src/state';
import { makeBooking } from './bookings';

async function sendToAirline(method: string, path: string, authorization = ''): Promise<Response> {
  const { url, apiKey } = settings.services.reservations;
  const headers = { 'x-api-key': apiKey, authorization };
  return fetch(`${url}/api/nsk/${path}`, { method, headers });
}

/** Ends the app's session at the airline, as after twenty idle minutes. */
export async function endTokenAtAirline() {
  const { token } = reduxStore.getState().authenticationState;
  await sendToAirline('DELETE', 'v1/token', token?.token);
}

/** The role of the app's session: "MCHI" for the check-in, "MANO" by default. */
export async function fetchActingRole(): Promise<string> {
  const answer = await sendToAirline('GET', 'v1/user/impersonate', await travellerTokens.get());
  return (await answer.json()).data.acting.roleCode;
}

export const storeTrip = () =>
  Cache.beginLoad().write(transaction =>
    transaction.create('CacheBooking', makeBooking(), CacheWriteMode.LOOSE),
  );
export const countTrips = async () => (await Cache.objects('CacheBooking')).length;
