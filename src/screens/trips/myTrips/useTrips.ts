import { useRef, useState, useSyncExternalStore } from 'react';

import { useSession } from '@/domain/account';
import { type TripLists, useBookings } from '@/domain/bookings';
import { useEffectSkipFirst, useOnScreenVisit, useRefreshing } from '@/domain/common';
import { areCardsOutdated } from '@/domain/trips';
import { isSameTrip } from '@/model/bookings';
import type { UserTrip } from '@/model/records';
import { clock } from '@/platform/clock';
import { getCheckIn, reduxStore, tripsRefreshed, useAppDispatch } from '@/state';

import { createMyTripsCards } from './myTripsCards';

/**
 * Bookings that were loaded less than this time ago are not requested again, unless the traveller refreshes the list. Often, Home
 * has just loaded them.
 */
const FRESH_FOR_MS = 60_000;

/** The traveller's trips with their cards. Stored trips are shown at once, and stay if they cannot be refreshed. */
export function useTrips(onFailure: (failure: unknown) => void) {
  const { isAnonymousUser } = useSession();
  const { hasCachedBookings, trips, fetchBookings, addTrips } = useBookings();
  const dispatch = useAppDispatch();
  const [tripCards] = useState(createMyTripsCards);
  const cards = useSyncExternalStore(tripCards.subscribe, tripCards.getCards);
  const [isFirstLoadOver, setIsFirstLoadOver] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  /** When the last load ended or, if it is still running, began. 0 if anything could not be loaded. */
  const loadedAt = useRef(0);
  const pendingLoads = useRef(0);

  /**
   * Bookings that cannot be refreshed stay as they are stored. This only counts as a failure if the traveller has requested the
   * refresh, or if trips are missing.
   */
  const load = async (isManualRefresh = false) => {
    const now = clock.now().getTime();
    const freshSince = isManualRefresh ? undefined : new Date(now - FRESH_FOR_MS);
    dispatch(tripsRefreshed());
    loadedAt.current = now;
    pendingLoads.current += 1;
    try {
      let failure: unknown;
      await tripCards.load(async list => {
        await list(toList(await fetchBookings({ fromCache: true })));
        const found = await fetchBookings({ isAnonymousUser, freshSince });
        if (found.failure) loadedAt.current = 0;
        if (isManualRefresh || found.unavailableBookings.length > 0) failure = found.failure;
        return toList(found);
      });
      if (failure) throw failure;
      if (loadedAt.current) loadedAt.current = clock.now().getTime();
      setHasFailed(false);
    } catch (failure) {
      loadedAt.current = 0;
      setHasFailed(true);
      onFailure(failure);
    }
    pendingLoads.current -= 1;
    setIsFirstLoadOver(true);
  };

  const { isRefreshing, onRefresh } = useRefreshing(() => load(true));
  useOnScreenVisit(() => {
    if (getCheckIn(reduxStore.getState()).refreshMyTrips) void onRefresh();
    else if (areCardsOutdated(loadedAt.current)) void load();
  }, tripCards.redraw);

  // A member has other trips than a guest.
  useEffectSkipFirst(() => void load(), [isAnonymousUser]);
  // Another screen may have stored the first booking. If a load is under way, it includes the booking.
  useEffectSkipFirst(() => {
    if (pendingLoads.current === 0) void load();
  }, [hasCachedBookings]);

  const findCards = (listed: readonly UserTrip[]) =>
    listed.flatMap(trip => cards.find(card => isSameTrip(card.trip, trip)) ?? []);
  return {
    isLoading: !isFirstLoadOver && (hasCachedBookings || !isAnonymousUser),
    /** Whether the last load has failed. Even if the lists are empty, the traveller may then have trips. */
    hasFailed,
    isRefreshing,
    futureTrips: findCards(trips.future),
    pastTrips: findCards(trips.past),
    listedTrips: toList(trips),
    onRefresh,
    onCardRefresh: (trip: UserTrip) => void tripCards.refreshCard(trip).catch(onFailure),

    /** If some trips were not listed before, returns the position of the first one, and whether it is a past trip. */
    addTrips(retrieved: readonly UserTrip[]) {
      tripCards.add(retrieved).catch(onFailure);
      return addTrips(retrieved);
    },
  };
}

/** Future trips come first, so that their cards are loaded first. */
const toList = ({ past, future }: TripLists): UserTrip[] => [...future, ...past];
