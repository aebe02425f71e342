import type { useRunWithLoading } from '@/components';
import { BookingGone, ChangeFlightDisabledModal } from '@/domain/bookingDetails';
import { reloadBooking, UnsavedChangesLost } from '@/domain/bookings';
import { openCheckIn } from '@/domain/checkIn';
import { logPageOpened } from '@/domain/common';
import { NavigationIdentifier } from '@/state';

import { BookingDetailsModal } from './bookingDetailsModal';
import { type BookingOption, CHANGE_FLIGHT } from './bookingOptions';
import type { ShownBooking } from './shownBooking';
import type { useShownBooking } from './useShownBooking';

type BookingAction = (booking: ShownBooking) => Promise<unknown> | void;

/** Runs the actions of the page that need the session's booking. */
export function useBookingActions(
  { booking, ...loads }: ReturnType<typeof useShownBooking>,
  setModal: (modal: BookingDetailsModal) => void,
  runWithLoading: ReturnType<typeof useRunWithLoading<BookingDetailsModal>>,
) {
  const runAfterRefresh: typeof runWithLoading = (loadingModal, work) =>
    runWithLoading(loadingModal, async () => {
      await loads.waitForRefresh();
      await work();
    });

  /**
   * Runs an action for the shown booking. If the session's booking has changed meanwhile, this updates the page and runs the action
   * again. If unpaid items were lost, it shows a message instead.
   */
  const runWithCurrentBooking = (loadingModal: BookingDetailsModal, action: BookingAction) =>
    runAfterRefresh(loadingModal, async () => {
      if (!booking) return;
      try {
        await action(booking);
      } catch (failure) {
        if (!(failure instanceof UnsavedChangesLost)) throw failure;
        const now = await loads.loadInState();
        if (!now) return;
        const isCartLost = booking.hasUnpaidItems && !now.hasUnpaidItems;
        if (isCartLost) setModal(BookingDetailsModal.ChangesLost);
        else await action(now);
      }
    });

  function chooseOption(option: BookingOption) {
    if (booking?.businessRules && showObstacle(option, booking)) return;
    void runWithCurrentBooking(option.loadingModal, openOption(option));
  }

  const openOption = (option: BookingOption) => async (shown: ShownBooking) => {
    const complete = shown.businessRules ? shown : await loadRules();
    if (complete && !showObstacle(option, complete)) await option.open(complete);
  };

  /** Waits for the business rules if they are still loading. If they could not be loaded, tries once more. */
  async function loadRules(): Promise<ShownBooking | undefined> {
    const loaded = await loads.waitForLoad();
    const complete = loaded?.businessRules ? loaded : await loads.loadInState();
    if (complete && !complete.businessRules) throw new Error('The booking has no business rules');
    return complete;
  }

  /** Returns whether there is an obstacle. */
  function showObstacle(option: BookingOption, shown: ShownBooking): boolean {
    const obstacle = option.getObstacle(shown);
    if (obstacle === undefined) return false;
    const isBeingRebooked =
      obstacle === BookingDetailsModal.ChangeFlightDisabled &&
      shown.trip.options.changeFlightDisabledModal === ChangeFlightDisabledModal.RebookingFlight;
    if (isBeingRebooked) logPageOpened('BookingDetailsRebookedPopup');
    setModal(obstacle);
    return true;
  }

  async function checkIn({ trip }: ShownBooking) {
    const { journeyKey, booking: known } = trip.card.trip;
    const wanted = { journeyKey, booking: await reloadBooking(known) };
    const isOpen = await openCheckIn(wanted, NavigationIdentifier.BookingDetailsScreen);
    // If the booking has no flights left, `loadSaved` reports that itself and resolves to undefined.
    if (!isOpen && (await loads.loadSaved())) throw new BookingGone();
  }

  const clearCartAndOpen = (loadingModal: BookingDetailsModal, action: BookingAction) =>
    runAfterRefresh(loadingModal, async () => {
      const saved = await loads.loadSaved();
      if (saved) await action(saved);
    });

  return {
    runWithCurrentBooking,
    chooseOption,
    onCheckIn: () =>
      booking?.hasUnpaidItems
        ? setModal(BookingDetailsModal.ClearCartToCheckIn)
        : void runWithCurrentBooking(BookingDetailsModal.CheckInLoading, checkIn),
    clearCartAndCheckIn: () => clearCartAndOpen(BookingDetailsModal.CheckInLoading, checkIn),
    clearCartAndChangeFlight: () =>
      clearCartAndOpen(BookingDetailsModal.Loading, openOption(CHANGE_FLIGHT)),
  };
}
