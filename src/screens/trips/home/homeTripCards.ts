import { getSessionUser, loadSessionUser } from '@/domain/account';
import { fetchBookings } from '@/domain/bookings';
import { prefetchForTrips } from '@/domain/businessRules';
import { waitForNetworkState } from '@/domain/device';
import { createCardList, FIRST_CARDS } from '@/domain/trips';
import { isAnyPassengerCheckedIn } from '@/model/bookings';
import type { Airport, UserTrip } from '@/model/records';
import { noop } from '@/model/utilities';
import { clock } from '@/platform/clock';

import {
  buildFlightModel,
  getOfflineBookingModel,
  type HomeTripCard,
  updateCardFromCache,
} from './flightModel';

/** The cards of all future trips, the next departure first. */
export function createHomeCards() {
  const { load, ...cards } = createCardList<HomeTripCard>({
    async buildInitialCard(trip, airports) {
      return { ...(await getStoredCard(trip, airports)), loading: true };
    },
    updateCardFromCache: updateCardFromCache,
    async completeCard(trip, airports, show, loadTripInfo) {
      if (!(await waitForNetworkState())) return show(await getStoredCard(trip, airports));
      await loadTripInfo(trip, info => show(buildFlightModel(trip, airports, info)));
    },
    // If a balance is due, the card offers the boarding pass only offline. So the pass must be stored while the phone is still
    // online.
    hasPass: ({ canViewBoardingPass, isActionRequired, trip }) =>
      canViewBoardingPass || (isActionRequired && isAnyPassengerCheckedIn(trip.journey.segments)),
  });

  return {
    ...cards,

    /**
     * Shows the stored trips at once, and then refreshes them. If that fails, the stored trips stay, and this throws only if the
     * traveller has requested the refresh, or if trips may be missing. If the flight details of a card cannot be loaded, the card
     * shows what it showed before, and this always throws. A card without earlier content shows the error itself instead.
     */
    async load(isManualRefresh: boolean) {
      const startedAt = clock.now();
      let failure: unknown;
      await load(async list => {
        const { future: stored } = await fetchBookings({ fromCache: true });
        await list(stored);
        if (!(await waitForNetworkState())) return stored;

        const isAnonymousUser = (await loadSessionUser().catch(getSessionUser)) === undefined;
        if (stored.length === 0 && !isAnonymousUser) {
          prefetchForTrips();
          // Ignore a failure, because all trips are requested next anyway.
          const first = await fetchBookings({ maxBookings: FIRST_CARDS }).catch(noop);
          if (first) await list(first.future);
        }
        const found = await fetchBookings({ isAnonymousUser, freshSince: startedAt });
        const mayLackTrips = stored.length === 0 || found.unavailableBookings.length > 0;
        if (isManualRefresh || mayLackTrips) failure = found.failure;
        return found.future;
      });
      if (failure) throw failure;
    },
  };
}

const getStoredCard = (trip: UserTrip, airports: readonly Airport[]) =>
  getOfflineBookingModel(buildFlightModel(trip, airports));
