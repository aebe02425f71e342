import { getCityName } from '@/model/flights';
import { flightAvailabilityJourneyToJourneyListItem, type ShownFlight } from '@/model/bookings';
import type { AvailableFlight, FlightAvailabilityLeg } from '@/model/records';
import { mapConcurrently } from '@/services/request';

import { loadIfPossible } from '../common/loads';
import { getJourneys } from '../flights/journeys';
import { getAirports } from '../reference/airports';
import { getJourneyLegs } from '../trips/journeyLegs';
import { buildLegQuery } from './operatingCarriers';

/** A flight on offer leg by leg, for those who want to know more than its card tells. */
export async function loadOfferDetails(flight: AvailableFlight): Promise<ShownFlight> {
  const { availableJourney, stopsCount, duration } = flight;
  const legs = availableJourney.segments.flatMap(segment => segment.legs);
  const [airports, known] = await Promise.all([
    getAirports(),
    mapConcurrently(legs, fetchJourneysIfPossible),
  ]);
  const journey = flightAvailabilityJourneyToJourneyListItem(availableJourney, known.flat());
  return {
    journeyLegs: await getJourneyLegs(journey),
    flightDetails: {
      departureCity: getCityName(flight.departureAirportId, airports),
      arrivalCity: getCityName(flight.arrivalAirportId, airports),
      stopsCount,
      duration,
      departureDate: availableJourney.scheduledTimeDeparture ?? '',
    },
  };
}

/** Without them the details tell what the offer itself knows. */
const fetchJourneysIfPossible = (leg: FlightAvailabilityLeg) =>
  loadIfPossible(getJourneys(buildLegQuery(leg)), []);
