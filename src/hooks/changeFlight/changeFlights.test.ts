/** @sandbox */
import { ChangeOptionEnum, FlightDirection } from '@/model/enumerations';
import type { FlightModification } from '@/model/records';
import { getChangeFlight, reduxStore } from '@/state';

import { beginAnew, misbehave } from '../../../tests/support/airline';
import { loadBookingDetails } from '../bookingDetails/loadBookingDetails';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { changeFlights } from './changeFlights';

const { NoChange, Cancel } = ChangeOptionEnum;

beforeEach(beginAnew);

/** What somebody who has opened a booking wants of its flights, out and back. */
async function want(recordLocator: string, ...options: ChangeOptionEnum[]) {
  const { userTrips } = await fetchBookingRetrieve(recordLocator, undefined, 'Reed');
  const details = await loadBookingDetails(userTrips, true);
  if (!details) throw new Error(`${recordLocator} has no flights`);
  const modifications = options.flatMap((option, place): FlightModification[] => {
    const flight = details.trips[place]?.changeFlightCard;
    const direction = place === 0 ? FlightDirection.Outbound : FlightDirection.Inbound;
    return flight ? [{ direction, flight, option }] : [];
  });
  return { booking: details.booking, modifications };
}

test('a second attempt begins anew, since the first may have been done', async () => {
  const { booking, modifications } = await want('RETURN', Cancel, NoChange);
  await misbehave({ path: 'FlightChange', kind: 'cutAfter' });
  await expect(changeFlights(booking, modifications)).rejects.toThrow();
  expect(getChangeFlight(reduxStore.getState())).toEqual({});

  const changed = await changeFlights(booking, modifications);
  const [out, back] = booking.journeys;
  expect(changed.journeys).toEqual([back]);
  expect(getChangeFlight(reduxStore.getState())).toEqual({
    originalBooking: { ...booking, retrievedAt: expect.any(Number) },
    changeOptionSelection: { [out?.journeyKey ?? '']: Cancel, [back?.journeyKey ?? '']: NoChange },
  });
});

test('what the airline refuses is a failure, and so is a flight that the booking no longer has', async () => {
  const { booking, modifications } = await want('RETURN', Cancel);
  const gone = modifications.map(it => ({ ...it, flight: { ...it.flight, journeyKey: 'gone' } }));
  await expect(changeFlights(booking, gone)).rejects.toThrow('no longer in its booking');

  const basics = await want('BASICS', Cancel);
  await expect(changeFlights(basics.booking, basics.modifications)).rejects.toThrow('not change');
});
