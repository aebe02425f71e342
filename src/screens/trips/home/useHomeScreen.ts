import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useWrite } from '@/components';
import { useSession } from '@/hooks/account';
import { openBookingDetails, reloadBooking } from '@/hooks/bookings';
import { openCheckIn } from '@/hooks/checkIn';
import { openBrowser, useEffectOnce, useError } from '@/hooks/common';
import { useSessionDefaults } from '@/hooks/device';
import { subscribeToBrevanNotificationsService, useNotifications } from '@/hooks/notifications';
import { loadFlightDetails, type TravelAdvisory } from '@/hooks/trips';
import { BrevanProgramLevel } from '@/model/enumerations';
import { createError } from '@/model/errors';
import { hasCancelledFlight } from '@/model/flights';
import { BrowserLink } from '@/model/limits';
import type { ShownFlight } from '@/model/questions';
import { getFormattedQuiloraNumber } from '@/model/validation';
import { convertErrorToLoggerEvent, firebaseEventLogger, logger } from '@/services/logger';
import { NavigationIdentifier, openScreen, openTab } from '@/state';

import type { TripCard } from './flightModel';
import { HomeModal } from './homeModal';
import { GENERAL_TRAVEL_ALERT_TYPE, useAdvisories } from './useAdvisories';
import { useLoads } from './useLoads';
import { useTripCards } from './useTripCards';

const FLIGHT_CANCELLED = createError({
  title: 'checkIn.unavailableCancelled.modal.title',
  message: 'checkIn.unavailableCancelled.modal.body',
});
const TRIP_GONE = createError({
  title: 'checkIn.cancelledBooking.modal.title',
  message: 'checkIn.cancelledBooking.modal.body',
});

export function useHomeScreen(logEvent = firebaseEventLogger) {
  const { user, isAnonymousUser } = useSession();
  const { hasUnreadNotifications } = useNotifications();

  const [currentModal, setModal] = useState<HomeModal | null>(null);
  const [flightDetails, setFlightDetails] = useState<ShownFlight>();
  const { error, setError, onFetchError, onErrorClose } = useError(NavigationIdentifier.HomeScreen);
  const write = useWrite(setModal, onFetchError);

  const { cards, loading, loadCards, refreshCard } = useTripCards();
  const { travelAdvisories, loadAdvisories, markAsRead } = useAdvisories();
  const advisoryError = useError(NavigationIdentifier.HomeScreen);
  const { isNetworkConnected, isRefreshing, showOnlineBanner, handleRefresh, renewIfOld } =
    useLoads(async isAskedFor => {
      loadAdvisories().catch(advisoryError.onFetchError);
      await loadCards(isAskedFor).catch(onFetchError);
    });
  const isUnfolded = useIsUnfolded(loading);
  useFirstVisit();
  useMessages(isNetworkConnected === true, user?.customerNumber);

  const openOfflineModal = () => setModal(HomeModal.Offline);
  if (isNetworkConnected && currentModal === HomeModal.Offline) setModal(null);
  const navigate = (action: () => void) =>
    isNetworkConnected === false ? openOfflineModal() : action();

  return {
    firstName: user?.firstName ?? '',
    customerNumber: user?.customerNumber ?? '',
    formattedCustomerNumber: getFormattedQuiloraNumber(user?.customerNumber ?? ''),
    programLevel: user?.programLevel ?? BrevanProgramLevel.Basic,
    isAnonymousUser,
    hasUnreadNotifications,

    cards,
    loading,
    isRefreshing,
    isNetworkConnected,
    showOnlineBanner,
    handleRefresh,
    onCardRefresh: ({ trip }: TripCard) => void refreshCard(trip).catch(onFetchError),

    travelAdvisories,
    generalTravelAlertType: GENERAL_TRAVEL_ALERT_TYPE,
    openTravelAdvisoryLink(advisory: TravelAdvisory) {
      void logEvent({ event: 'TravelAdvisoryTag' });
      navigate(() => {
        const isGeneral = advisory.alertType === GENERAL_TRAVEL_ALERT_TYPE;
        openBrowser(isGeneral ? BrowserLink.TravelInformation : BrowserLink.TravelAdvisories);
        markAsRead(advisory);
      });
    },

    onManageBooking: ({ trip }: TripCard) =>
      navigate(() => openBookingDetails(trip.booking, trip.journeyKey)),
    onBoardingPassTap: ({ trip: { booking, journeyKey } }: TripCard) =>
      openScreen(NavigationIdentifier.BoardingPassScreen, { booking, journeyKey }),
    onCheckIn: ({ trip }: TripCard) =>
      write(HomeModal.Loading, async () => {
        // The airline may have changed the booking since the card was drawn.
        const booking = await reloadBooking(trip.booking);
        const journey = booking.journeys.find(({ journeyKey }) => journeyKey === trip.journeyKey);
        if (journey && hasCancelledFlight(journey)) {
          setError(FLIGHT_CANCELLED);
          void handleRefresh();
          return;
        }
        if (!(await openCheckIn({ ...trip, booking }, NavigationIdentifier.HomeScreen))) {
          setError(TRIP_GONE);
          void handleRefresh();
        }
      }),
    onViewFlightDetails: (card: TripCard) =>
      write(HomeModal.Loading, async () => {
        setFlightDetails(await loadFlightDetails(card));
        setModal(HomeModal.FlightDetailsSheet);
        renewIfOld(); // they may have brought news
      }),
    flightDetails,

    onSignInCtaPress: () => navigate(() => openTab(NavigationIdentifier.QuiloraTabScreen)),
    navigateToQuilora: () => openTab(NavigationIdentifier.QuiloraTabScreen),
    navigateToFlightStatus: () =>
      openScreen(NavigationIdentifier.FlightStatusScreen, { shouldAnimateMascot: true }),
    navigateToRetrieveBooking: () =>
      openScreen(NavigationIdentifier.RetrieveBookingScreen, {
        journeyKeys: [],
        recordLocators: [],
      }),
    onBrowserLinkPress: openBrowser,
    onFreeWifi() {
      void firebaseEventLogger({ event: 'IFETag' });
      openBrowser(BrowserLink.FreeWifi);
    },

    currentModal,
    openOfflineModal,
    closeModal: () => setModal(null),
    error: error ?? (isUnfolded ? advisoryError.error : undefined),
    onErrorClose() {
      onErrorClose();
      advisoryError.onErrorClose();
    },
  };
}

const logFailure = (failure: unknown) =>
  logger.log(convertErrorToLoggerEvent(NavigationIdentifier.HomeScreen, failure));

/** The next launch goes straight to this screen. */
function useFirstVisit() {
  const { hasSeenHomepage, createSessionDefaults } = useSessionDefaults();
  useEffectOnce(() => {
    if (!hasSeenHomepage) createSessionDefaults().catch(logFailure);
  });
}

/** Asks the airline once for its messages: if that fails, again each time the network is back. */
function useMessages(isNetworkConnected: boolean, customerNumber: string | undefined) {
  const isAsked = useRef(false);
  const ask = useEffectEvent(() => subscribeToBrevanNotificationsService(customerNumber));
  useEffect(() => {
    if (!isNetworkConnected || isAsked.current) return;
    isAsked.current = true;
    ask().catch(failure => {
      isAsked.current = false;
      logFailure(failure);
    });
  }, [isNetworkConnected]);
}

const UNFOLDING_MS = 2000;

/** While the screen first unfolds, no advisory that could not be loaded gets in the way. */
function useIsUnfolded(loading: boolean): boolean {
  const [isUnfolded, setIsUnfolded] = useState(false);
  useEffect(() => {
    if (loading) return;
    const timer = setTimeout(() => setIsUnfolded(true), UNFOLDING_MS);
    return () => clearTimeout(timer);
  }, [loading]);
  return isUnfolded;
}
