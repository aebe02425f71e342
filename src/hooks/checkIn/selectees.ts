import type { Booking, BookingJourney } from '@/model/records';
import { fanOut } from '@/services/request';
import { checkInEndpoints } from '@/services/reservations';

import { requestBoardingPasses } from '../boardingPasses/issuedPasses';
import { isSelectee } from '../boardingPasses/screening';
import { change } from '../common/requests';
import {
  findJourney,
  isPassengerCheckedIn,
  retrievePassengersLiftStatusForJourneyAsync,
} from './journeyCheckIn';

/**
 * Whether some of the passengers who have just checked in are to be searched, which only their boarding passes tell. They
 * have to go to an agent and are checked out again, while the others stay checked in. Call it in a step of
 * `withOwnBooking`: with a relative's booking in state, nobody would seem to be checked in. When it fails, nothing is
 * known: repeat it alone, without another check-in.
 */
export async function checkForSelecteePassengersAsync(
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
): Promise<boolean> {
  const journey = findJourney(booking, journeyKey);
  if (!journey) throw new Error('The booking has no such journey');

  const checkedIn = await findCheckedIn(journeyKey, passengerKeys);
  const selectees = await findSelectees(booking, journey, checkedIn);
  if (selectees.length > 0) await checkOut(journeyKey, selectees);
  // The others were checked out by a search whose answer was lost.
  const hasSearchedBefore = checkedIn.length < passengerKeys.length;
  return selectees.length > 0 || hasSearchedBefore;
}

async function findCheckedIn(
  journeyKey: string,
  passengerKeys: readonly string[],
): Promise<string[]> {
  const statuses = await retrievePassengersLiftStatusForJourneyAsync(journeyKey);
  return passengerKeys.filter(passengerKey => isPassengerCheckedIn(passengerKey, statuses));
}

async function findSelectees(
  booking: Booking,
  journey: BookingJourney,
  passengerKeys: readonly string[],
): Promise<string[]> {
  const passengers = booking.passengers.filter(({ passengerKey = '' }) =>
    passengerKeys.includes(passengerKey),
  );
  const selectees = await fanOut(passengers, async passenger => {
    const wanted = { booking, journey, passenger, skipLogHistory: true };
    const passes = await requestBoardingPasses(wanted);
    const isSelected = passes.some(({ segments }) => segments.some(isSelectee));
    return isSelected && passenger.passengerKey ? [passenger.passengerKey] : [];
  });
  return selectees.flat();
}

async function checkOut(journeyKey: string, passengerKeys: readonly string[]): Promise<void> {
  const body = { passengers: passengerKeys.map(passengerKey => ({ passengerKey })) };
  try {
    await change(checkInEndpoints.deleteBookingCheckInJourney, { journeyKey, body });
  } catch (failure) {
    // Perhaps only the answer was lost.
    const stillCheckedIn = await findCheckedIn(journeyKey, passengerKeys);
    if (stillCheckedIn.length > 0) throw failure;
  }
}
