import { SeatAssignmentMode } from '@/model/enumerations';
import {
  allPassengersHaveSeats,
  findJourney,
  getPassengerKeys,
  shouldAssignSeats,
} from '@/model/bookings';
import type { Booking, BookingJourney } from '@/model/records';
import { noop, sleep } from '@/model/utilities';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { checkInSaved, getCheckIn, reduxStore } from '@/state';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { reloadBooking } from '../bookings/retrieveBooking';
import {
  assignSeatsByNavitaire,
  assignSeatsByUsher,
  getBookingPassengerSeats,
} from '../seats/seatRequests';
import {
  hasUnsavedCheckInChanges,
  changeAndRead,
  hasSelectedPassengerLeft,
  requireOngoingCheckIn,
  withCheckInBooking,
} from './withCheckInBooking';

/**
 * Lets the airline seat those who have no seat while the traveller goes on. It saves the booking by itself, seconds
 * later: from then on the one in state is out of date and cannot be saved any more. `ensureAllHaveSeats` mends that.
 */
export function assignSeatsInBackground({ recordLocator }: Booking, journey: BookingJourney): void {
  if (!recordLocator || !shouldAssignSeats(journey) || allPassengersHaveSeats(journey)) return;
  const flightDetails = journey.segments.flatMap(({ identifier, legs }) =>
    legs.flatMap(({ designator }) => {
      const { origin, destination, departure } = designator ?? {};
      const flightNumber = identifier?.identifier;
      if (!flightNumber || !origin || !destination || !departure) return [];
      return { flightNumber, deptDate: departure, origin, destination };
    }),
  );
  assignSeatsByUsher({ recordLocator, flightDetails, commitBooking: true }).catch(noop);
}

/**
 * Sees to it that everybody on the journey of the check-in under way has a seat, and answers whether they have. Ask for it
 * before the first change: it may take some seconds until the airline has saved the seats. It fails with
 * `UnsavedChangesLost` when somebody else has cancelled the journey, or taken somebody out of the booking.
 */
export async function ensureAllHaveSeats(): Promise<boolean> {
  const checkIn = getCheckIn(reduxStore.getState());
  const { booking, journeyKey = '', selectedPaxKeys } = checkIn;
  if (!booking) throw new Error('There is no check-in');
  if (areAllSeated(booking, journeyKey)) return true;

  if (!hasUnsavedCheckInChanges()) {
    await waitForSeats(booking, journeyKey);
    requireOngoingCheckIn(checkIn);
    const saved = await reloadBooking(booking);
    reduxStore.dispatch(checkInSaved(saved));
    if (!findJourney(saved, journeyKey) || hasSelectedPassengerLeft(checkIn)) {
      throw new UnsavedChangesLost(saved);
    }
    if (areAllSeated(saved, journeyKey)) return true;
  }

  return withCheckInBooking(async inState => {
    const [primaryPassengerKey = ''] = selectedPaxKeys;
    const seatedNearPrimary = getPassengerKeys(inState);
    const seatAssignmentMode = SeatAssignmentMode.PreSeatAssignment;
    const body = { seatAssignmentMode, seatedNearPrimary, waiveFee: true };
    // Refused or without an answer: the booking tells who has a seat now.
    const { booking: changed, failure } = await changeAndRead(() =>
      assignSeatsByNavitaire({ primaryPassengerKey, journeyKey, body }),
    );
    if (failure) logger.log(convertErrorToLoggerEvent('seatEverybody', failure));
    return areAllSeated(changed, journeyKey);
  });
}

/** Before each look at the saved booking. */
const PAUSES_MS = [0, 5000, 5000];

async function waitForSeats(
  { recordLocator = '', passengers }: Booking,
  journeyKey: string,
): Promise<void> {
  const { first: firstName = '', last: lastName = '' } = passengers[0]?.name ?? {};
  for (const pause of PAUSES_MS) {
    await sleep(pause);
    const isDone = await getBookingPassengerSeats({ recordLocator, firstName, lastName }).then(
      saved => areAllSeated(saved, journeyKey) || !findJourney(saved, journeyKey),
      () => false,
    );
    if (isDone) return;
  }
}

/** Whoever travels only if a seat is left over needs none. */
function areAllSeated(booking: Booking, journeyKey: string): boolean {
  const journey = findJourney(booking, journeyKey);
  if (!journey) return false;
  return !shouldAssignSeats(journey) || allPassengersHaveSeats(journey);
}
