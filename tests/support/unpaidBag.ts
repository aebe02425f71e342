/*
 * Borrows the token of the latest recorded request for the booking, asks which extras are on
 * offer, and adds the first one for passenger "P-1" under the key from that answer.
 */
import { serviceDirectory } from '../../sandbox/directory';
import { getRequests } from './airline';

/** Adds a bag to the booking that the app has in state, without a word to the app. */
export async function addUnpaidBag() {
  const { url, apiKey } = serviceDirectory(airline).services.reservations;
  // The path has to end in "/booking" or "/booking/retrieve", so "/v2/booking/ssrs" does not
  // count.
  const lastReading = (await getRequests()).findLast(({ path }) =>
    /\/v\d\/booking(\/retrieve)?$/.test(path),
  );
  const ask = async (path: string, body: object) => {
    const response = await fetch(`${url}/api/nsk/v2/booking/${path}`, {
      method: 'POST',
      body: JSON.stringify(body),
      headers: { 'x-api-key': apiKey, authorization: `Bearer ${lastReading?.token}` },
    });
    // Fails here with the airline's own answer, before a missing offer can cause a less telling
    // error.
    if (!response.ok) throw new Error(await response.text());
    return response;
  };

  const offers = await ask('ssrs/availability', { trips: [], passengerKeys: ['P-1'] });
  const { data } = await offers.json();
  const { ssrKey } = data.journeySsrs[0].ssrs[0].passengersAvailability['P-1'];
  await ask('ssrs', { keys: [{ ssrKey, count: 1, note: '' }] });
}
