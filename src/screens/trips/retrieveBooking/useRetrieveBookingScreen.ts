/*
 * Holds the state of the retrieve-booking form and carries out the retrieval. A press runs
 * `retrieve` under the loading modal; it fetches the booking and ends in a dialog, an error or the
 * trips screen. Along the way it starts a subscription to notifications, whose result does not
 * affect the outcome. One `currentModal` state serves loading and dialogs alike, so setting a
 * dialog takes the place of the loading page.
 */
import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { fetchBookingRetrieve } from '@/domain/bookings';
import { logPageOpened, useError } from '@/domain/common';
import { subscribeToTrip } from '@/domain/notifications';
import { createError } from '@/model/errors';
import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen, type RouteParams } from '@/state';

import { MyTripsModal } from '../myTrips';
import { isListed, isOutboundOver } from './retrievalOutcome';
import { RetrieveBookingModal } from './retrieveBookingModal';

const SCREEN = NavigationIdentifier.RetrieveBookingScreen;

/**
 * The fields are translation keys, not finished texts.
 */
const NO_BOOKING_FOUND = createError({
  title: 'myTrips.retrieveBooking.modal.noBookingFoundTitle',
  message: 'myTrips.retrieveBooking.modal.noBookingFoundBodyText',
});

type RetrieveBookingOptions = RouteParams[typeof SCREEN] & { confirmationNumberLength: number };

export function useRetrieveBookingScreen({
  journeyKeys,
  recordLocators,
  confirmationNumberLength,
}: RetrieveBookingOptions) {
  const [lastName, setLastName] = useState('');
  const [confirmationNumber, setConfirmationNumber] = useState('');
  const [currentModal, setModal] = useState<RetrieveBookingModal | null>(null);
  const { error, setError, onFetchError, logFailure, onErrorClose } = useError(SCREEN);

  const runWithLoading = useRunWithLoading(setModal, onFetchError);

  // The checks run from the most to the least specific cause. An empty `userTrips` alone would
  // read as "no booking found", so the failure and past-booking flags have to be looked at before
  // `booking`.
  const retrieve = async () => {
    logPageOpened(SCREEN);
    const { userTrips, isPastBooking, hasFailed, isPhoneFull } = await fetchBookingRetrieve(
      confirmationNumber,
      lastName,
    );
    // The first trip's booking stands for the whole retrieval. It is undefined if the list is
    // empty.
    const booking = userTrips[0]?.booking;
    // These two cases throw instead of calling `setError`, so they leave `retrieve` as a rejection
    // for `runWithLoading`, which was given `onFetchError`.
    if (hasFailed) throw new Error('No answer to the retrieval of a booking');
    if (isPhoneFull) throw new Error('The phone could not keep the booking');
    if (isPastBooking) return setModal(RetrieveBookingModal.PastBooking);
    if (!booking) return setError(NO_BOOKING_FOUND);

    // Comes before the check for listed trips, so a booking that is already on the list is
    // subscribed as well. It is not awaited, so a slow subscription does not hold up the
    // navigation.
    void subscribeToNotifications(booking);
    // One unlisted trip is enough to go on. If a booking has two trips and the list knows just one
    // of their keys, `isListed` is false and the trips screen opens with both.
    if (isListed(userTrips, journeyKeys, recordLocators)) {
      return setModal(RetrieveBookingModal.ExistingBooking);
    }
    // If the booking has an outbound and a return journey but `userTrips` holds just the return,
    // the trips screen opens with `ReturnFlightAdded`. If the outbound is there too, it opens
    // without a modal.
    openScreen(NavigationIdentifier.MyTripsScreen, {
      retrievedTrips: userTrips,
      initialCurrentModal: isOutboundOver(booking, userTrips)
        ? MyTripsModal.ReturnFlightAdded
        : undefined,
    });
  };

  /** Runs in the background, and only logs a failure: the trip is added with or without notifications. */
  const subscribeToNotifications = async ({ recordLocator, info }: Booking) => {
    // The subscription needs both values, so without either one it is skipped and nothing is
    // logged.
    if (!recordLocator || !info?.bookedDate) return;
    try {
      await subscribeToTrip(recordLocator, info.bookedDate);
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
    // `retrieve` reads the name and number of the render to which this callback belongs, so typing
    // during the request does not change what was sent.
    handleOnRetrieveButtonPress: () => runWithLoading(RetrieveBookingModal.Loading, retrieve),
    handleOnInfoIconPress: () => setModal(RetrieveBookingModal.Info),
    currentModal,
    onModalPrimaryCtaPress: () => setModal(null),
    error,
    onErrorClose,
  };
}
