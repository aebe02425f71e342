import { isTripActive } from '@/domain/eligibility';
import { createCardList, type JourneyInformation } from '@/domain/trips';
import { isDeparturePast } from '@/model/bookings';
import { getCityName } from '@/model/flights';
import type { Airport, UserTrip } from '@/model/records';
import type { MyTripsCardData } from '@/widgets/trips';

export const createMyTripsCards = () =>
  createCardList<MyTripsCardData>({
    buildInitialCard: buildFlightModel,
    completeCard: (trip, airports, show, loadTripInfo) =>
      loadTripInfo(trip, info => show(buildFlightModel(trip, airports, info))),
    hasPass: ({ boardingPassAvailable, status, trip }) =>
      boardingPassAvailable && isTripActive(status) && !isDeparturePast(trip.lastDeparture),
  });

/** Without `journey`, the card shows the stored trip, and that the rest is loading. */
function buildFlightModel(
  trip: UserTrip,
  airports: readonly Airport[],
  journey?: JourneyInformation,
): MyTripsCardData {
  return {
    trip,
    loading: journey === undefined,
    error: false,
    destinationAirportName: getCityName(trip.destination, airports, true) || undefined,
    status: journey?.status,
    boardingPassAvailable: journey?.boardingPassAvailable ?? false,
    isAvailableForCheckin: journey?.isAvailableForCheckin ?? false,
    isPastCutOff: journey?.isPastCutOff ?? false,
  };
}
