import { convertToTimeZone, getDuration, type WallClock } from '@/model/dates';
import type { FlightStatus } from '@/model/enumerations';
import { bookingJourneyToJourneyListItem, type ShownFlight } from '@/model/questions';
import type { UserTrip } from '@/model/records';

import { getTimeZone } from '../reference/stations';
import { getJourneyLegs } from './journeyLegs';
import { getLegStatus } from './flightStatus';

interface TripCard {
  trip: UserTrip;
  departureCity: string;
  arrivalCity: string;
  departureTimeActual: WallClock;
  arrivalTimeActual: WallClock;
  status?: FlightStatus;
}

/** The flights of a trip one by one, for those who want to know more than its card tells. */
export async function loadFlightDetails({ trip, ...card }: TripCard): Promise<ShownFlight> {
  const segments = trip.connectedJourneys.flatMap(connected => connected.segments);
  const [legs, originTimeZone, destinationTimeZone] = await Promise.all([
    getJourneyLegs(bookingJourneyToJourneyListItem({ ...trip.journey, segments })),
    getTimeZone(trip.origin),
    getTimeZone(trip.destination),
  ]);
  const journeyLegs = await Promise.all(
    legs.map(async leg => ({ ...leg, flightStatus: await getLegStatus(leg.legKey ?? '', trip) })),
  );
  return {
    journeyLegs,
    journey: trip.journey,
    flightDetails: {
      departureCity: card.departureCity,
      arrivalCity: card.arrivalCity,
      stopsCount: legs.length - 1,
      duration: getDuration(
        convertToTimeZone(originTimeZone, card.departureTimeActual),
        convertToTimeZone(destinationTimeZone, card.arrivalTimeActual),
      ),
      status: card.status,
      departureDate: trip.departure,
    },
  };
}
