import { fetchBusinessRulesByRecordLocator } from '@/hooks/businessRules';
import { fetchTripStatusByLegKeys } from '@/hooks/flights';
import { createCardList, getJourneyInfo, type JourneyInformation } from '@/hooks/trips';
import { getCityName } from '@/model/flights';
import type { Airport, UserTrip } from '@/model/records';
import type { MyTripsCardData } from '@/widgets/trips';

export const createTripCards = () =>
  createCardList<MyTripsCardData>({ sketchCard: buildFlightModel, completeCard });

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

/** Shows first what the traveller may do, then also how the flight stands at this moment. */
async function completeCard(
  trip: UserTrip,
  airports: readonly Airport[],
  show: (card: MyTripsCardData) => void,
) {
  const { booking, journey, legKeys } = trip;
  const [businessRules, legs] = await Promise.all([
    fetchBusinessRulesByRecordLocator(booking.recordLocator ?? ''),
    fetchTripStatusByLegKeys(legKeys),
  ]);
  for (const withLiveStatus of [false, true]) {
    const info = await getJourneyInfo(booking, journey, businessRules, legs, withLiveStatus);
    show(buildFlightModel(trip, airports, info));
  }
}
