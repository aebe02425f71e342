import { mapBookingGraphResponseToMemory } from '@/cache';
import {
  type AddSeatRequest,
  type BookingQueryVariables,
  DeleteSeats,
  GetBookingPassengerSeats,
  SellSeats,
} from '@/graphql';
import { addTimespan, convertStringOffsetToTimespan, negateTimespan } from '@/model/dates';
import type { FlightStatus } from '@/model/enumerations';
import { isRestrictedBasedOnFlightStatus } from '@/model/bookings';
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

/** By passenger key: the unit key of a seat. */
type SeatChoices = Record<string, string>;

/** A seat map for each flight of a journey of the booking in state. */
export const fetchSeatMapByJourney = ({ journeyKey }: { journeyKey: string }) =>
  read(seatEndpoints.getSeatMapByJourney, { journeyKey });

/**
 * First gives up seats, then takes others, so that one passenger can have what another one leaves. When it fails, some
 * of it may be done: read the booking in state to learn who has lost a seat, and sell it back.
 */
export async function deleteAndSellSeats(
  seatsToSell: SeatChoices,
  seatsToDelete: SeatChoices,
  addSeatRequest: AddSeatRequest,
): Promise<void> {
  await changeEverySeat(seatsToDelete, seat => changeGraph(DeleteSeats, seat));
  await changeEverySeat(seatsToSell, seat => changeGraph(SellSeats, { ...seat, addSeatRequest }));
}

/** Fails only when nothing is under way any more: the caller then reads what has become of the seats. */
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

/** Charges other prices for the seats of the booking in state. */
export const overrideFees = (fees: FeeOverrides) => change(bookingEndpoints.putBookingFees, fees);

/** The airline's seat manager seats everybody who has no seat yet, and saves the booking by itself. */
export const assignSeatsByUsher = (request: SeatAssignPaxByPNRRequest) =>
  change(seatManagerEndpoints.seatAssignPaxByPNR, request);

/** The reservation system seats them, in the booking in state. */
export const assignSeatsByNavitaire = (request: AutomaticSeating) =>
  change(seatEndpoints.postAutoSeatAssignment, request);

/** Who sits where in the booking as it is saved. It holds nothing else. */
export async function getBookingPassengerSeats(traveller: BookingQueryVariables): Promise<Booking> {
  const response = await readGraph(GetBookingPassengerSeats, traveller);
  if (!response?.bookingsv2) throw new Error('The booking was not found');
  return mapBookingGraphResponseToMemory(response.bookingsv2);
}

/** Whether the time for choosing seats has come. */
export async function areSeatsAvailableAsync(
  utcDeparture: Date | undefined,
  flightStatus: FlightStatus | undefined,
): Promise<boolean> {
  if (!utcDeparture || isRestrictedBasedOnFlightStatus(flightStatus)) return false;
  const settings = await readOnce(seatEndpoints.getReserveFlightsSettings, undefined);
  // It is added to the departure: "-1.00:00:00" is a day before.
  const limit = convertStringOffsetToTimespan(settings.seatAssignmentTimeLimit);
  return utcDeparture < addTimespan(clock.now(), negateTimespan(limit));
}
