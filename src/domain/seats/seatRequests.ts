import { mapBookingGraphResponseToMemory } from '@/cache';
import {
  type AddSeatRequest,
  type BookingQueryVariables,
  DeleteSeats,
  GetBookingPassengerSeats,
  SellSeats,
} from '@/graphql';
import { isRestrictedBasedOnFlightStatus } from '@/model/bookings';
import { addTimespan, convertStringOffsetToTimespan, negateTimespan } from '@/model/dates';
import type { FlightStatus } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { clock } from '@/platform/clock';
import { type SeatAssignPaxByPNRRequest, seatManagerEndpoints } from '@/services/airline';
import {
  type AutomaticSeating,
  bookingEndpoints,
  type FeeOverrides,
  seatEndpoints,
} from '@/services/reservations';

import { change, changeGraph, read, readGraph, readOnce } from '../common/requests';

/** The unit key of a seat for each passenger key. */
type SeatChoices = Record<string, string>;

/** A seat map for each flight of a journey of the session's booking. */
export const fetchSeatMapByJourney = ({ journeyKey }: { journeyKey: string }) =>
  read(seatEndpoints.getSeatMapByJourney, { journeyKey });

/**
 * Deletes seats before it sells others, so that passengers can exchange theirs. If this throws, some passengers may be without a
 * seat: read the session's booking to find them, and sell their seats to them again.
 */
export async function deleteAndSellSeats(
  seatsToSell: SeatChoices,
  seatsToDelete: SeatChoices,
  addSeatRequest: AddSeatRequest,
): Promise<void> {
  await changeEverySeat(seatsToDelete, seat => changeGraph(DeleteSeats, seat));
  await changeEverySeat(seatsToSell, seat => changeGraph(SellSeats, { ...seat, addSeatRequest }));
}

/** Throws only after all requests have ended, because the caller then reads which seats have changed. */
async function changeEverySeat(
  seats: SeatChoices,
  changeSeat: (seat: { passengerKey: string; unitKey: string }) => Promise<unknown>,
): Promise<void> {
  const changes = Object.entries(seats).map(([passengerKey, unitKey]) =>
    changeSeat({ passengerKey, unitKey }),
  );
  await Promise.allSettled(changes);
  await Promise.all(changes);
}

/** Sets other prices for fees of the session's booking. */
export const overrideFees = (fees: FeeOverrides) => change(bookingEndpoints.putBookingFees, fees);

/** The airline's seat manager assigns a seat to all passengers who have none. With `commitBooking`, it also saves the booking. */
export const assignSeatsByUsher = (request: SeatAssignPaxByPNRRequest) =>
  change(seatManagerEndpoints.seatAssignPaxByPNR, request);

/** The reservation system assigns the seats in the session's booking, which then has to be saved. */
export const assignSeatsByNavitaire = (request: AutomaticSeating) =>
  change(seatEndpoints.postAutoSeatAssignment, request);

/** The saved booking, with nothing but its journeys and seats. */
export async function getBookingPassengerSeats(traveller: BookingQueryVariables): Promise<Booking> {
  const response = await readGraph(GetBookingPassengerSeats, traveller);
  if (!response?.bookingsv2) throw new Error('The booking was not found');
  return mapBookingGraphResponseToMemory(response.bookingsv2);
}

/**
 * Whether the departure is close enough for choosing seats. False if the flight is cancelled or flown, or if its status is
 * unknown.
 */
export async function areSeatsAvailableAsync(
  utcDeparture: Date | undefined,
  flightStatus: FlightStatus | undefined,
): Promise<boolean> {
  if (!utcDeparture || isRestrictedBasedOnFlightStatus(flightStatus)) return false;
  const settings = await readOnce(seatEndpoints.getReserveFlightsSettings, undefined);
  // The limit is an offset to the departure: "-1.00:00:00" means one day before it.
  const limit = convertStringOffsetToTimespan(settings.seatAssignmentTimeLimit);
  return utcDeparture < addTimespan(clock.now(), negateTimespan(limit));
}
