import { flightAvailabilityJourneyToJourneyListItem, type ShownFlight } from '@/model/bookings';
import { getCityName } from '@/model/flights';
import type { AvailableFlight, FlightAvailabilityLeg } from '@/model/records';
import { mapConcurrently } from '@/services/request';

import { loadIfPossible } from '../common/loads';
import { getJourneys } from '../flights/journeys';
import { getAirports } from '../reference/airports';
import { getJourneyLegs } from '../trips/journeyLegs';
import { buildLegQuery } from './operatingCarriers';

/** The details of an offered flight, leg by leg. */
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

/** If the journeys cannot be loaded, the details show only what the offer contains. */
const fetchJourneysIfPossible = (leg: FlightAvailabilityLeg) =>
  loadIfPossible(getJourneys(buildLegQuery(leg)), []);
