import { convertLocalToUtc, type WallClock } from '@/model/dates';
import { ChangeOptionEnum } from '@/model/enumerations';
import type { BookingJourney, FlightModification } from '@/model/records';

/** A moment that a station's own clock tells. */
export interface StationTime {
  station: string;
  time: WallClock;
}

interface Flown {
  departure: StationTime;
  arrival: StationTime;
}

/** Between these, a new flight must be flown. */
interface SettledNeighbours {
  arrivalBefore?: StationTime;
  departureAfter?: StationTime;
}

/** Whether a new flight is still to be chosen for this direction. */
export const isFlightWanted = ({ option, chosen }: FlightModification): boolean =>
  option === ChangeOptionEnum.Change && !chosen;

/**
 * The nearest flights before and after a journey that is to be changed. Those that stay count, and new ones that are
 * chosen already; a journey that is cancelled, or whose new flight is still to be chosen, is passed over.
 */
export function findSettledNeighbours(
  journeys: readonly BookingJourney[],
  modifications: readonly FlightModification[],
  journeyKey: string,
): SettledNeighbours {
  const place = journeys.findIndex(journey => journey.journeyKey === journeyKey);
  const listSettled = (around: readonly BookingJourney[]) =>
    around.flatMap(journey => findFlown(journey, modifications) ?? []);
  return {
    arrivalBefore: listSettled(journeys.slice(0, place)).at(-1)?.arrival,
    departureAfter: listSettled(journeys.slice(place + 1))[0]?.departure,
  };
}

function findFlown(
  { journeyKey, designator = {} }: BookingJourney,
  modifications: readonly FlightModification[],
): Flown | undefined {
  const modification = modifications.find(({ flight }) => flight.journeyKey === journeyKey);
  if (modification?.chosen) {
    const { flight } = modification.chosen;
    return {
      departure: { station: flight.departureAirportId, time: flight.departureTimeScheduled },
      arrival: { station: flight.arrivalAirportId, time: flight.arrivalTimeScheduled },
    };
  }
  const { origin, destination, departure, arrival } = designator;
  const isGivenUp = modification && modification.option !== ChangeOptionEnum.NoChange;
  if (isGivenUp || !origin || !destination || !departure || !arrival) return undefined;
  return {
    departure: { station: origin, time: convertLocalToUtc(departure) },
    arrival: { station: destination, time: convertLocalToUtc(arrival) },
  };
}
