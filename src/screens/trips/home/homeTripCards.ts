import { getRenewedUser, getSessionUser } from '@/hooks/account';
import { fetchBookings } from '@/hooks/bookings';
import { prepareForTrips } from '@/hooks/businessRules';
import { untilNetworkIsKnown } from '@/hooks/device';
import { createCardList, FIRST_CARDS } from '@/hooks/trips';
import { isAnybodyCheckedIn } from '@/model/questions';
import type { Airport, UserTrip } from '@/model/records';
import { noop } from '@/model/utilities';
import { clock } from '@/platform/clock';

import {
  buildFlightModel,
  getOfflineBookingModel,
  recallFlights,
  type TripCard,
} from './flightModel';

/** The cards of the trips to come, the next departure first. */
export function createTripCards() {
  const { load, ...cards } = createCardList<TripCard>({
    async sketchCard(trip, airports) {
      return { ...(await describeStoredTrip(trip, airports)), loading: true };
    },
    recallNews: recallFlights,
    async completeCard(trip, airports, show, inquire) {
      if (!(await untilNetworkIsKnown())) return show(await describeStoredTrip(trip, airports));
      await inquire(trip, info => show(buildFlightModel(trip, airports, info)));
    },
    // With something to pay, the card offers the pass only without a network.
    hasPass: ({ canViewBoardingPass, isActionRequired, trip }) =>
      canViewBoardingPass || (isActionRequired && isAnybodyCheckedIn(trip.journey.segments)),
  });

  return {
    ...cards,

    /**
     * Shows the stored trips at once, then reads all of them anew. When some cannot be read, this fails if the traveller has
     * asked for news, or if trips may be missing. Otherwise the stored ones stand in for them, and nobody is told.
     */
    async load(isAskedFor: boolean) {
      const startedAt = clock.now();
      let failure: unknown;
      await load(async list => {
        const { future: stored } = await fetchBookings({ fromCache: true });
        await list(stored);
        if (!(await untilNetworkIsKnown())) return stored;

        const isAnonymousUser = (await getRenewedUser().catch(getSessionUser)) === undefined;
        if (stored.length === 0 && !isAnonymousUser) {
          prepareForTrips();
          // If this fails, the whole list is asked for all the same.
          const first = await fetchBookings({ maxBookings: FIRST_CARDS }).catch(noop);
          if (first) await list(first.future);
        }
        const found = await fetchBookings({ isAnonymousUser, freshSince: startedAt });
        const mayLackTrips = stored.length === 0 || found.unreadBookings.length > 0;
        if (isAskedFor || mayLackTrips) failure = found.failure;
        return found.future;
      });
      if (failure) throw failure;
    },
  };
}

const describeStoredTrip = (trip: UserTrip, airports: readonly Airport[]) =>
  getOfflineBookingModel(buildFlightModel(trip, airports));
