import { useRef } from 'react';

import { reloadBooking } from '@/hooks/bookings';
import { returnFromExtras, saveWhatIsFree, takeBagsBack, withExtrasBooking } from '@/hooks/extras';
import { hasSameBagSelection } from '@/model/bags';
import type { Booking, JourneyBags } from '@/model/records';
import { goBack, type NavigationIdentifier, type RouteParams } from '@/state';

import { type ExtrasFrame, ExtrasModal, pauseToRead } from '../frame';
import { AddBagsModal } from './addBagsModal';

/** How the visit ends: with the bags that were added, or without them. */
export function useBagSale(
  { bags, inCheckIn, isChangeFlightFlow }: RouteParams[typeof NavigationIdentifier.AddBagsScreen],
  { setModal, write }: ExtrasFrame<AddBagsModal>,
  show: (now: JourneyBags) => void,
) {
  const { booking, snapshot } = bags;
  /** Nobody knows what a save has done whose answer was lost. */
  const isSaveInDoubt = useRef(false);
  /** The booking that could not be rid of its new bags. */
  const keptBooking = useRef<Booking>(undefined);

  const returnWith = (changed: Booking, isSaved: boolean) =>
    returnFromExtras({ booking: changed, isSaved, isChangeFlightFlow });

  async function save(own: Booking) {
    isSaveInDoubt.current = true;
    const saved = await saveWhatIsFree(own);
    isSaveInDoubt.current = false;
    return saved;
  }

  return {
    finish: () =>
      write(ExtrasModal.Loading, async () => {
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
      write(ExtrasModal.Loading, async () => {
        // The airline does not answer: what was added is not saved, and the page before tells of it.
        if (keptBooking.current === booking) return goBack();
        keptBooking.current = booking;
        if (isSaveInDoubt.current) return returnWith(await reloadBooking(booking), true);
        const { booking: left, failure } = await takeBagsBack(booking);
        if (failure) {
          keptBooking.current = left;
          show({ ...bags, booking: left });
          throw failure;
        }
        return returnWith(left, false);
      }),

    leaveWithoutBags: () => write(ExtrasModal.Loading, () => returnWith(booking, false)),
  };
}
