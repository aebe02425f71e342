import type { useWrite } from '@/components';
import { BookingGone, ChangeFlightDisabledModal } from '@/hooks/bookingDetails';
import { reloadBooking, UnsavedChangesLost } from '@/hooks/bookings';
import { openCheckIn } from '@/hooks/checkIn';
import { logOpening } from '@/hooks/common';
import { NavigationIdentifier } from '@/state';

import { BookingDetailsModal } from './bookingDetailsModal';
import { type BookingOption, CHANGE_FLIGHT } from './bookingOptions';
import type { ShownBooking } from './shownBooking';
import type { useShownBooking } from './useShownBooking';

type Act = (booking: ShownBooking) => Promise<unknown> | void;

/** What the presses have in common that lead on from the booking in state. */
export function useBookingPresses(
  { booking, ...loads }: ReturnType<typeof useShownBooking>,
  setModal: (modal: BookingDetailsModal) => void,
  startWrite: ReturnType<typeof useWrite<BookingDetailsModal>>,
) {
  const write: typeof startWrite = (loadingModal, work) =>
    startWrite(loadingModal, async () => {
      await loads.untilRenewed();
      await work();
    });

  /** When the booking in state is no longer as it shows, it is first shown as it is now. */
  const open = (loadingModal: BookingDetailsModal, act: Act) =>
    write(loadingModal, async () => {
      if (!booking) return;
      try {
        await act(booking);
      } catch (failure) {
        if (!(failure instanceof UnsavedChangesLost)) throw failure;
        const now = await loads.loadUnsaved();
        if (!now) return;
        const isCartLost = booking.hasUnpaidItems && !now.hasUnpaidItems;
        if (isCartLost) setModal(BookingDetailsModal.ChangesLost);
        else await act(now);
      }
    });

  function choose(option: BookingOption) {
    if (booking?.businessRules && tellObstacle(option, booking)) return;
    void open(option.loadingModal, openOption(option));
  }

  const openOption = (option: BookingOption) => async (shown: ShownBooking) => {
    const complete = shown.businessRules ? shown : await loadRules();
    if (complete && !tellObstacle(option, complete)) await option.open(complete);
  };

  /** The rules may still be on their way. If they could not be had, they are asked for once more. */
  async function loadRules(): Promise<ShownBooking | undefined> {
    const loaded = await loads.untilComplete();
    const complete = loaded?.businessRules ? loaded : await loads.loadUnsaved();
    if (complete && !complete.businessRules) throw new Error('The booking has no business rules');
    return complete;
  }

  /** Answers whether there is one. */
  function tellObstacle(option: BookingOption, shown: ShownBooking): boolean {
    const obstacle = option.getObstacle(shown);
    if (obstacle === undefined) return false;
    const isBeingRebooked =
      obstacle === BookingDetailsModal.ChangeFlightDisabled &&
      shown.trip.options.changeFlightDisabledModal === ChangeFlightDisabledModal.RebookingFlight;
    if (isBeingRebooked) logOpening('BookingDetailsRebookedPopup');
    setModal(obstacle);
    return true;
  }

  async function checkIn({ trip }: ShownBooking) {
    const { journeyKey, booking: known } = trip.card.trip;
    const wanted = { journeyKey, booking: await reloadBooking(known) };
    const isOpen = await openCheckIn(wanted, NavigationIdentifier.BookingDetailsScreen);
    // When nothing is left of the booking, the load tells it.
    if (!isOpen && (await loads.loadSaved())) throw new BookingGone();
  }

  const clearCartAndOpen = (loadingModal: BookingDetailsModal, act: Act) =>
    write(loadingModal, async () => {
      const saved = await loads.loadSaved();
      if (saved) await act(saved);
    });

  return {
    open,
    choose,
    onCheckIn: () =>
      booking?.hasUnpaidItems
        ? setModal(BookingDetailsModal.ClearCartToCheckIn)
        : void open(BookingDetailsModal.CheckInLoading, checkIn),
    clearCartAndCheckIn: () => clearCartAndOpen(BookingDetailsModal.CheckInLoading, checkIn),
    clearCartAndChangeFlight: () =>
      clearCartAndOpen(BookingDetailsModal.Loading, openOption(CHANGE_FLIGHT)),
  };
}
