import { getTimeZone } from '@/hooks/reference';
import { getJourneyLegs, getLegStatus } from '@/hooks/trips';
import { convertToTimeZone, getDuration } from '@/model/dates';
import { bookingJourneyToJourneyListItem } from '@/model/questions';

import type { TripCard } from './flightModel';

/** The flights of a trip one by one, for a card that cannot sum up how they stand. */
export async function loadFlightDetails({ trip, ...card }: TripCard) {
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
      flightIds: card.flightIds,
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

export type ShownFlightDetails = Awaited<ReturnType<typeof loadFlightDetails>>;
