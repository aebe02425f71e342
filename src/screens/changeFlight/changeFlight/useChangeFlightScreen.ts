import { useState } from 'react';

import { useWrite } from '@/components';
import { BookingGone, retrieveTrips } from '@/hooks/bookingDetails';
import { fetchRulesIfPossible } from '@/hooks/businessRules';
import {
  changeFlights,
  getDirection,
  leaveChangeFlight,
  openFlightResults,
} from '@/hooks/changeFlight';
import { useError } from '@/hooks/common';
import { useHeldNotifications } from '@/hooks/notifications';
import { openPaymentReview } from '@/hooks/payment';
import { ChangeOptionEnum, FlightStatus, PaymentFlowType } from '@/model/enumerations';
import { buildBookingDetailsParams, isAnybodyCheckedIn } from '@/model/questions';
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
  const givenUp = modifications.filter(({ option }) => option !== NoChange);
  const isNewFlightWanted = givenUp.some(({ option }) => option === Change);

  const [flightOfFare, setFlightOfFare] = useState<ChangeFlightCardModel>();
  const [currentModal, setModal] = useState<ChangeFlightScreenModal | null>(null);
  const { error, onFetchError, logFailure, onErrorClose } = useError(
    NavigationIdentifier.ChangeFlightScreen,
  );
  function refuse(failure: unknown) {
    logFailure(failure);
    setModal(ChangeFlightScreenModal.ChangeFlightError);
  }
  const write = useWrite(setModal, failure =>
    failure instanceof BookingGone ? refuse(failure) : onFetchError(failure),
  );
  useHeldNotifications(currentModal === ChangeFlightScreenModal.ChangeFlightError);

  async function goOn(isCheckInGivenUp: boolean) {
    const askingForRules = fetchRulesIfPossible(booking.recordLocator);
    const trips = await retrieveTrips(buildBookingDetailsParams(booking));
    const tripsGivenUp = trips.filter(({ journeyKey }) =>
      givenUp.some(({ flight }) => flight.journeyKey === journeyKey),
    );
    const [trip] = tripsGivenUp;
    if (!trip || tripsGivenUp.length < givenUp.length) {
      setModal(ChangeFlightScreenModal.ChangeFlightError);
    } else if (
      !isCheckInGivenUp &&
      tripsGivenUp.some(({ journey }) => isAnybodyCheckedIn(journey.segments))
    ) {
      setModal(ChangeFlightScreenModal.CancelCheckInVerificationModal);
    } else if (isNewFlightWanted) {
      await openFlightResults({ booking: trip.booking, modifications }, askingForRules);
    } else {
      await cancelFlights(trip.booking);
    }
  }

  async function cancelFlights(savedBooking: Booking) {
    let changedBooking: Booking;
    try {
      changedBooking = await changeFlights(savedBooking, modifications);
    } catch (failure) {
      return refuse(failure);
    }
    await openPaymentReview({
      flowType: PaymentFlowType.CancelFlight,
      booking: changedBooking,
      originalBooking: getChangeFlight(reduxStore.getState()).originalBooking,
      departureFlight: showCancelled(departureFlight, choices),
      returnFlight: showCancelled(returnFlight, choices),
    });
  }

  const continueChange = (isCheckInGivenUp: boolean) =>
    write(
      isNewFlightWanted ? ChangeFlightScreenModal.LoadingFlights : ChangeFlightScreenModal.Loading,
      () => goOn(isCheckInGivenUp),
    );

  return {
    modifications,
    choose: ({ journeyKey }: ChangeFlightCardModel, option: ChangeOptionEnum) =>
      setChoices({ ...choices, [journeyKey]: option }),
    canContinue: givenUp.length > 0,
    onContinue: () => continueChange(false),
    onVerificationConfirm: () => continueChange(true),
    /** The booking details load anew: a change whose answer was lost may be in state. */
    leave: () => leaveChangeFlight(booking),

    flightOfFare,
    onFareTypeTap(flight: ChangeFlightCardModel) {
      setFlightOfFare(flight);
      setModal(ChangeFlightScreenModal.FareTypeBottomSheet);
    },
    openInfo: () => setModal(ChangeFlightScreenModal.InfoBottomSheet),
    currentModal,
    closeModal: () => setModal(null),
    error,
    onErrorClose,
  };
}

/** The review shows only what is given up. */
const showCancelled = (
  flight: ChangeFlightCardModel | undefined,
  choices: Choices,
): ChangeFlightCardModel | undefined =>
  flight && choices[flight.journeyKey] === Cancel
    ? { ...flight, status: FlightStatus.Cancelling }
    : undefined;
