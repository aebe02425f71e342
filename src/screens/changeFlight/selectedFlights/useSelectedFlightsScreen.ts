import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { UnsavedChangesLost } from '@/domain/bookings';
import { leaveChangeFlight, openSelectedFlights } from '@/domain/changeFlight';
import { useError } from '@/domain/common';
import { openAddBags } from '@/domain/extras';
import { useHoldNotifications } from '@/domain/notifications';
import { openReviewIfUnchanged } from '@/domain/payment';
import { openSeatSelection } from '@/domain/seats';
import { toCurrencyVariant } from '@/model/amounts';
import { getBalanceDue } from '@/model/bookings';
import { FareType, FlightStatus, PaymentFlowType } from '@/model/enumerations';
import { isOperatedByBrevan } from '@/model/flights';
import { NavigationIdentifier, useRouteParams } from '@/state';

import { SelectedFlightsModal } from './selectedFlightsModal';

const SCREEN = NavigationIdentifier.SelectedFlightsScreen;

export function useSelectedFlightsScreen() {
  const { booking, change } = useRouteParams(SCREEN);
  const { originalBooking, departureFlight, returnFlight, seatCredit } = change ?? {};
  const isOnlyReturnChanged =
    departureFlight?.status !== FlightStatus.Pending &&
    returnFlight?.status === FlightStatus.Pending;
  const [isReturnSelected, setIsReturnSelected] = useState(isOnlyReturnChanged);
  const isReturn = isReturnSelected || !departureFlight;
  const flight = isReturn ? returnFlight : departureFlight;
  const newFlights = [departureFlight, returnFlight].filter(
    it => it?.status === FlightStatus.Pending,
  );
  const journey = booking.journeys.find(({ journeyKey }) => journeyKey === flight?.journeyKey);

  // The message about unavailable seats appears only when the screen is first opened, and not after the seat selection.
  const [openedModal, setModal] = useState<SelectedFlightsModal | null>(
    seatCredit === undefined ? null : SelectedFlightsModal.SeatUnavailable,
  );
  const currentModal = change ? openedModal : SelectedFlightsModal.ChangesLost;
  useHoldNotifications(!change);
  const { error, onFetchError, logFailure, onErrorClose } = useError(SCREEN);
  const runWithLoading = useRunWithLoading(setModal, onFetchError);

  /** If the session's booking has changed meanwhile, shows its flights and the amount due before the traveller continues. */
  async function showCurrentFlights(failure: unknown) {
    if (!(failure instanceof UnsavedChangesLost)) throw failure;
    logFailure(failure);
    await openSelectedFlights(failure.booking);
  }
  const runWithRecovery = (loadingModal: SelectedFlightsModal, work: () => Promise<unknown>) =>
    runWithLoading(loadingModal, () => work().catch(showCurrentFlights));

  return {
    hasBothDirections: departureFlight !== undefined && returnFlight !== undefined,
    flight,
    isReturn,
    selectReturn: setIsReturnSelected,
    /** Seats and bags are only sold for new flights that Brevan operates. Other airlines sell theirs themselves. */
    hasExtras:
      newFlights.includes(flight) &&
      journey?.segments.every(segment => isOperatedByBrevan(segment)) === true,
    amountDue: getBalanceDue(booking),
    currency: toCurrencyVariant(booking.currencyCode ?? ''),
    hasChangeFee: change?.hasChangeFee ?? false,
    seatCredit,

    onSeatsPress: () =>
      runWithRecovery(SelectedFlightsModal.LoadingSeats, () =>
        openSeatSelection({
          booking,
          selectedJourneyKeys: newFlights.flatMap(it => it?.journeyKey ?? []),
          fareType: flight?.fareType ?? FareType.Unavailable,
          isChangeFlightFlow: true,
        }),
      ),
    onBagsPress: () =>
      runWithRecovery(SelectedFlightsModal.Loading, () =>
        openAddBags({ booking, journeyKey: flight?.journeyKey ?? '', isChangeFlightFlow: true }),
      ),
    onReview: () =>
      runWithRecovery(SelectedFlightsModal.Loading, () =>
        openReviewIfUnchanged({
          flowType: PaymentFlowType.ChangeFlight,
          booking,
          originalBooking,
          departureFlight,
          returnFlight,
        }),
      ),

    openInfo: () => setModal(SelectedFlightsModal.InfoBottomSheet),
    onFareTypeTap: () => setModal(SelectedFlightsModal.FareTypeBottomSheet),
    onExitFlow: () => setModal(SelectedFlightsModal.Exit),
    leave: () => leaveChangeFlight(booking),
    currentModal,
    closeModal: () => setModal(null),
    error,
    onErrorClose,
  };
}
