import { useRef, useState, useSyncExternalStore } from 'react';

import { useSession } from '@/domain/account';
import { type TripLists, useBookings } from '@/domain/bookings';
import { useEffectSkipFirst, useLatestCallback, useOnScreenVisit } from '@/domain/common';
import { areCardsOutdated } from '@/domain/trips';
import { isSameTrip } from '@/model/bookings';
import type { UserTrip } from '@/model/records';
import { clock } from '@/platform/clock';
import { getCheckIn, reduxStore, tripsRefreshed, useAppDispatch } from '@/state';

import { createMyTripsCards } from './myTripsCards';

/** Home has just asked for the same bookings when the traveller comes from there. */
const FRESH_FOR_MS = 60_000;

/** The traveller's trips with their cards. What is stored shows at once, and stays if it cannot be loaded anew. */
export function useTrips(onFailure: (failure: unknown) => void) {
  const { isAnonymousUser } = useSession();
  const { hasCachedBookings, trips, fetchBookings, addTrips } = useBookings();
  const dispatch = useAppDispatch();
  const [tripCards] = useState(createMyTripsCards);
  const cards = useSyncExternalStore(tripCards.subscribe, tripCards.getCards);
  const [isFirstLoadOver, setIsFirstLoadOver] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  /** When the last load began or ended, unless it failed. */
  const loadedAt = useRef(0);
  const pendingLoads = useRef(0);

  /** Stored trips stand in for those that cannot be read. That is told to those who asked for news, or who lack trips. */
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

  const onRefresh = useLatestCallback(async () => {
    setIsRefreshing(true);
    await load(true);
    setIsRefreshing(false);
  });
  useOnScreenVisit(() => {
    if (getCheckIn(reduxStore.getState()).refreshMyTrips) void onRefresh();
    else if (areCardsOutdated(loadedAt.current)) void load();
  }, tripCards.redraw);

  // Whoever signs in or out has other trips.
  useEffectSkipFirst(() => void load(), [isAnonymousUser]);
  // The first booking may have come by another way. A load under way brings it along.
  useEffectSkipFirst(() => {
    if (pendingLoads.current === 0) void load();
  }, [hasCachedBookings]);

  const findCards = (listed: readonly UserTrip[]) =>
    listed.flatMap(trip => cards.find(card => isSameTrip(card.trip, trip)) ?? []);
  return {
    isLoading: !isFirstLoadOver && (hasCachedBookings || !isAnonymousUser),
    /** Without trips in the lists, nobody knows whether there are any. */
    hasFailed,
    isRefreshing,
    futureTrips: findCards(trips.future),
    pastTrips: findCards(trips.past),
    listedTrips: toList(trips),
    onRefresh,
    onCardRefresh: (trip: UserTrip) => void tripCards.refreshCard(trip).catch(onFailure),

    /** Tells where the first trip stands that was not listed yet. */
    addTrips(retrieved: readonly UserTrip[]) {
      tripCards.add(retrieved).catch(onFailure);
      return addTrips(retrieved);
    },
  };
}

/** The next trips come first, and so do their cards. */
const toList = ({ past, future }: TripLists): UserTrip[] => [...future, ...past];
