import { LegStatus } from '@/graphql';
import { parseAsUtc } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import type { LegOperation } from '@/model/records';

const ON_TIME_MINUTES = 10;

/** Both times are in the time zone of the same station. */
export function checkIfDelayed(
  scheduled: string | undefined,
  estimated: string | undefined,
): boolean {
  if (!scheduled || !estimated) return false;
  const lateMs = parseAsUtc(estimated).getTime() - parseAsUtc(scheduled).getTime();
  return lateMs > ON_TIME_MINUTES * 60_000;
}

/**
 * The status of a trip according to its legs. A cancelled leg decides, and before the departure also a delayed one. If there is
 * none, the result is undefined while the trip is in the air, or if the status of a leg is unclear.
 */
export function getStatusFromLegs(
  legs: readonly LegOperation[],
  departure: Date,
  arrival: Date,
  now: Date,
): FlightStatus | undefined {
  const hasArrived = arrival < now;
  const isInTheAir = departure < now && arrival > now;

  const statuses = legs.map(leg => {
    switch (leg.status) {
      case LegStatus.Canceled:
        return FlightStatus.Cancelled;
      case LegStatus.Normal:
      case LegStatus.Closed:
      case LegStatus.ClosedPending:
        if (isInTheAir) return undefined;
        if (hasArrived) return FlightStatus.Completed;
        return isLegDelayed(leg) ? FlightStatus.Delayed : FlightStatus.OnTime;
      case LegStatus.Suspended:
        return hasArrived ? FlightStatus.Completed : undefined;
      case LegStatus.BlockAllActivities:
      case LegStatus.Mishap:
        return undefined;
      default:
        return FlightStatus.OnTime;
    }
  });
  if (statuses.includes(FlightStatus.Cancelled)) return FlightStatus.Cancelled;
  if (statuses.includes(FlightStatus.Delayed)) return FlightStatus.Delayed;
  if (statuses.includes(undefined)) return undefined;
  return statuses.includes(FlightStatus.Completed) ? FlightStatus.Completed : FlightStatus.OnTime;
}

export type LegTimes = Pick<
  LegOperation,
  | 'scheduledDepartureTime'
  | 'estimatedDepartureTime'
  | 'scheduledArrivalTime'
  | 'estimatedArrivalTime'
>;

/** A leg that will arrive late counts as delayed, even if it departs on time. */
export const isLegDelayed = (leg: LegTimes): boolean =>
  checkIfDelayed(leg.scheduledDepartureTime, leg.estimatedDepartureTime) ||
  checkIfDelayed(leg.scheduledArrivalTime, leg.estimatedArrivalTime);

/** A leg counts as early if it leaves more than `ON_TIME_MINUTES` before the scheduled time. */
export const isLegEarly = (leg: LegTimes): boolean =>
  checkIfDelayed(leg.estimatedDepartureTime, leg.scheduledDepartureTime);
