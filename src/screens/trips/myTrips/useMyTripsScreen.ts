import { useEffect, useEffectEvent, useState } from 'react';

import { useSession } from '@/domain/account';
import { openBookingDetails } from '@/domain/bookings';
import { useError } from '@/domain/common';
import { useNotifications } from '@/domain/notifications';
import type { UserTrip } from '@/model/records';
import { filterOptionals } from '@/model/utilities';
import { NavigationIdentifier, openScreen, openTab, type RouteParams } from '@/state';

import { MyTripsModal } from './myTripsModal';
import { useTrips } from './useTrips';

const SCREEN = NavigationIdentifier.MyTripsScreen;

type MyTripsOptions = RouteParams[typeof SCREEN] & {
  scrollToItem: (position: number, isPast: boolean) => void;
};

export function useMyTripsScreen({
  retrievedTrips,
  initialCurrentModal,
  scrollToItem,
}: MyTripsOptions) {
  const { isAnonymousUser } = useSession();
  const { hasUnreadNotifications } = useNotifications();
  const { error, onFetchError, onErrorClose } = useError(SCREEN);
  const { listedTrips, addTrips, ...trips } = useTrips(onFetchError);

  const addRetrievedTrips = useEffectEvent((retrieved: UserTrip[]) => {
    const [position, isPast] = addTrips(retrieved);
    if (position !== undefined) scrollToItem(position, isPast);
  });
  useEffect(() => {
    if (retrievedTrips) addRetrievedTrips(retrievedTrips);
  }, [retrievedTrips]);

  const [confirmedTrips, setConfirmedTrips] = useState<UserTrip[]>();
  const isToBeConfirmed = retrievedTrips !== undefined && retrievedTrips !== confirmedTrips;
  const isReturnOnly = initialCurrentModal === MyTripsModal.ReturnFlightAdded;
  const confirm = () => setConfirmedTrips(retrievedTrips);

  return {
    ...trips,
    isAnonymousUser,
    hasUnreadNotifications,

    addingBooking: isToBeConfirmed && !isReturnOnly,
    afterBookingAdded: confirm,
    currentModal: isToBeConfirmed && isReturnOnly ? MyTripsModal.ReturnFlightAdded : null,
    onReturnFlightModalCtaPress: confirm,
    error,
    onErrorClose,

    navigateToBookingDetails: ({ booking, journeyKey }: UserTrip) =>
      openBookingDetails(booking, journeyKey),
    searchBooking: () =>
      openScreen(NavigationIdentifier.RetrieveBookingScreen, {
        journeyKeys: listedTrips.map(({ journeyKey }) => journeyKey),
        recordLocators: listedTrips
          .map(({ booking }) => booking.recordLocator)
          .filter(filterOptionals),
      }),
    signIn: () => openTab(NavigationIdentifier.QuiloraTabScreen),
  };
}
