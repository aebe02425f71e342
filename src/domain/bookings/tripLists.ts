import { isDeparturePast, isSameTrip } from '@/model/bookings';
import type { UserTrip } from '@/model/records';

/** Both lists are in order of departure. */
export interface TripLists {
  future: UserTrip[];
  past: UserTrip[];
}

export function splitTrips(trips: readonly UserTrip[]): TripLists {
  const inOrder = [...trips].sort((a, b) => a.utcDeparture.getTime() - b.utcDeparture.getTime());
  return {
    future: inOrder.filter(({ lastDeparture }) => !isDeparturePast(lastDeparture)),
    past: inOrder.filter(({ lastDeparture }) => isDeparturePast(lastDeparture)),
  };
}

export const isListed = ({ past, future }: TripLists, trip: UserTrip): boolean =>
  [...past, ...future].some(other => isSameTrip(other, trip));

export const addToLists = (lists: TripLists, trips: readonly UserTrip[]): TripLists =>
  splitTrips([...lists.past, ...lists.future, ...trips.filter(trip => !isListed(lists, trip))]);
