import { FlightStatus } from '../enumerations/flights';
import type { BookingJourney, BookingSegment } from '../records/bookingJourney';
import type { FlightInformationItem } from '../records/flightInformation';
import { isOperatedByBrevan, type SegmentCarriers } from './carriers';

/** "QB123" */
export function getFlightIdentifier({
  identifier,
  externalIdentifier,
}: Pick<BookingSegment, 'identifier' | 'externalIdentifier'>): string {
  const carrierCode = identifier?.carrierCode ?? externalIdentifier?.carrierCode ?? '';
  const flightNumber = identifier?.identifier ?? externalIdentifier?.identifier ?? '';
  return carrierCode + flightNumber;
}

/** The live status of a flight. If another carrier operates the `segment`, there is none, and the result is `OtherAirline`. */
export function getFlightStatus(
  item: Pick<FlightInformationItem, 'departureStatus' | 'arrivalStatus'> | undefined,
  segment?: SegmentCarriers,
): FlightStatus {
  if (segment && !isOperatedByBrevan(segment)) return FlightStatus.OtherAirline;
  const hasArrived = item?.arrivalStatus === 'Arrived';
  switch (item?.departureStatus) {
    case 'Delayed':
      return FlightStatus.Delayed;
    case 'Cancelled':
      return FlightStatus.Cancelled;
    case 'Early':
      return FlightStatus.Early;
    case 'On Time':
      return hasArrived ? FlightStatus.Arrived : FlightStatus.OnTime;
    case 'Departed':
      return hasArrived ? FlightStatus.Arrived : FlightStatus.Departed;
  }
  switch (item?.arrivalStatus) {
    case 'Early':
      return FlightStatus.Early;
    case 'Arrived':
      return FlightStatus.Arrived;
    case 'Delayed':
      return FlightStatus.Delayed;
    default:
      return FlightStatus.OnTime;
  }
}

/** Maps the departure status of a leg, which is a number in the reservation system. */
export function getFlightStatusFromDepartureStatus(departureStatus: number): FlightStatus {
  switch (departureStatus) {
    case 1:
      return FlightStatus.Cancelled;
    case 4:
      return FlightStatus.Delayed;
    case 5:
      return FlightStatus.Departed;
    default:
      return FlightStatus.OnTime;
  }
}

/** Whether the reservation system had cancelled a leg when the journey was last read. */
export const hasCancelledFlight = ({ segments }: BookingJourney): boolean =>
  segments
    .flatMap(({ legs }) => legs)
    .map(({ operationsInfo }) => operationsInfo?.departureStatus ?? 0)
    .some(status => getFlightStatusFromDepartureStatus(status) === FlightStatus.Cancelled);

interface LegStatuses {
  departureStatus?: FlightStatus;
  arrivalStatus?: FlightStatus;
}

/**
 * The status of a journey, from the statuses of its first and last leg. Undefined if these are not enough, so that the legs' times
 * have to decide.
 */
export function getRadarFlightStatus(
  firstLeg: LegStatuses | undefined,
  lastLeg: LegStatuses | undefined,
): FlightStatus | undefined {
  if (!firstLeg || !lastLeg) return undefined;
  const hasArrived = lastLeg.arrivalStatus === FlightStatus.Arrived;
  switch (firstLeg.departureStatus) {
    case FlightStatus.OnTime:
      return hasArrived ? FlightStatus.Completed : FlightStatus.OnTime;
    case FlightStatus.Departed: {
      const isLastLegUnknown = lastLeg.arrivalStatus === FlightStatus.OtherAirline;
      const isCompleted =
        hasArrived || (isLastLegUnknown && firstLeg.arrivalStatus === FlightStatus.Arrived);
      return isCompleted ? FlightStatus.Completed : undefined;
    }
    case FlightStatus.Delayed:
    case FlightStatus.Cancelled:
      return firstLeg.departureStatus;
    default:
      return undefined;
  }
}
