import type { UserTrip } from '@/model/records';
import { createListeners } from '@/platform/listeners';

import { fetchBookings, type FetchBookingsOptions, type LoadedTrips } from './fetchBookings';
import { addToLists, isListed, type TripLists } from './tripLists';

/** The trips that one component lists. */
export function createTripStore() {
  let trips: TripLists = { future: [], past: [] };
  const added: UserTrip[] = [];
  let loads = 0;
  let shownLoad = 0;
  const changes = createListeners<void>();

  function show(lists: TripLists) {
    trips = lists;
    changes.notify();
  }

  return {
    subscribe: changes.add,
    getTrips: () => trips,

    /** Loads the trips, and lists them unless a later call was faster. Resolves to the trips that are then listed. */
    async fetchBookings(options?: FetchBookingsOptions): Promise<LoadedTrips> {
      const load = ++loads;
      const addedBefore = added.length;
      const { unavailableBookings, failure, ...lists } = await fetchBookings(options);
      if (load > shownLoad) {
        shownLoad = load;
        show(addToLists(lists, added.slice(addedBefore)));
      }
      return { ...trips, unavailableBookings, failure };
    },

    /** Adds the trips that are not listed yet. Returns the position of the first of them, and whether it is past. */
    addTrips(
      retrieved: readonly UserTrip[],
    ): [position: number, isPast: boolean] | [undefined, undefined] {
      const first = retrieved.find(trip => !isListed(trips, trip));
      if (!first) return [undefined, undefined];
      added.push(...retrieved);
      show(addToLists(trips, retrieved));
      const isPast = trips.past.includes(first);
      return [(isPast ? trips.past : trips.future).indexOf(first), isPast];
    },
  };
}
