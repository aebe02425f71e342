import { FlightStatus } from '../enumerations/flights';
import type { FlightInformationItem } from '../records/flightInformation';
import { getFlightStatus } from './flightInformation';

/**
 * The latest times and status of a flight, in the format of the flight-information service. Unknown values are empty or
 * undefined.
 */
export type FlightUpdate = Pick<
  FlightInformationItem,
  | 'departureStatus'
  | 'scheduledDepartureTime'
  | 'estimatedDepartureTime'
  | 'takeOffTime'
  | 'arrivalStatus'
  | 'scheduledArrivalTime'
  | 'estimatedArrivalTime'
  | 'touchGroundTime'
  | 'eventReason'
>;

/** Fills in the missing values of an update with those of `fallback`. */
export function mergeFlightUpdates(
  update: FlightUpdate | undefined,
  fallback: FlightUpdate | undefined,
): FlightUpdate | undefined {
  if (!update || !fallback) return update ?? fallback;
  const filledTexts = Object.entries(update).filter(([, text]) => text);
  return { ...fallback, ...Object.fromEntries(filledTexts) };
}

/**
 * The update of a flight with stops. If the update of the whole flight lacks values, the first leg provides those of the departure,
 * and the last leg those of the arrival.
 */
export function combineLegUpdates(
  legs: readonly (FlightUpdate | undefined)[],
  whole?: FlightUpdate,
): FlightUpdate | undefined {
  const [first, last] = [legs[0], legs.at(-1)];
  if (!first && !last) return whole;
  return mergeFlightUpdates(whole, {
    departureStatus: first?.departureStatus ?? '',
    scheduledDepartureTime: first?.scheduledDepartureTime ?? '',
    estimatedDepartureTime: first?.estimatedDepartureTime ?? '',
    takeOffTime: first?.takeOffTime,
    arrivalStatus: last?.arrivalStatus ?? '',
    scheduledArrivalTime: last?.scheduledArrivalTime ?? '',
    estimatedArrivalTime: last?.estimatedArrivalTime ?? '',
    touchGroundTime: last?.touchGroundTime,
  });
}

/** Whether the legs of a flight have different departure statuses, so that there is no single status to show. */
const isSeeDetails = (legs: readonly (FlightUpdate | undefined)[]): boolean =>
  new Set(legs.flatMap(leg => leg?.departureStatus || [])).size > 1;

/** Undefined if there is no update of the flight. That does not mean "On time". */
export function getJourneyStatus(
  legs: readonly (FlightUpdate | undefined)[],
  whole?: FlightUpdate,
): FlightStatus | undefined {
  if (isSeeDetails(legs)) return FlightStatus.SeeDetails;
  const update = combineLegUpdates(legs, whole);
  return update && getFlightStatus(update);
}

/** Texts, in the stations' local time. */
export interface FlightTimes {
  scheduledDeparture: string;
  departure: string;
  scheduledArrival: string;
  arrival: string;
}

/** The latest known times of a flight, and the scheduled ones. */
export function getFlightTimes(
  planned: { departure: string; arrival: string },
  update: FlightUpdate | undefined,
): FlightTimes {
  const scheduledDeparture = update?.scheduledDepartureTime || planned.departure;
  const scheduledArrival = update?.scheduledArrivalTime || planned.arrival;
  return {
    scheduledDeparture,
    departure: update?.takeOffTime || update?.estimatedDepartureTime || scheduledDeparture,
    scheduledArrival,
    arrival: update?.touchGroundTime || update?.estimatedArrivalTime || scheduledArrival,
  };
}
