import type { FlightStatus } from '@/model/enumerations';
import { bookingJourneyToJourneyListItem, type ShownFlight } from '@/model/questions';
import type { UserTrip } from '@/model/records';

import { getExpectedTimes } from '../flights/legNews';
import { fetchTripNews, type FlownLeg } from '../flights/tripNews';
import { getTripDuration } from './cardTimes';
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
  const { departure } = getExpectedTimes(trip, news);
  const findNews = ({ legKey, designator }: Pick<FlownLeg, 'legKey' | 'designator'>) =>
    news.find(leg => leg.legKey === legKey && leg.designator?.origin === designator?.origin);
  const legs = await getJourneyLegs(
    bookingJourneyToJourneyListItem({ ...trip.journey, segments }),
    async leg => findNews(leg),
  );
  return {
    journeyLegs: legs.map(leg => {
      const told = findNews(leg);
      return { ...leg, flightStatus: told && (getLegStatus(leg, told) ?? null) };
    }),
    journey: trip.journey,
    flightDetails: {
      departureCity: card.departureCity,
      arrivalCity: card.arrivalCity,
      stopsCount: legs.length - 1,
      duration: getTripDuration(trip, news),
      status: card.status,
      // A flight due just after midnight may leave early, and so on the day before.
      departureDate: departure < trip.departure ? departure : trip.departure,
    },
  };
}
