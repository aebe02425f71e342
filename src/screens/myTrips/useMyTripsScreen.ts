import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import {
  type TripLists,
  useBookings,
  useError,
  useNewestCallback,
  useNotifications,
  useSession,
} from '@/hooks';
import { buildBookingDetailsParams, filterOptionals, isSameTrip, type UserTrip } from '@/model';
import { clock } from '@/platform/clock';
import {
  getCheckIn,
  NavigationIdentifier,
  openScreen,
  openTab,
  reduxStore,
  type RouteParams,
  tripsRefreshed,
  useAppDispatch,
} from '@/state';

import { MyTripsModal } from './myTripsModal';
import { createTripCards } from './tripCards';

/** Home has just asked for the same bookings when the traveller comes from there. */
const NEW_FOR_MS = 60_000;

type Given = RouteParams[NavigationIdentifier.MyTripsScreen] & {
  scrollToItem: (position: number, isPast: boolean) => void;
};

export function useMyTripsScreen({ retrievedTrips, initialCurrentModal, scrollToItem }: Given) {
  const { isAnonymousUser } = useSession();
  const { hasUnreadNotifications } = useNotifications();
  const { hasCachedBookings, trips, fetchBookings, addTrips } = useBookings();
  const dispatch = useAppDispatch();
  const [tripCards] = useState(createTripCards);
  const cards = useSyncExternalStore(tripCards.subscribe, tripCards.getCards);

  const [isFirstLoadOver, setIsFirstLoadOver] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const { error, onFetchError, onErrorClose } = useError();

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
      await onFetchError(failure);
    }
  };

  // Also when a member has signed out, for whose trips the cards are.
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

  const takeIn = useEffectEvent((retrieved: UserTrip[]) => {
    const [position, isPast] = addTrips(retrieved);
    tripCards.add(retrieved).catch(onFetchError);
    if (position !== undefined) scrollToItem(position, isPast);
  });
  useEffect(() => {
    if (retrievedTrips) takeIn(retrievedTrips);
  }, [retrievedTrips]);

  const [confirmedTrips, setConfirmedTrips] = useState<UserTrip[]>();
  const isToBeConfirmed = retrievedTrips !== undefined && retrievedTrips !== confirmedTrips;
  const isReturnOnly = initialCurrentModal === MyTripsModal.ReturnFlightAdded;
  const confirm = () => setConfirmedTrips(retrievedTrips);

  const findCards = (listed: readonly UserTrip[]) =>
    listed.flatMap(trip => cards.find(card => isSameTrip(card.trip, trip)) ?? []);
  return {
    isAnonymousUser,
    isLoading: !isFirstLoadOver && !isGuestWithoutTrips,
    isRefreshing,
    futureTrips: findCards(trips.future),
    pastTrips: findCards(trips.past),
    hasUnreadNotifications,
    onRefresh,
    onCardRefresh: (trip: UserTrip) => void tripCards.refreshCard(trip).catch(onFetchError),
    navigateToBookingDetails: ({ booking, journeyKey }: UserTrip) =>
      openScreen(
        NavigationIdentifier.BookingDetailsScreen,
        buildBookingDetailsParams(booking, journeyKey),
      ),
    searchBooking: () =>
      openScreen(NavigationIdentifier.RetrieveBookingScreen, {
        journeyKeys: toList(trips).map(({ journeyKey }) => journeyKey),
        recordLocators: toList(trips)
          .map(({ booking }) => booking.recordLocator)
          .filter(filterOptionals),
      }),
    signIn: () => openTab(NavigationIdentifier.QuiloraTabScreen),

    addingBooking: isToBeConfirmed && !isReturnOnly,
    afterBookingAdded: confirm,
    currentModal: isToBeConfirmed && isReturnOnly ? MyTripsModal.ReturnFlightAdded : null,
    onReturnFlightModalCtaPress: confirm,
    error,
    onErrorClose,
  };
}

const toList = ({ past, future }: TripLists): UserTrip[] => [...past, ...future];
