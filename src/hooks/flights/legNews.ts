import { LegStatus, type TripStatus } from '@/graphql';
import { completeNews, type FlightNews } from '@/model/flights';

import { isLegDelayed } from '../trips/legStatus';
import type { Outdated } from './flightInformation';

/** How a leg stands. The reservation system tells what the live feed does not. */
export function getLegNews(
  liveFlight: (FlightNews & Outdated) | undefined,
  tripStatus: TripStatus | undefined,
): FlightNews | undefined {
  const told = readTripStatus(tripStatus);
  // Not even in part: an old delay would stand beside a new status.
  return told && liveFlight?.isOutdated ? told : completeNews(liveFlight, told);
}

/** In the words of the feed. As there, a late flight is "Departed" and "Arrived" in the end. */
function readTripStatus(status: TripStatus | undefined): FlightNews | undefined {
  if (!status?.operationDetails) return undefined;
  const { status: legStatus, tripOperationTimes: times } = status.operationDetails;
  const takeOffTime = times?.airborneTime ?? undefined;
  const touchGroundTime = times?.touchDownTimes?.actual ?? undefined;
  const isCancelled = legStatus === LegStatus.Canceled;
  const timeliness = isLegDelayed(times) ? 'Delayed' : 'On Time';
  const expected = isCancelled ? 'Cancelled' : timeliness;
  const hasLeft = !isCancelled && (takeOffTime ?? touchGroundTime);
  return {
    departureStatus: hasLeft ? 'Departed' : expected,
    scheduledDepartureTime: times?.departureTimes?.scheduled ?? '',
    estimatedDepartureTime: times?.departureTimes?.estimated ?? '',
    takeOffTime,
    arrivalStatus: hasLeft && touchGroundTime ? 'Arrived' : expected,
    scheduledArrivalTime: times?.scheduledArrivalTime ?? '',
    estimatedArrivalTime: times?.touchDownTimes?.estimated ?? '',
    touchGroundTime,
  };
}
