import { convertToTimeZone, getDuration } from '@/model/dates';
import type { FlightStatus } from '@/model/enumerations';
import { bookingJourneyToJourneyListItem, type ShownFlight } from '@/model/questions';
import type { UserTrip } from '@/model/records';

import { getExpectedTimes } from '../flights/legNews';
import { fetchTripNews } from '../flights/tripNews';
import { getTimeZone } from '../reference/stations';
import { getLegStatus } from './flightStatus';
import { getJourneyLegs } from './journeyLegs';

interface TripCard {
  trip: UserTrip;
  departureCity: string;
  arrivalCity: string;
  status?: FlightStatus;
}

/** The flights of a trip one by one, for those who want to know more than its card tells. */
export async function loadFlightDetails({ trip, ...card }: TripCard): Promise<ShownFlight> {
  const segments = trip.connectedJourneys.flatMap(connected => connected.segments);
  const news = await fetchTripNews(trip);
  const findNews = (legKey: string | undefined) => news.find(leg => leg.legKey === legKey);
  const [legs, originTimeZone, destinationTimeZone] = await Promise.all([
    getJourneyLegs(
      bookingJourneyToJourneyListItem({ ...trip.journey, segments }),
      async ({ legKey }) => findNews(legKey),
    ),
    getTimeZone(trip.origin),
    getTimeZone(trip.destination),
  ]);
  const { departure, arrival } = getExpectedTimes(trip, news);
  return {
    journeyLegs: legs.map(leg => {
      const told = findNews(leg.legKey);
      return { ...leg, flightStatus: told && (getLegStatus(leg, told) ?? null) };
    }),
    journey: trip.journey,
    flightDetails: {
      departureCity: card.departureCity,
      arrivalCity: card.arrivalCity,
      stopsCount: legs.length - 1,
      duration: getDuration(
        convertToTimeZone(originTimeZone, departure),
        convertToTimeZone(destinationTimeZone, arrival),
      ),
      status: card.status,
      departureDate: trip.departure,
    },
  };
}
