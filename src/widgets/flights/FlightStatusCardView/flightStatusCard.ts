import { localize } from '@/localization';
import type { Duration, WallClock } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';

import { getStatusTitle } from '../../trips/StatusBadge';
import { getTimesLabel, getShownStop, type ShownTimes } from '../FlightTimes';

/** A flight or a connection that the traveller has looked up, or one leg of a flight with stops. */
export interface FlightStatusCardModel {
  /** The numbers of all flights, with their carrier codes. */
  flightIds: readonly string[];
  status?: FlightStatus;
  departureCity?: string;
  departureAirportId: string;
  departureTimeScheduled: WallClock;
  departureTimeActual: WallClock;
  /** An unknown terminal is empty. */
  departureTerminal: string;
  arrivalCity?: string;
  arrivalAirportId: string;
  arrivalTimeScheduled: WallClock;
  arrivalTimeActual: WallClock;
  arrivalTerminal: string;
  stopsCount: number;
  duration: Duration;
  /** The day from which another day, as in "+1", is counted. By default, the day of the scheduled departure. */
  shownDay?: WallClock;
}

export const isCancelled = ({ status }: FlightStatusCardModel): boolean =>
  status === FlightStatus.Cancelled;

export function getTimes(flight: FlightStatusCardModel, isThroughFlightStop: boolean): ShownTimes {
  const { shownDay = flight.departureTimeScheduled } = flight;
  const departure = {
    airportId: flight.departureAirportId,
    scheduledTime: flight.departureTimeScheduled,
    currentTime: flight.departureTimeActual,
    terminal: flight.departureTerminal,
  };
  const arrival = {
    airportId: flight.arrivalAirportId,
    scheduledTime: flight.arrivalTimeScheduled,
    currentTime: flight.arrivalTimeActual,
    // The arrival terminal of a cancelled flight is not needed. The departure terminal is, because travellers may be waiting
    // there.
    terminal: isCancelled(flight) ? '' : flight.arrivalTerminal,
  };
  return {
    departure: getShownStop('departure', departure, shownDay),
    arrival: getShownStop('arrival', arrival, shownDay),
    journey: isThroughFlightStop ? undefined : flight,
  };
}

/** The label of the card for screen readers. */
export function getFlightLabel(flight: FlightStatusCardModel, isThroughFlightStop = false): string {
  const { flightIds, status } = flight;
  return [
    !isThroughFlightStop && getFlightIdsLabel(flightIds),
    status !== undefined &&
      localize('flightStatusBadge.accessibilityLabel', { status: getStatusTitle(status) }),
    getTimesLabel(getTimes(flight, isThroughFlightStop)),
  ]
    .filter(Boolean)
    .join(' ');
}

const getFlightIdsLabel = (flightIds: readonly string[]): string =>
  flightIds.length === 1
    ? localize('flightStatusCard.flightIdSingleAccessibilityLabel', { flightId: flightIds[0] })
    : localize('flightStatusCard.flightIdMultipleAccessibilityLabel', {
        flightIds: flightIds.join(', '),
      });
