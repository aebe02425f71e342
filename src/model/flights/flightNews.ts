import { FlightStatus } from '../enumerations/flights';
import type { FlightInformationItem } from '../records/flightInformation';
import { getFlightStatus } from './flightInformation';

/** How a flight stands, in the words of the flight-information service. What is not known is an empty text. */
export type FlightNews = Pick<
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
export function completeNews(
  news: FlightNews | undefined,
  more: FlightNews | undefined,
): FlightNews | undefined {
  if (!news || !more) return news ?? more;
  const told = Object.entries(news).filter(([, text]) => text);
  return { ...more, ...Object.fromEntries(told) };
}

/**
 * The news of a flight with stops. What nobody tells of the whole is told by its first leg of the departure, and by its
 * last leg of the arrival.
 */
export function joinNews(
  legs: readonly (FlightNews | undefined)[],
  whole?: FlightNews,
): FlightNews | undefined {
  const [first, last] = [legs[0], legs.at(-1)];
  if (!first && !last) return whole;
  return completeNews(whole, {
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
const isSeeDetails = (legs: readonly (FlightNews | undefined)[]): boolean =>
  new Set(legs.flatMap(leg => leg?.departureStatus || [])).size > 1;

/** Nothing when nobody has told anything: that does not mean "On time". */
export function getJourneyStatus(
  legs: readonly (FlightNews | undefined)[],
  whole?: FlightNews,
): FlightStatus | undefined {
  if (isSeeDetails(legs)) return FlightStatus.SeeDetails;
  const news = joinNews(legs, whole);
  return news && getFlightStatus(news);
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
  news: FlightNews | undefined,
): FlightTimes {
  const scheduledDeparture = news?.scheduledDepartureTime || planned.departure;
  const scheduledArrival = news?.scheduledArrivalTime || planned.arrival;
  return {
    scheduledDeparture,
    departure: news?.takeOffTime || news?.estimatedDepartureTime || scheduledDeparture,
    scheduledArrival,
    arrival: news?.touchGroundTime || news?.estimatedArrivalTime || scheduledArrival,
  };
}
