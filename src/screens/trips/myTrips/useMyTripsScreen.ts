import { useEffect, useEffectEvent, useState } from 'react';

import { useSession } from '@/hooks/account';
import { openBookingDetails } from '@/hooks/bookings';
import { useError } from '@/hooks/common';
import { useNotifications } from '@/hooks/notifications';
import type { UserTrip } from '@/model/records';
import { filterOptionals } from '@/model/utilities';
import { NavigationIdentifier, openScreen, openTab, type RouteParams } from '@/state';

import { MyTripsModal } from './myTripsModal';
import { useTrips } from './useTrips';

const PAGE_NAME = NavigationIdentifier.MyTripsScreen;

type Given = RouteParams[typeof PAGE_NAME] & {
  scrollToItem: (position: number, isPast: boolean) => void;
};

export function useMyTripsScreen({ retrievedTrips, initialCurrentModal, scrollToItem }: Given) {
  const { isAnonymousUser } = useSession();
  const { hasUnreadNotifications } = useNotifications();
  const { error, onFetchError, onErrorClose } = useError(PAGE_NAME);
  const { listedTrips, addTrips, ...trips } = useTrips(onFetchError);

  const takeIn = useEffectEvent((retrieved: UserTrip[]) => {
    const [position, isPast] = addTrips(retrieved);
    if (position !== undefined) scrollToItem(position, isPast);
  });
  useEffect(() => {
    if (retrievedTrips) takeIn(retrievedTrips);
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
