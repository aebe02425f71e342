import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useRunWithLoading } from '@/components';
import { useSession } from '@/domain/account';
import { openBookingDetails, reloadBooking } from '@/domain/bookings';
import { openCheckIn } from '@/domain/checkIn';
import { openBrowser, useEffectOnce, useError } from '@/domain/common';
import { useSessionDefaults } from '@/domain/device';
import { subscribeToBrevanNotificationsService, useNotifications } from '@/domain/notifications';
import { loadFlightDetails, type TravelAdvisory } from '@/domain/trips';
import { findJourney, type ShownFlight } from '@/model/bookings';
import { type ApiError, createError } from '@/model/errors';
import { hasCancelledFlight } from '@/model/flights';
import { BrowserLink } from '@/model/limits';
import type { UserTrip } from '@/model/records';
import { firebaseEventLogger } from '@/services/logger';
import { NavigationIdentifier, openScreen, openTab } from '@/state';

import type { HomeTripCard } from './flightModel';
import { HomeModal } from './homeModal';
import { useAdvisories } from './useAdvisories';
import { useHomeLoads } from './useHomeLoads';
import { useTripCards } from './useTripCards';

const FLIGHT_CANCELLED = createError({
  title: 'checkIn.unavailableCancelled.modal.title',
  message: 'checkIn.unavailableCancelled.modal.body',
});
const TRIP_GONE = createError({
  title: 'checkIn.cancelledBooking.modal.title',
  message: 'checkIn.cancelledBooking.modal.body',
});

export function useHomeScreen() {
  const { user } = useSession();
  const { hasUnreadNotifications } = useNotifications();

  const [currentModal, setModal] = useState<HomeModal | null>(null);
  const [flightDetails, setFlightDetails] = useState<ShownFlight>();
  const closeModal = () => setModal(null);
  const { error, setError, onFetchError, logFailure, onErrorClose } = useError(
    NavigationIdentifier.HomeScreen,
  );
  const runWithLoading = useRunWithLoading(setModal, onFetchError);

  const { cards, loading, loadCards, refreshCard } = useTripCards();
  const advisories = useAdvisories(loading);
  const { isNetworkConnected, isRefreshing, showOnlineBanner, handleRefresh, refreshIfOutdated } =
    useHomeLoads(async isManualRefresh => {
      advisories.loadAdvisories();
      await loadCards(isManualRefresh).catch(onFetchError);
    });
  useRecordFirstVisit(logFailure);
  useMessageSubscription(isNetworkConnected === true, user?.customerNumber, logFailure);

  const isOffline = isNetworkConnected === false;
  const openOfflineModal = () => setModal(HomeModal.Offline);
  if (isNetworkConnected && currentModal === HomeModal.Offline) closeModal();
  const runUnlessOffline = (action: () => void) => (isOffline ? openOfflineModal() : action());

  return {
    user,
    hasUnreadNotifications,

    loading,
    isOffline,
    isRefreshing,
    showOnlineBanner,
    handleRefresh,

    travelAdvisories: advisories.travelAdvisories,
    openTravelAdvisoryLink(advisory: TravelAdvisory) {
      void firebaseEventLogger({ event: 'TravelAdvisoryTag' });
      runUnlessOffline(() => advisories.openAdvisory(advisory));
    },

    cards,
    cardActions: {
      onCardRefresh: ({ trip }: HomeTripCard) => void refreshCard(trip).catch(onFetchError),
      onManageBooking: ({ trip }: HomeTripCard) =>
        runUnlessOffline(() => openBookingDetails(trip.booking, trip.journeyKey)),
      onBoardingPassTap: ({ trip: { booking, journeyKey } }: HomeTripCard) =>
        openScreen(NavigationIdentifier.BoardingPassScreen, { booking, journeyKey }),
      onCheckIn: ({ trip }: HomeTripCard) =>
        runWithLoading(HomeModal.Loading, async () => {
          const obstacle = await beginCheckIn(trip);
          if (!obstacle) return;
          setError(obstacle);
          void handleRefresh();
        }),
      onViewFlightDetails: (card: HomeTripCard) =>
        runWithLoading(HomeModal.Loading, async () => {
          setFlightDetails(await loadFlightDetails(card));
          setModal(HomeModal.FlightDetailsSheet);
          refreshIfOutdated(); // loading the details may have stored newer flight updates
        }),
    },

    onSignInCtaPress: () => runUnlessOffline(() => openTab(NavigationIdentifier.QuiloraTabScreen)),
    navigateToQuilora: () => openTab(NavigationIdentifier.QuiloraTabScreen),
    navigateToFlightStatus: () =>
      openScreen(NavigationIdentifier.FlightStatusScreen, { shouldAnimateMascot: true }),
    navigateToRetrieveBooking: () =>
      openScreen(NavigationIdentifier.RetrieveBookingScreen, {
        journeyKeys: [],
        recordLocators: [],
      }),
    onBrevanExperience: () => openBrowser(BrowserLink.BrevanExperience),
    onFreeWifi() {
      void firebaseEventLogger({ event: 'IFETag' });
      openBrowser(BrowserLink.FreeWifi);
    },

    openOfflineModal,
    modals: {
      currentModal,
      flightDetails,
      closeModal,
      error: error ?? advisories.advisoryError,
      onErrorClose() {
        onErrorClose();
        advisories.closeAdvisoryError();
      },
    },
  };
}

/** Opens the check-in. Resolves to an error if a flight is cancelled, or if the booking no longer contains the trip. */
async function beginCheckIn(trip: UserTrip): Promise<ApiError | undefined> {
  // The airline may have changed the booking since the card was drawn.
  const booking = await reloadBooking(trip.booking);
  const journey = findJourney(booking, trip.journeyKey);
  if (journey && hasCancelledFlight(journey)) return FLIGHT_CANCELLED;
  const isOpen = await openCheckIn({ ...trip, booking }, NavigationIdentifier.HomeScreen);
  return isOpen ? undefined : TRIP_GONE;
}

type LogFailure = (failure: unknown) => void;

/** Stores that the traveller has seen Home. From then on, the app opens Home after the greeting, without asking them to sign in. */
function useRecordFirstVisit(logFailure: LogFailure) {
  const { hasSeenHomepage, createSessionDefaults } = useSessionDefaults();
  useEffectOnce(() => {
    if (!hasSeenHomepage) createSessionDefaults().catch(logFailure);
  });
}

/** Subscribes to the airline's notifications once. If that fails, tries again each time the network returns. */
function useMessageSubscription(
  isNetworkConnected: boolean,
  customerNumber: string | undefined,
  logFailure: LogFailure,
) {
  const isSubscribed = useRef(false);
  const subscribe = useEffectEvent(() => {
    isSubscribed.current = true;
    subscribeToBrevanNotificationsService(customerNumber).catch(failure => {
      isSubscribed.current = false;
      logFailure(failure);
    });
  });
  useEffect(() => {
    if (isNetworkConnected && !isSubscribed.current) subscribe();
  }, [isNetworkConnected]);
}
