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
 * Lets the airline assign seats to passengers who have none, while the traveller goes on. Some seconds later, the airline saves
 * the booking with these seats. The session's booking is then outdated and can no longer be saved, until `ensureAllHaveSeats` has
 * retrieved it again.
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
 * Tries to give a seat to all passengers on the journey of the check-in, and resolves to whether they all have one. This may take
 * some seconds, until the airline has saved the seats. Call it before the first change of the check-in, because the airline's save
 * would make earlier changes impossible to save.
 *
 * Throws `UnsavedChangesLost` if another device has cancelled the journey or removed a selected passenger, or if what was entered
 * is lost.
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
    // Whether or not the request has failed, the booking shows who has a seat now.
    const { booking: changed, failure } = await changeAndRead(() =>
      assignSeatsByNavitaire({ primaryPassengerKey, journeyKey, body }),
    );
    if (failure) logger.log(convertErrorToLoggerEvent('seatEverybody', failure));
    return areAllSeated(changed, journeyKey);
  });
}

/** How long to wait before each check of the saved booking. */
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

/** Whether all passengers have a seat. Also true on standby and on some staff fares, for which no seat is assigned in advance. */
function areAllSeated(booking: Booking, journeyKey: string): boolean {
  const journey = findJourney(booking, journeyKey);
  if (!journey) return false;
  return !shouldAssignSeats(journey) || allPassengersHaveSeats(journey);
}
