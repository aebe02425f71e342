import { signOfAmount } from '../amounts/compareAmounts';
import type { BookingSnapshot } from '../bookings/bookingSnapshot';
import { getFeesOnJourney } from '../bundles/bundleFees';
import { getFeePrice } from '../cart/chargeItems';
import type { Booking } from '../records/booking';
import { arraySum } from '../utilities/lists';
import { getPassengerSegmentAncillary } from './ancillarySelections';

/** Whether no bag was added on any journey since the booking was saved. Ignores bags that belong to a bundle. */
export const hasSameBagSelection = (booking: Booking, snapshot: BookingSnapshot): boolean =>
  getAddedBags(booking, snapshot).length === 0;

export const hasAddedBagOnJourney = (
  booking: Booking,
  snapshot: BookingSnapshot,
  journeyKey: string,
): boolean => getAddedBags(booking, snapshot).some(bag => bag.journeyKey === journeyKey);

/** The SSR keys for removing all unsaved bags, except those that belong to a bundle. */
export const getBagKeysToRemove = (booking: Booking, snapshot: BookingSnapshot): string[] =>
  getAddedBags(booking, snapshot).flatMap(({ ssrKey }) => ssrKey ?? []);

/** The SSR keys for removing the unsaved bags of some passengers. Free bags and those that belong to a bundle are kept. */
export const getPaidBagKeysToRemove = (
  booking: Booking,
  snapshot: BookingSnapshot,
  passengerKeys: readonly string[],
): string[] =>
  getAddedBags(booking, snapshot)
    .filter(({ passengerKey = '' }) => passengerKeys.includes(passengerKey))
    .filter(({ fees }) => signOfAmount(arraySum(fees, getFeePrice)) > 0)
    .flatMap(({ ssrKey }) => ssrKey ?? []);

/** The unsaved bags without a fee, which are free of charge. Ignores bags that belong to a bundle. */
export const getIncludedBags = (booking: Booking, snapshot: BookingSnapshot) =>
  getAddedBags(booking, snapshot).filter(({ fees }) => fees.length === 0);

const getAddedBags = (booking: Booking, snapshot: BookingSnapshot) =>
  booking.journeys.flatMap(({ journeyKey = '' }) =>
    booking.passengers.flatMap(passenger => {
      const { passengerKey } = passenger;
      const newFees = getFeesOnJourney(booking, journeyKey, passenger).filter(
        it => it.isConfirming,
      );
      return getPassengerSegmentAncillary({ booking, snapshot, journeyKey }, passengerKey)
        .ancillarySelections.filter(({ inBundle }) => !inBundle)
        .map(({ code, ssrKey }) => ({
          journeyKey,
          passengerKey,
          code,
          ssrKey,
          fees: newFees.filter(({ ssrCode }) => ssrCode === code),
        }));
    }),
  );
