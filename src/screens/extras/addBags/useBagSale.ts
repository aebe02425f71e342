import { useRef } from 'react';

import { reloadBooking } from '@/domain/bookings';
import {
  discardAddedBags,
  returnFromExtras,
  saveChangesIfFree,
  withExtrasBooking,
} from '@/domain/extras';
import { hasSameBagSelection } from '@/model/bags';
import type { Booking, JourneyBags } from '@/model/records';
import { goBack, type NavigationIdentifier, type RouteParams } from '@/state';

import { type ExtrasFrame, ExtrasModal, pauseToRead } from '../frame';
import { AddBagsModal } from './addBagsModal';

/** Leaves the screen, with or without the added bags. */
export function useBagSale(
  { bags, inCheckIn, isChangeFlightFlow }: RouteParams[typeof NavigationIdentifier.AddBagsScreen],
  { setModal, runWithLoading }: ExtrasFrame<AddBagsModal>,
  show: (now: JourneyBags) => void,
) {
  const { booking, snapshot } = bags;
  /** True if a save has started and not succeeded. The bags may be saved or not, because the response may have been lost. */
  const isSaveInDoubt = useRef(false);
  /** The booking with which the last attempt to leave has failed. It may still contain the added bags. */
  const undiscardedBooking = useRef<Booking>(undefined);

  const returnWith = (changed: Booking, isSaved: boolean) =>
    returnFromExtras({ booking: changed, isSaved, isChangeFlightFlow });

  async function save(inState: Booking) {
    isSaveInDoubt.current = true;
    const saved = await saveChangesIfFree(inState);
    isSaveInDoubt.current = false;
    return saved;
  }

  return {
    finish: () =>
      runWithLoading(ExtrasModal.Loading, async () => {
        const isFromBookingDetails = !inCheckIn && !isChangeFlightFlow;
        if (!isFromBookingDetails || hasSameBagSelection(booking, snapshot)) {
          return returnWith(booking, false);
        }
        const saved = await withExtrasBooking(booking, save);
        setModal(AddBagsModal.SelectionComplete);
        await pauseToRead();
        return returnWith(saved ?? booking, saved !== undefined);
      }),

    leave: () =>
      runWithLoading(ExtrasModal.Loading, async () => {
        // The last attempt to leave has failed. This time, go back without removing the bags, so that the traveller is not stuck
        // here. The previous page continues with the session's booking.
        if (undiscardedBooking.current === booking) return goBack();
        undiscardedBooking.current = booking;
        if (isSaveInDoubt.current) return returnWith(await reloadBooking(booking), true);
        const { booking: left, failure } = await discardAddedBags(booking);
        if (failure) {
          undiscardedBooking.current = left;
          show({ ...bags, booking: left });
          throw failure;
        }
        return returnWith(left, false);
      }),

    leaveWithoutBags: () => runWithLoading(ExtrasModal.Loading, () => returnWith(booking, false)),
  };
}
