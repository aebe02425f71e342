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

/** For each passenger of the session's booking, whether they can check in themselves, and which services prevent it. */
export async function retrieveJourneyCheckinRequirementsStatelessAsync(
  journeyKey: string,
): Promise<BookingCheckInJourneyRequirements> {
  requireKey(journeyKey);
  return read(checkInEndpoints.getBookingCheckInJourneyRequirements, { journeyKey });
}

/** For each passenger of the session's booking, whether they are checked in or have boarded, on each flight. */
export async function retrievePassengersLiftStatusForJourneyAsync(
  journeyKey: string,
): Promise<BookingCheckInJourneyStatus> {
  requireKey(journeyKey);
  return read(checkInEndpoints.getBookingCheckInJourneyStatus, { journeyKey });
}

type LiftStatuses = Readonly<Record<string, readonly { status?: number }[]>>;

/** The check-in statuses by passenger key, taken from a booking that was just read. This saves a request. */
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

/** A passenger may be checked in for the first flight and refused on the next one. */
export const isCheckedInOnAllFlights = (passengerKey: string, statuses: LiftStatuses): boolean => {
  const flights = statuses[passengerKey] ?? [];
  return flights.length > 0 && flights.every(({ status }) => isLiftStatusCheckedIn(status));
};

/**
 * Checks in passengers of the session's booking. This takes effect without a commit. Call `checkForSelecteePassengersAsync`
 * afterwards. If this throws, `isSpecialPaxError` returns whether a passenger has to check in at the airport.
 */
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
    // The passengers may be checked in although the response was lost.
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

/** The number of the journey's first flight, with the carrier code. */
export function getFlightNumber(booking: Booking, journeyKey: string): string {
  const { identifier: flight } = findJourney(booking, journeyKey)?.segments[0] ?? {};
  const { carrierCode = '', identifier = '' } = flight ?? {};
  return carrierCode + identifier;
}
