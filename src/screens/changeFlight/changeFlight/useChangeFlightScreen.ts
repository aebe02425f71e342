import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { BookingGone, retrieveTrips } from '@/domain/bookingDetails';
import { fetchRulesIfPossible } from '@/domain/businessRules';
import {
  changeFlights,
  getDirection,
  leaveChangeFlight,
  openFlightResults,
} from '@/domain/changeFlight';
import { useError } from '@/domain/common';
import { useHoldNotifications } from '@/domain/notifications';
import { openPaymentReview } from '@/domain/payment';
import { buildBookingDetailsParams, isAnyPassengerCheckedIn } from '@/model/bookings';
import { ChangeOptionEnum, FlightStatus, PaymentFlowType } from '@/model/enumerations';
import type { Booking, ChangeFlightCardModel, FlightModification } from '@/model/records';
import { filterOptionals } from '@/model/utilities';
import { getChangeFlight, NavigationIdentifier, reduxStore, useRouteParams } from '@/state';

import { ChangeFlightScreenModal } from './changeFlightScreenModal';

const { NoChange, Change, Cancel } = ChangeOptionEnum;

/** By journey key. */
type Choices = Partial<Record<string, ChangeOptionEnum>>;

export function useChangeFlightScreen() {
  const { booking, departureFlight, returnFlight } = useRouteParams(
    NavigationIdentifier.ChangeFlightScreen,
  );
  const [choices, setChoices] = useState<Choices>({});
  const modifications = [departureFlight, returnFlight]
    .filter(filterOptionals)
    .map((flight): FlightModification => ({
      direction: getDirection(booking, flight),
      flight,
      option: choices[flight.journeyKey] ?? NoChange,
    }));
  const requestedChanges = modifications.filter(({ option }) => option !== NoChange);
  const isNewFlightWanted = requestedChanges.some(({ option }) => option === Change);

  const [fareSheetFlight, setFareSheetFlight] = useState<ChangeFlightCardModel>();
  const [currentModal, setModal] = useState<ChangeFlightScreenModal | null>(null);
  const { error, onFetchError, logFailure, onErrorClose } = useError(
    NavigationIdentifier.ChangeFlightScreen,
  );
  function showChangeError(failure: unknown) {
    logFailure(failure);
    setModal(ChangeFlightScreenModal.ChangeFlightError);
  }
  const runWithLoading = useRunWithLoading(setModal, failure =>
    failure instanceof BookingGone ? showChangeError(failure) : onFetchError(failure),
  );
  useHoldNotifications(currentModal === ChangeFlightScreenModal.ChangeFlightError);

  async function checkAndContinue(isCheckInLossConfirmed: boolean) {
    const rulesRequest = fetchRulesIfPossible(booking.recordLocator);
    const trips = await retrieveTrips(buildBookingDetailsParams(booking));
    const affectedTrips = trips.filter(({ journeyKey }) =>
      requestedChanges.some(({ flight }) => flight.journeyKey === journeyKey),
    );
    const [trip] = affectedTrips;
    if (!trip || affectedTrips.length < requestedChanges.length) {
      setModal(ChangeFlightScreenModal.ChangeFlightError);
    } else if (
      !isCheckInLossConfirmed &&
      affectedTrips.some(({ journey }) => isAnyPassengerCheckedIn(journey.segments))
    ) {
      setModal(ChangeFlightScreenModal.CancelCheckInVerificationModal);
    } else if (isNewFlightWanted) {
      await openFlightResults({ booking: trip.booking, modifications }, rulesRequest);
    } else {
      await cancelFlights(trip.booking);
    }
  }

  async function cancelFlights(savedBooking: Booking) {
    let changedBooking: Booking;
    try {
      changedBooking = await changeFlights(savedBooking, modifications);
    } catch (failure) {
      return showChangeError(failure);
    }
    await openPaymentReview({
      flowType: PaymentFlowType.CancelFlight,
      booking: changedBooking,
      originalBooking: getChangeFlight(reduxStore.getState()).originalBooking,
      departureFlight: findCancelledFlight(departureFlight, choices),
      returnFlight: findCancelledFlight(returnFlight, choices),
    });
  }

  const continueChange = (isCheckInLossConfirmed: boolean) =>
    runWithLoading(
      isNewFlightWanted ? ChangeFlightScreenModal.LoadingFlights : ChangeFlightScreenModal.Loading,
      () => checkAndContinue(isCheckInLossConfirmed),
    );

  return {
    modifications,
    choose: ({ journeyKey }: ChangeFlightCardModel, option: ChangeOptionEnum) =>
      setChoices({ ...choices, [journeyKey]: option }),
    canContinue: requestedChanges.length > 0,
    onContinue: () => continueChange(false),
    onVerificationConfirm: () => continueChange(true),
    /** Opens the booking details, which load the booking again: the session may have a change whose response was lost. */
    leave: () => leaveChangeFlight(booking),

    fareSheetFlight,
    onFareTypeTap(flight: ChangeFlightCardModel) {
      setFareSheetFlight(flight);
      setModal(ChangeFlightScreenModal.FareTypeBottomSheet);
    },
    openInfo: () => setModal(ChangeFlightScreenModal.InfoBottomSheet),
    currentModal,
    closeModal: () => setModal(null),
    error,
    onErrorClose,
  };
}

/** Returns the flight only if it is to be cancelled, because the payment review of a cancellation shows no other flights. */
const findCancelledFlight = (
  flight: ChangeFlightCardModel | undefined,
  choices: Choices,
): ChangeFlightCardModel | undefined =>
  flight && choices[flight.journeyKey] === Cancel
    ? { ...flight, status: FlightStatus.Cancelling }
    : undefined;
