import { bookingJourneyToJourneyListItem, type ShownFlight } from '@/model/bookings';
import type { FlightStatus } from '@/model/enumerations';
import type { UserTrip } from '@/model/records';

import { fetchTripUpdates, type TrackedLeg } from '../flights/tripUpdates';
import { getTripDuration } from './cardTimes';
import { getLegStatus } from './flightStatus';
import { getJourneyLegs } from './journeyLegs';

interface FlightDetailsInput {
  trip: UserTrip;
  departureCity: string;
  arrivalCity: string;
  status?: FlightStatus;
}

/** The details of a trip, flight by flight. */
export async function loadFlightDetails({
  trip,
  ...card
}: FlightDetailsInput): Promise<ShownFlight> {
  const segments = trip.connectedJourneys.flatMap(connected => connected.segments);
  const updates = await fetchTripUpdates(trip);
  const findUpdate = ({ legKey, designator }: Pick<TrackedLeg, 'legKey' | 'designator'>) =>
    updates.find(leg => leg.legKey === legKey && leg.designator?.origin === designator?.origin);
  const legs = await getJourneyLegs(
    bookingJourneyToJourneyListItem({ ...trip.journey, segments }),
    async leg => findUpdate(leg),
  );
  return {
    journeyLegs: legs.map(leg => {
      const update = findUpdate(leg);
      return { ...leg, flightStatus: update && (getLegStatus(leg, update) ?? null) };
    }),
    journey: trip.journey,
    flightDetails: {
      departureCity: card.departureCity,
      arrivalCity: card.arrivalCity,
      stopsCount: legs.length - 1,
      duration: getTripDuration(trip, updates),
      status: card.status,
      departureDate: trip.departure,
    },
  };
}
