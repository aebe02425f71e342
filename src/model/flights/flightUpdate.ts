import { FlightStatus } from '../enumerations/flights';
import type { FlightInformationItem } from '../records/flightInformation';
import { getFlightStatus } from './flightInformation';

/** How a flight stands, in the words of the flight-information service. What is not known is an empty text. */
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

/** The second source tells what the first does not. */
export function mergeFlightUpdates(
  update: FlightUpdate | undefined,
  fallback: FlightUpdate | undefined,
): FlightUpdate | undefined {
  if (!update || !fallback) return update ?? fallback;
  const filledTexts = Object.entries(update).filter(([, text]) => text);
  return { ...fallback, ...Object.fromEntries(filledTexts) };
}

/**
 * The news of a flight with stops. What nobody tells of the whole is told by its first leg of the departure, and by its
 * last leg of the arrival.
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

/** Whether no single status holds for a flight, because its legs depart differently. */
const isSeeDetails = (legs: readonly (FlightUpdate | undefined)[]): boolean =>
  new Set(legs.flatMap(leg => leg?.departureStatus || [])).size > 1;

/** Nothing when nobody has told anything: that does not mean "On time". */
export function getJourneyStatus(
  legs: readonly (FlightUpdate | undefined)[],
  whole?: FlightUpdate,
): FlightStatus | undefined {
  if (isSeeDetails(legs)) return FlightStatus.SeeDetails;
  const update = combineLegUpdates(legs, whole);
  return update && getFlightStatus(update);
}

/** On the clocks of the stations, as texts. */
export interface FlightTimes {
  scheduledDeparture: string;
  departure: string;
  scheduledArrival: string;
  arrival: string;
}

/** The times as they are now, beside those of the timetable. */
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
