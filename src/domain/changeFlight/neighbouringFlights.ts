import { convertLocalToUtc, type WallClock } from '@/model/dates';
import { ChangeOptionEnum } from '@/model/enumerations';
import type { BookingJourney, FlightModification } from '@/model/records';

/** A time in the time zone of a station. */
export interface StationTime {
  station: string;
  time: WallClock;
}

interface JourneyTimes {
  departure: StationTime;
  arrival: StationTime;
}

/** The arrival of the flight before, and the departure of the flight after. A new flight has to fit in between. */
interface NeighbouringFlights {
  arrivalBefore?: StationTime;
  departureAfter?: StationTime;
}

/** Whether a new flight is still to be chosen for this direction. */
export const isNewFlightMissing = ({ option, chosen }: FlightModification): boolean =>
  option === ChangeOptionEnum.Change && !chosen;

/**
 * Finds the flights before and after a journey that is being changed. If another journey is changed too, its new flight counts.
 * Journeys that are cancelled, or whose new flight is not chosen yet, are skipped.
 */
export function findNeighbouringFlights(
  journeys: readonly BookingJourney[],
  modifications: readonly FlightModification[],
  journeyKey: string,
): NeighbouringFlights {
  const place = journeys.findIndex(journey => journey.journeyKey === journeyKey);
  const listJourneyTimes = (around: readonly BookingJourney[]) =>
    around.flatMap(journey => findJourneyTimes(journey, modifications) ?? []);
  return {
    arrivalBefore: listJourneyTimes(journeys.slice(0, place)).at(-1)?.arrival,
    departureAfter: listJourneyTimes(journeys.slice(place + 1))[0]?.departure,
  };
}

function findJourneyTimes(
  { journeyKey, designator = {} }: BookingJourney,
  modifications: readonly FlightModification[],
): JourneyTimes | undefined {
  const modification = modifications.find(({ flight }) => flight.journeyKey === journeyKey);
  if (modification?.chosen) {
    const { flight } = modification.chosen;
    return {
      departure: { station: flight.departureAirportId, time: flight.departureTimeScheduled },
      arrival: { station: flight.arrivalAirportId, time: flight.arrivalTimeScheduled },
    };
  }
  const { origin, destination, departure, arrival } = designator;
  const isReplacedOrCancelled = modification && modification.option !== ChangeOptionEnum.NoChange;
  if (isReplacedOrCancelled || !origin || !destination || !departure || !arrival) return undefined;
  return {
    departure: { station: origin, time: convertLocalToUtc(departure) },
    arrival: { station: destination, time: convertLocalToUtc(arrival) },
  };
}
