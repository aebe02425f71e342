import { requestAsApp } from './requestAsApp';

/** Adds a bag, or another extra, to the booking of the app's session. The app does not notice. */
export async function addUnpaidBag(place = 0) {
  const { data } = await requestAsApp('POST', 'v2/booking/ssrs/availability', {
    trips: [],
    passengerKeys: ['P-1'],
  });
  const { ssrKey } = data.journeySsrs[0].ssrs[place].passengersAvailability['P-1'];
  await requestAsApp('POST', 'v2/booking/ssrs', { keys: [{ ssrKey, count: 1, note: '' }] });
}
