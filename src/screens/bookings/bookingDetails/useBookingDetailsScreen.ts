import { useEffect, useState } from 'react';

import { useWrite } from '@/components';
import { useSession } from '@/hooks/account';
import {
  type BookingDetails,
  BookingGone,
  ChangeFlightDisabledModal,
} from '@/hooks/bookingDetails';
import { reloadBooking, UnsavedChangesLost } from '@/hooks/bookings';
import { openCheckIn } from '@/hooks/checkIn';
import { logOpening, useEffectOnceWhenMet, useError, useVisits } from '@/hooks/common';
import { useConnectivity } from '@/hooks/device';
import { openReviewOfOwnBooking } from '@/hooks/payment';
import { loadFlightDetails } from '@/hooks/trips';
import { type FareType, PaymentFlowType } from '@/model/enumerations';
import { createError } from '@/model/errors';
import { inAppReview } from '@/platform/inAppReview';
import { logger } from '@/services/logger';
import { goBack, NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import {
  ADD_BAGS,
  type BookingOption,
  CHANGE_FLIGHT,
  CHANGE_RETURN_SEATS,
  CHANGE_SEATS,
} from './bookingOptions';
import { BookingDetailsModal } from './bookingDetailsModal';
import { describeBooking, type ShownBooking } from './shownBooking';
import { useDowngradeNotice } from './useDowngradeNotice';
import { useLoadedBooking } from './useLoadedBooking';
import { useSelectedTrip } from './useSelectedTrip';

const BOOKING_GONE = createError({
  title: 'checkIn.cancelledBooking.modal.title',
  message: 'checkIn.cancelledBooking.modal.body',
});

export function useBookingDetailsScreen() {
  const params = useRouteParams(NavigationIdentifier.BookingDetailsScreen);
  const { isNetworkConnected } = useConnectivity();
  const { user } = useSession();

  const [currentModal, setModal] = useState<BookingDetailsModal | null>(null);
  const { error, setError, onFetchError, logFailure, onErrorClose } = useError(
    NavigationIdentifier.BookingDetailsScreen,
  );
  const onFailure = async (failure: unknown) => {
    if (!(failure instanceof BookingGone)) return onFetchError(failure);
    logFailure(failure);
    setError(BOOKING_GONE);
  };
  const startWrite = useWrite(setModal, onFailure);

  const { loading, details, ...loads } = useLoadedBooking({
    params,
    isNetworkConnected,
    onFailure,
    onChangesLost: () => setModal(BookingDetailsModal.ChangesLost),
  });
  useVisits(() => {
    if (currentModal === null) void loads.renewIfOld();
  });
  const write: typeof startWrite = (loadingModal, work) =>
    startWrite(loadingModal, async () => {
      await loads.untilRenewed();
      await work();
    });
  const { selectedIndex, selectTrip } = useSelectedTrip(details, params);
  const describe = (loaded: BookingDetails | undefined) =>
    loaded &&
    describeBooking(loaded, selectedIndex, {
      customerNumber: user?.customerNumber,
      isNetworkConnected,
      isDeclinedPaymentLimitReached: params.isDeclinedPaymentLimitReached,
      isBookingAlreadyInState: params.isBookingAlreadyInState,
    });
  const booking = loading ? undefined : describe(details);

  const [selectedFareType, setSelectedFareType] = useState<FareType>();
  useDowngradeNotice(booking?.trip, currentModal === null && !error, setModal);
  useVisitLog(booking);
  useEffect(() => {
    if (params.requestInAppReview) inAppReview.request().catch(logFailure);
  }, [params, logFailure]);

  /** For a press that needs the booking in state. When that is no longer as it shows, it is first shown as it is now. */
  const open = (
    loadingModal: BookingDetailsModal,
    act: (booking: ShownBooking) => Promise<unknown> | void,
  ) =>
    write(loadingModal, async () => {
      if (!booking) return;
      try {
        await act(booking);
      } catch (failure) {
        if (!(failure instanceof UnsavedChangesLost)) throw failure;
        const now = describe(await loads.loadUnsaved());
        if (!now) return; // the load has told why
        if (booking.hasUnpaidItems && !now.hasUnpaidItems)
          setModal(BookingDetailsModal.ChangesLost);
        else await act(now);
      }
    });

  function choose(option: BookingOption) {
    const obstacle = booking?.businessRules && option.getObstacle(booking);
    if (obstacle !== undefined) refuse(obstacle, booking);
    else void open(option.loadingModal, shown => openOption(option, shown));
  }

  async function openOption(option: BookingOption, shown: ShownBooking) {
    const complete = await withRules(shown);
    if (!complete) return;
    const obstacle = option.getObstacle(complete);
    if (obstacle !== undefined) refuse(obstacle, complete);
    else await option.open(complete);
  }

  function refuse(obstacle: BookingDetailsModal, shown: ShownBooking | undefined) {
    const reason = shown?.trip.options.changeFlightDisabledModal;
    const isBeingRebooked =
      obstacle === BookingDetailsModal.ChangeFlightDisabled &&
      reason === ChangeFlightDisabledModal.RebookingFlight;
    if (isBeingRebooked) logOpening('BookingDetailsRebookedPopup');
    setModal(obstacle);
  }

  /**
   * The rules may still be on their way. If they could not be had, they are asked for once more. Nothing when the booking
   * itself cannot be had, which the load has told.
   */
  async function withRules(shown: ShownBooking): Promise<ShownBooking | undefined> {
    if (shown.businessRules) return shown;
    const loaded = await loads.untilComplete();
    const complete = describe(loaded?.businessRules ? loaded : await loads.loadUnsaved());
    if (complete && !complete.businessRules) throw new Error('The booking has no business rules');
    return complete;
  }

  async function checkIn({ trip }: ShownBooking) {
    const { journeyKey, booking: known } = trip.card.trip;
    const wanted = { journeyKey, booking: await reloadBooking(known) };
    if (await openCheckIn(wanted, NavigationIdentifier.BookingDetailsScreen)) return;
    // When nothing is left of the booking, the load tells it.
    if (await loads.loadSaved()) setError(BOOKING_GONE);
  }

  return {
    loading,
    booking,
    selectTrip,
    retry: () => void loads.openAnew(),
    selectedFareType,

    onCheckIn: () =>
      booking?.hasUnpaidItems
        ? setModal(BookingDetailsModal.ClearCartToCheckIn)
        : void open(BookingDetailsModal.CheckInLoading, checkIn),
    onBoardingPassTap() {
      if (!booking) return;
      const { journeyKey } = booking.trip.card.trip;
      openScreen(NavigationIdentifier.BoardingPassScreen, { booking: booking.booking, journeyKey });
    },
    onViewFlightDetails: () =>
      open(BookingDetailsModal.Loading, async ({ trip }) => {
        const flightDetails = await loadFlightDetails({ ...trip.card, status: trip.status });
        openScreen(NavigationIdentifier.FlightDetailsScreen, flightDetails);
      }),
    onModifyFlight: () => choose(CHANGE_FLIGHT),
    onChangeSeats: () => choose(CHANGE_SEATS),
    onChangeReturnSeats: () => choose(CHANGE_RETURN_SEATS),
    onAddBags: () => choose(ADD_BAGS),
    onViewPassenger() {
      if (!booking) return;
      const rules = booking.businessRules?.result.accessRules.bookingDetails;
      openScreen(NavigationIdentifier.PassengerDetailsScreen, {
        booking: booking.booking,
        isAgencyBooking: rules?.isAgencyBooking ?? false,
      });
    },
    navigateToPaymentReviewScreen: () =>
      open(BookingDetailsModal.Loading, shown =>
        openReviewOfOwnBooking({
          flowType: PaymentFlowType.ManageBooking,
          booking: shown.booking,
        }),
      ),

    clearCartAndChangeFlight: () =>
      write(BookingDetailsModal.Loading, async () => {
        const saved = describe(await loads.loadSaved());
        if (saved) await openOption(CHANGE_FLIGHT, saved);
      }),
    clearCartAndCheckIn: () =>
      write(BookingDetailsModal.CheckInLoading, async () => {
        const saved = describe(await loads.loadSaved());
        if (saved) await checkIn(saved);
      }),
    onExitFlow: () => (booking?.hasUnpaidItems ? setModal(BookingDetailsModal.ExitFlow) : goBack()),
    onExitFlowConfirm: goBack,

    onFareTypeTap(fareType: FareType) {
      setSelectedFareType(fareType);
      setModal(BookingDetailsModal.FareTypeSheet);
    },
    openIropSheet: () => setModal(BookingDetailsModal.IropSheet),
    onConfirmationNumberPress: () => setModal(BookingDetailsModal.ConfirmationNumber),
    currentModal,
    closeModal: () => setModal(null),
    error,
    onErrorClose() {
      onErrorClose();
      // Nothing is left to show or to try again.
      if (error === BOOKING_GONE && !booking) goBack();
    },
  };
}

/** Once the airline has told what the traveller can do. */
function useVisitLog(booking: ShownBooking | undefined) {
  useEffectOnceWhenMet(
    () =>
      logger.log({
        level: 'info',
        attributes: {
          pageName: NavigationIdentifier.BookingDetailsScreen,
          eventType: 'initialize',
        },
        context: {
          AreSeatsAvailable: String(booking?.trip.options.isSeatsEnabled),
          AreBagsAvailable: String(booking?.trip.options.isBagEnabled),
        },
      }),
    booking?.businessRules !== undefined,
  );
}
