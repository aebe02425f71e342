import { retrieveInStateBooking } from '../../src/domain/bookings/bookingInState';
import { change, read } from '../../src/domain/common/requests';
import type { Booking } from '../../src/model/records';
import { ssrEndpoints } from '../../src/services/reservations';

/** Adds an extra, such as a bag, to the session's booking, with the app's own requests. Resolves to the changed booking. */
export async function addExtra(ssrCode: string): Promise<Booking> {
  const { journeySsrs } = await read(ssrEndpoints.postBookingSsrsAvailability, {
    trips: [],
    passengerKeys: ['P-1'],
  });
  const offer = journeySsrs.flatMap(({ ssrs }) => ssrs).find(ssr => ssr.ssrCode === ssrCode);
  const ssrKey = offer?.passengersAvailability['P-1']?.ssrKey ?? '';
  await change(ssrEndpoints.postBookingSsr, { keys: [{ ssrKey, count: 1, note: '' }] });
  return retrieveInStateBooking();
}
