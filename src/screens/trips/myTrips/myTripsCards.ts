import { createCardList, type JourneyInformation } from '@/hooks/trips';
import { getCityName } from '@/model/flights';
import type { Airport, UserTrip } from '@/model/records';
import type { MyTripsCardData } from '@/widgets/trips';

export const createTripCards = () =>
  createCardList<MyTripsCardData>({
    sketchCard: buildFlightModel,
    /** Shows first what the traveller may do, then also how the flight stands at this moment. */
    async completeCard(trip, airports, show, inquire) {
      show(buildFlightModel(trip, airports, await inquire(trip, false)));
      show(buildFlightModel(trip, airports, await inquire(trip)));
    },
  });

/** Without the journey's facts, the card shows what is stored and waits for them. */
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
