import { findJourney } from '@/model/bookings';
import type { BoardingPass } from '@/model/records';
import { checkInEndpoints } from '@/services/reservations';

import { refreshPasses } from '../boardingPasses/refreshPasses';
import { isSelectee } from '../boardingPasses/screening';
import { change } from '../common/requests';
import {
  getLiftStatuses,
  isPassengerCheckedIn,
  retrievePassengersLiftStatusForJourneyAsync,
} from './journeyCheckIn';
import { fetchSavedCheckInBooking } from './withCheckInBooking';

/**
 * Resolves to whether one of the passengers has to see an agent because security wants to search them. Only the boarding passes
 * show this. These passengers are checked out again. The others stay checked in, and their passes are stored.
 *
 * Call this in a step of `withExpectedBooking`: outside of one, the session could have another booking for the same flight, and
 * the passengers would seem to be checked out. If this throws, call it again without repeating the check-in.
 */
export async function checkForSelecteePassengersAsync(
  journeyKey: string,
  passengerKeys: readonly string[],
): Promise<boolean> {
  const booking = await fetchSavedCheckInBooking();
  const journey = findJourney(booking, journeyKey);
  if (!journey) throw new Error('The booking has no such journey');

  const { passes, failures } = await refreshPasses(booking, journey, {
    skipLogHistory: true,
    choosePassesToStore: issued =>
      issued.filter(({ passengerKey }) => !findSelectees(issued).includes(passengerKey)),
  });
  const failure = failures.find(({ passenger }) =>
    passengerKeys.includes(passenger.passengerKey ?? ''),
  );
  if (failure) throw failure.error;

  const selectees = passengerKeys.filter(key => findSelectees(passes).includes(key));
  if (selectees.length > 0) await checkOut(journeyKey, selectees);
  // An earlier attempt may have checked out a passenger although its response was lost.
  const statuses = getLiftStatuses(booking, journeyKey);
  const isAnyPassengerCheckedOut = !passengerKeys.every(key => isPassengerCheckedIn(key, statuses));
  return selectees.length > 0 || isAnyPassengerCheckedOut;
}

/** The keys of the passengers to be searched. The pass of an infant has the key of the adult. */
const findSelectees = (passes: readonly BoardingPass[]) =>
  passes
    .filter(({ segments }) => segments.some(isSelectee))
    .map(({ passengerKey }) => passengerKey);

async function checkOut(journeyKey: string, passengerKeys: readonly string[]): Promise<void> {
  const body = { passengers: passengerKeys.map(passengerKey => ({ passengerKey })) };
  try {
    await change(checkInEndpoints.deleteBookingCheckInJourney, { journeyKey, body });
  } catch (failure) {
    // The passengers may be checked out although the response was lost.
    const statuses = await retrievePassengersLiftStatusForJourneyAsync(journeyKey);
    if (passengerKeys.some(key => isPassengerCheckedIn(key, statuses))) throw failure;
  }
}
