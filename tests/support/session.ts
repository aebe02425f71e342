import { Cache, CacheWriteMode } from '../../src/cache';
import { settings } from '../../src/platform/settings';
import { reduxStore } from '../../src/state';
import { makeBooking } from './bookings';

/** As after twenty idle minutes. */
export async function endTokenAtAirline() {
  const { url, apiKey } = settings.services.reservations;
  const { token } = reduxStore.getState().authenticationState;
  const headers = { 'x-api-key': apiKey, authorization: `${token?.token}` };
  await fetch(`${url}/api/nsk/v1/token`, { method: 'DELETE', headers });
}

export const storeTrip = () =>
  Cache.beginLoad().write(transaction =>
    transaction.create('CacheBooking', makeBooking(), CacheWriteMode.LOOSE),
  );
export const countTrips = async () => (await Cache.objects('CacheBooking')).length;
