import { findJourney, isLiftStatusCheckedIn } from '@/model/bookings';
import type {
  Booking,
  BookingCheckInJourneyRequirements,
  BookingCheckInJourneyStatus,
} from '@/model/records';
import { throwNavitaireError } from '@/services/request';
import { checkInEndpoints, type CheckInRequest } from '@/services/reservations';
import { reduxStore, tripsChanged } from '@/state';

import { change, read } from '../common/requests';

// What follows is about the booking in state.

/** Who may check in by themselves, and which services keep others from it. */
export async function retrieveJourneyCheckinRequirementsStatelessAsync(
  journeyKey: string,
): Promise<BookingCheckInJourneyRequirements> {
  requireKey(journeyKey);
  return read(checkInEndpoints.getBookingCheckInJourneyRequirements, { journeyKey });
}

/** Who is checked in by now, and who has boarded. */
export async function retrievePassengersLiftStatusForJourneyAsync(
  journeyKey: string,
): Promise<BookingCheckInJourneyStatus> {
  requireKey(journeyKey);
  return read(checkInEndpoints.getBookingCheckInJourneyStatus, { journeyKey });
}

type LiftStatuses = Readonly<Record<string, readonly { status?: number }[]>>;

/** The same as the booking tells it: enough for whoever has just read that in state. */
export function getLiftStatuses(booking: Booking, journeyKey: string): LiftStatuses {
  const flights = findJourney(booking, journeyKey)?.segments ?? [];
  const people = flights.flatMap(({ passengerSegment }) => passengerSegment);
  return Object.fromEntries(
    booking.passengers.map(({ passengerKey = '' }) => [
      passengerKey,
      people
        .filter(person => person.passengerKey === passengerKey)
        .map(({ liftStatus }) => ({ status: liftStatus })),
    ]),
  );
}

function requireKey(journeyKey: string) {
  if (!journeyKey) throw new Error('The journey key must have a value.');
}

export const isPassengerCheckedIn = (passengerKey: string, statuses: LiftStatuses): boolean =>
  statuses[passengerKey]?.some(({ status }) => isLiftStatusCheckedIn(status)) ?? false;

/** Somebody may hold a pass for the first flight and be refused on the next one. */
export const isCheckedInOnAllFlights = (passengerKey: string, statuses: LiftStatuses): boolean => {
  const flights = statuses[passengerKey] ?? [];
  return flights.length > 0 && flights.every(({ status }) => isLiftStatusCheckedIn(status));
};

/** Takes effect at once. Look for selectees afterwards; if it fails, `isSpecialPaxError` tells whether trying again may help. */
export async function checkinPassengersForJourneyAsync(
  journeyKey: string,
  body: CheckInRequest['body'],
): Promise<void> {
  try {
    await change(
      checkInEndpoints.postBookingCheckInJourney,
      { journeyKey, body },
      throwNavitaireError,
    );
  } catch (failure) {
    // Perhaps only the answer was lost.
    const statuses = await retrievePassengersLiftStatusForJourneyAsync(journeyKey).catch(
      () => ({}),
    );
    const areCheckedIn = body.passengers.every(({ passengerKey }) =>
      isCheckedInOnAllFlights(passengerKey, statuses),
    );
    if (!areCheckedIn) throw failure;
  }
  reduxStore.dispatch(tripsChanged());
}

/** Of the journey's first flight, with the carrier's code. */
export function getFlightNumber(booking: Booking, journeyKey: string): string {
  const { identifier: flight } = findJourney(booking, journeyKey)?.segments[0] ?? {};
  const { carrierCode = '', identifier = '' } = flight ?? {};
  return carrierCode + identifier;
}
