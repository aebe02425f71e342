import { CountryCode } from '@/model/enumerations';
import type { Booking, BookingJourney, CheckInKnowledge } from '@/model/records';

import { getSessionUser } from '../account/memberSession';
import { fetchTravelDocuments } from '../account/memberTravelDocuments';
import { withBookingInState } from '../bookings/withExpectedBooking';
import { loadIfPossible } from '../common/loads';
import { retrievePassengerTypesStatelessAsync } from '../reference/passengerTypes';
import { fetchStation } from '../reference/stations';
import { retrieveJourneyCheckinRequirementsStatelessAsync } from './journeyCheckIn';

/**
 * Loads what the steps need besides the booking, so that they open without further requests. The check-in can begin without the
 * passenger types (which contain the age limits) and without the member's documents. If other data cannot be loaded, this throws.
 */
export async function loadCheckInKnowledge(
  booking: Booking,
  journey: BookingJourney,
): Promise<CheckInKnowledge> {
  const isTransborder = journey.segments.some(({ international }) => international);
  const [requirements, passengerTypes, memberDocuments, isTravellingToUS] = await Promise.all([
    withBookingInState(booking, () =>
      retrieveJourneyCheckinRequirementsStatelessAsync(journey.journeyKey ?? ''),
    ),
    loadIfPossible(retrievePassengerTypesStatelessAsync(), []),
    loadIfPossible(fetchMemberDocuments(), []),
    isTransborder && endsInUnitedStates(journey),
  ]);
  return { requirements, passengerTypes, memberDocuments, isTransborder, isTravellingToUS };
}

const fetchMemberDocuments = async () => ((await getSessionUser()) ? fetchTravelDocuments() : []);

async function endsInUnitedStates({ segments }: BookingJourney): Promise<boolean> {
  const station = await fetchStation(segments.at(-1)?.designator?.destination ?? '');
  return station.locationDetails.countryCode === CountryCode.US;
}
