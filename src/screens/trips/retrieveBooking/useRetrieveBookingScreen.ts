import { useState } from 'react';

import { useWrite } from '@/components';
import { fetchBookingRetrieve } from '@/hooks/bookings';
import { logOpening, useError } from '@/hooks/common';
import { getFCMToken, updateDeviceBookingPreference } from '@/hooks/notifications';
import { createError } from '@/model/errors';
import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen, type RouteParams } from '@/state';

import { MyTripsModal } from '../myTrips';
import { isListed, isOutboundOver } from './retrievalOutcome';
import { RetrieveBookingModal } from './retrieveBookingModal';

const PAGE_NAME = NavigationIdentifier.RetrieveBookingScreen;

const NO_BOOKING_FOUND = createError({
  title: 'myTrips.retrieveBooking.modal.noBookingFoundTitle',
  message: 'myTrips.retrieveBooking.modal.noBookingFoundBodyText',
});

type Given = RouteParams[typeof PAGE_NAME] & { confirmationNumberLength: number };

export function useRetrieveBookingScreen({
  journeyKeys,
  recordLocators,
  confirmationNumberLength,
}: Given) {
  const [lastName, setLastName] = useState('');
  const [confirmationNumber, setConfirmationNumber] = useState('');
  const [currentModal, setModal] = useState<RetrieveBookingModal | null>(null);
  const { error, setError, onFetchError, logFailure, onErrorClose } = useError(PAGE_NAME);

  const write = useWrite(setModal, onFetchError);

  const retrieve = async () => {
    logOpening(PAGE_NAME);
    const { userTrips, isPastBooking, isUnanswered, isPhoneFull } = await fetchBookingRetrieve(
      confirmationNumber,
      lastName,
    );
    const booking = userTrips[0]?.booking;
    if (isUnanswered) throw new Error('No answer to the retrieval of a booking');
    if (isPhoneFull) throw new Error('The phone could not keep the booking');
    if (isPastBooking) return setModal(RetrieveBookingModal.PastBooking);
    if (!booking) return setError(NO_BOOKING_FOUND);

    void subscribeToNews(booking);
    if (isListed(userTrips, journeyKeys, recordLocators)) {
      return setModal(RetrieveBookingModal.ExistingBooking);
    }
    openScreen(NavigationIdentifier.MyTripsScreen, {
      retrievedTrips: userTrips,
      initialCurrentModal: isOutboundOver(booking, userTrips)
        ? MyTripsModal.ReturnFlightAdded
        : undefined,
    });
  };

  /** Nobody waits for it: a trip without messages is still a trip. */
  const subscribeToNews = async ({ recordLocator, info }: Booking) => {
    if (!recordLocator || !info?.bookedDate) return;
    try {
      const device = await getFCMToken();
      if (device) await updateDeviceBookingPreference(device, recordLocator, info.bookedDate);
    } catch (failure) {
      logFailure(failure);
    }
  };

  return {
    lastName,
    setLastName,
    confirmationNumber,
    handleConfirmationNumberChangeText: setConfirmationNumber,
    canRetrieveBooking: confirmationNumber.length === confirmationNumberLength && lastName !== '',
    handleOnRetrieveButtonPress: () => write(RetrieveBookingModal.Loading, retrieve),
    handleOnInfoIconPress: () => setModal(RetrieveBookingModal.Info),
    currentModal,
    onModalPrimaryCtaPress: () => setModal(null),
    error,
    onErrorClose,
  };
}
