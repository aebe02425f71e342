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
 * Finds out whether security wants to search somebody who has just checked in, which only the boarding passes tell. Whoever
 * it is has to see an agent and is checked out again; the others stay checked in, and the phone keeps their passes.
 *
 * Call it in a step of `withExpectedBooking`: with a relative's booking in state, nobody would seem to be checked in. When it
 * fails, nothing is known: repeat it alone, without another check-in.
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
  // An earlier attempt may have checked somebody out, and only its answer was lost.
  const statuses = getLiftStatuses(booking, journeyKey);
  const isAnyPassengerCheckedOut = !passengerKeys.every(key => isPassengerCheckedIn(key, statuses));
  return selectees.length > 0 || isAnyPassengerCheckedOut;
}

/** Their keys. The pass of an infant has that of the adult. */
const findSelectees = (passes: readonly BoardingPass[]) =>
  passes
    .filter(({ segments }) => segments.some(isSelectee))
    .map(({ passengerKey }) => passengerKey);

async function checkOut(journeyKey: string, passengerKeys: readonly string[]): Promise<void> {
  const body = { passengers: passengerKeys.map(passengerKey => ({ passengerKey })) };
  try {
    await change(checkInEndpoints.deleteBookingCheckInJourney, { journeyKey, body });
  } catch (failure) {
    // Perhaps only the answer was lost.
    const statuses = await retrievePassengersLiftStatusForJourneyAsync(journeyKey);
    if (passengerKeys.some(key => isPassengerCheckedIn(key, statuses))) throw failure;
  }
}
