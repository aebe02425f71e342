import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { useSession } from '@/hooks/account';
import { type TripLists, useBookings } from '@/hooks/bookings';
import { useNewestCallback } from '@/hooks/common';
import { isSameTrip } from '@/model/questions';
import type { UserTrip } from '@/model/records';
import { clock } from '@/platform/clock';
import { getCheckIn, reduxStore, tripsRefreshed, useAppDispatch } from '@/state';

import { createTripCards } from './myTripsCards';

/** Home has just asked for the same bookings when the traveller comes from there. */
const NEW_FOR_MS = 60_000;

/** The traveller's trips with their cards. What is stored shows at once, and stays if it cannot be loaded anew. */
export function useTrips(onFailure: (failure: unknown) => void) {
  const { isAnonymousUser } = useSession();
  const { hasCachedBookings, trips, fetchBookings, addTrips } = useBookings();
  const dispatch = useAppDispatch();
  const [tripCards] = useState(createTripCards);
  const cards = useSyncExternalStore(tripCards.subscribe, tripCards.getCards);
  const [isFirstLoadOver, setIsFirstLoadOver] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const load = async (freshSince?: Date) => {
    dispatch(tripsRefreshed());
    let unread: string[] = [];
    try {
      await tripCards.load(async list => {
        await list(toList(await fetchBookings({ fromCache: true })));
        const found = await fetchBookings({ isAnonymousUser, freshSince });
        unread = found.unreadBookings;
        return toList(found);
      });
      if (unread.length > 0) throw new Error('Some bookings could not be read');
    } catch (failure) {
      onFailure(failure);
    }
  };

  // Also when a member is signed out, for whose trips the cards are.
  const isGuestWithoutTrips = isAnonymousUser && !hasCachedBookings;
  const loadFirst = useEffectEvent(() => load(new Date(clock.now().getTime() - NEW_FOR_MS)));
  useEffect(() => {
    void loadFirst().then(() => setIsFirstLoadOver(true));
  }, [isAnonymousUser, isGuestWithoutTrips]);

  const onRefresh = useNewestCallback(async () => {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  });
  useFocusEffect(
    useCallback(() => {
      if (getCheckIn(reduxStore.getState()).refreshMyTrips) void onRefresh();
    }, [onRefresh]),
  );

  const findCards = (listed: readonly UserTrip[]) =>
    listed.flatMap(trip => cards.find(card => isSameTrip(card.trip, trip)) ?? []);
  return {
    isLoading: !isFirstLoadOver && !isGuestWithoutTrips,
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

const toList = ({ past, future }: TripLists): UserTrip[] => [...past, ...future];
