import type { Booking } from '@/model/records';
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
 * Whether some of the passengers are to be searched, which only their boarding passes tell. They have to go to an agent:
 * on request they are checked out again, while the others stay checked in. When it fails, nothing is known: repeat it
 * alone, without another check-in.
 */
export async function checkForSelecteePassengersAsync(
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
  checksOut = false,
): Promise<boolean> {
  const journey = findJourney(booking, journeyKey);
  if (!journey) throw new Error('The booking has no such journey');

  const statuses = await retrievePassengersLiftStatusForJourneyAsync(journeyKey);
  const passengers = booking.passengers.filter(
    ({ passengerKey = '' }) =>
      passengerKeys.includes(passengerKey) && isPassengerCheckedIn(passengerKey, statuses),
  );
  const passes = await requestBoardingPasses({ journey, passengers, skipLogHistory: true });
  const selectees = new Set(
    passes
      .filter(({ segments }) => segments.some(isSelectee))
      .flatMap(({ passengerKey }) => passengerKey ?? []),
  );
  if (checksOut && selectees.size > 0) {
    const body = { passengers: Array.from(selectees, passengerKey => ({ passengerKey })) };
    await change(checkInEndpoints.deleteBookingCheckInJourney, { journeyKey, body });
  }
  return selectees.size > 0;
}
