import { useState } from 'react';

import { useWrite } from '@/components';
import { UnsavedChangesLost } from '@/hooks/bookings';
import { leaveChangeFlight, openSelectedFlights } from '@/hooks/changeFlight';
import { useError } from '@/hooks/common';
import { openAddBags } from '@/hooks/extras';
import { useHeldNotifications } from '@/hooks/notifications';
import { openReviewOfOwnBooking } from '@/hooks/payment';
import { openSeatSelection } from '@/hooks/seats';
import { toCurrencyVariant } from '@/model/amounts';
import { FareType, FlightStatus, PaymentFlowType } from '@/model/enumerations';
import { isOperatedByBrevan } from '@/model/flights';
import { getDue } from '@/model/questions';
import { NavigationIdentifier, useRouteParams } from '@/state';

import { SelectedFlightsModal } from './selectedFlightsModal';

const PAGE_NAME = NavigationIdentifier.SelectedFlightsScreen;

export function useSelectedFlightsScreen() {
  const { booking, change } = useRouteParams(PAGE_NAME);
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

  // Of missing seats the traveller hears once: whoever comes back from the seats has seen them.
  const [openedModal, setModal] = useState<SelectedFlightsModal | null>(
    seatCredit === undefined ? null : SelectedFlightsModal.SeatUnavailable,
  );
  const currentModal = change ? openedModal : SelectedFlightsModal.ChangesLost;
  useHeldNotifications(!change);
  const { error, onFetchError, logFailure, onErrorClose } = useError(PAGE_NAME);
  const writeOnce = useWrite(setModal, onFetchError);

  /** The booking in state has changed meanwhile: before going on, the traveller sees its flights, and what is due now. */
  async function showWhatIsLeft(failure: unknown) {
    if (!(failure instanceof UnsavedChangesLost)) throw failure;
    logFailure(failure);
    await openSelectedFlights(failure.booking);
  }
  const write = (loadingModal: SelectedFlightsModal, work: () => Promise<unknown>) =>
    writeOnce(loadingModal, () => work().catch(showWhatIsLeft));

  return {
    hasBothDirections: departureFlight !== undefined && returnFlight !== undefined,
    flight,
    isReturn,
    selectReturn: setIsReturnSelected,
    /** Other airlines sell theirs themselves. */
    hasExtras:
      newFlights.includes(flight) &&
      journey?.segments.every(segment => isOperatedByBrevan(segment)) === true,
    amountDue: getDue(booking),
    currency: toCurrencyVariant(booking.currencyCode ?? ''),
    hasChangeFee: change?.hasChangeFee ?? false,
    seatCredit,

    onSeatsPress: () =>
      write(SelectedFlightsModal.LoadingSeats, () =>
        openSeatSelection({
          booking,
          selectedJourneyKeys: newFlights.flatMap(it => it?.journeyKey ?? []),
          fareType: flight?.fareType ?? FareType.Unavailable,
          isChangeFlightFlow: true,
        }),
      ),
    onBagsPress: () =>
      write(SelectedFlightsModal.Loading, () =>
        openAddBags({ booking, journeyKey: flight?.journeyKey ?? '', isChangeFlightFlow: true }),
      ),
    onReview: () =>
      write(SelectedFlightsModal.Loading, () =>
        openReviewOfOwnBooking({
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
