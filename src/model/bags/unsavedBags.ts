import type { BookingSnapshot } from '../questions/bookingSnapshot';
import type { Booking } from '../records/booking';
import { getPassengerSegmentAncillary } from './ancillarySelections';

/** Whether no bag was added on any journey since the booking was saved. Those of a bundle belong to the bundle. */
export const hasSameBagSelection = (booking: Booking, snapshot: BookingSnapshot): boolean =>
  getAddedBags(booking, snapshot).length === 0;

/** The SSR keys that take back what was added on all journeys since the booking was saved. Bundles keep their bags. */
export const getBagKeysToRemove = (booking: Booking, snapshot: BookingSnapshot): string[] =>
  getAddedBags(booking, snapshot).flatMap(({ ssrKey }) => ssrKey ?? []);

const getAddedBags = (booking: Booking, snapshot: BookingSnapshot) =>
  booking.journeys
    .flatMap(({ journeyKey = '' }) =>
      booking.passengers.map(({ passengerKey }) =>
        getPassengerSegmentAncillary({ booking, snapshot, journeyKey }, passengerKey),
      ),
    )
    .flatMap(({ ancillarySelections }) => ancillarySelections)
    .filter(({ inBundle }) => !inBundle);
