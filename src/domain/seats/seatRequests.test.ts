/** @sandbox */
import { SeatAssignmentMode } from '@/graphql';
import { FlightStatus } from '@/model/enumerations';
import type { Booking } from '@/model/records';

import { injectFault } from '../../../tests/support/airline';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import { areSeatsAvailableAsync, deleteAndSellSeats } from './seatRequests';

const getSeats = ({ journeys }: Booking) =>
  (journeys[0]?.segments[0]?.passengerSegment ?? []).map(({ seats }) => seats[0]);

test("passengers can exchange seats, and after a failure the session's booking shows who has lost theirs", async () => {
  const booking = await fetchBookingRetrieveAsBooking('FAMILY', 'Reed');
  const [parent, child] = getSeats(booking).map(seat => seat?.unitKey ?? '');
  const held = { 'P-1': `${parent}`, 'P-2': `${child}` };
  const exchanged = { 'P-1': `${child}`, 'P-2': `${parent}` };
  const request = {
    seatAssignmentMode: SeatAssignmentMode.PreSeatAssignment,
    journeyKey: booking.journeys[0]?.journeyKey,
  };
  const readSeats = async () =>
    getSeats(await retrieveInStateBooking()).map(seat => seat?.unitDesignator);

  await deleteAndSellSeats(exchanged, held, request);
  expect(await readSeats()).toEqual(['20B', '20A', undefined]);

  await injectFault({ path: 'graph/SellSeats', kind: 'status', status: 503 });
  await expect(deleteAndSellSeats(held, exchanged, request)).rejects.toThrow();
  expect((await readSeats()).filter(Boolean)).toHaveLength(1);
});

const HOUR_MS = 3_600_000;

test.each([
  [23, FlightStatus.Delayed, true],
  [25, FlightStatus.Delayed, false],
  [23, FlightStatus.Cancelled, false],
])('%p hours before a flight with the status %p, seats can be chosen: %p', async (...row) => {
  const [hours, status, expected] = row;
  const departure = new Date(Date.now() + hours * HOUR_MS);
  expect(await areSeatsAvailableAsync(departure, status)).toBe(expected);
});
