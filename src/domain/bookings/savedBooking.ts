import { omitUnpaidFees } from '@/model/cart';
import { BookingPaymentStatus } from '@/model/enumerations';
import { isBalanceDue } from '@/model/bookings';
import type { Booking } from '@/model/records';

import { getFallbackPaymentKey } from '../payment/paymentFacts';
import { hasSameContents, hasSameFlights, isSameExceptBilling } from './compareBookings';

/** The one in state as it was when it was last retrieved or saved. Nobody knows it when it could not be read then. */
let savedBooking: Booking | undefined;
/** Of each booking the last reading that had no debts, or else the saved one without them. */
const settledBookings = new Map<string | undefined, Booking>();

/**
 * Nobody goes on with the booking in state before it is retrieved anew: since the last time, a payment of an earlier session was
 * saved, or the traveller has given up what is unsaved.
 */
let isOutdated = false;

/** Call it whenever the booking in state has been retrieved or saved. */
export function setSavedBooking(booking: Booking | undefined): void {
  savedBooking = booking;
  isOutdated = false;
  if (!booking) return;
  const { recordLocator } = booking;
  const settled = getSettledBooking(recordLocator);
  if (!isBalanceDue(booking)) {
    settledBookings.set(recordLocator, booking);
  } else if (!settled || !hasSameApprovedPayments(booking, settled)) {
    // What has been added since the last one without debts may be paid by now.
    settledBookings.set(recordLocator, omitUnpaidFees(booking));
  }
}

export function markBookingOutdated(recordLocator: string | undefined): void {
  if (getSavedBooking(recordLocator)) isOutdated = true;
}

/** For whoever is led away from a flow, and cannot come back to what they have changed there. */
export function markInStateBookingOutdated(): void {
  isOutdated = true;
}

export const isInStateBookingOutdated = (): boolean => isOutdated;

function hasSameApprovedPayments(one: Booking, other: Booking): boolean {
  const listApproved = ({ payments }: Booking) =>
    payments
      .filter(({ status }) => status === BookingPaymentStatus.Approved)
      .map(getFallbackPaymentKey);
  return JSON.stringify(listApproved(one)) === JSON.stringify(listApproved(other));
}

export const hasSavedBooking = (): boolean => savedBooking !== undefined;

export const getSavedBooking = (recordLocator: string | undefined): Booking | undefined =>
  savedBooking?.recordLocator === recordLocator ? savedBooking : undefined;

/** Whether all that was added or changed is saved, be it paid or not. */
export function isSavedExceptBilling(booking: Booking): boolean {
  const saved = getSavedBooking(booking.recordLocator);
  return !saved || isSameExceptBilling(saved, booking);
}

/** Whether something was added or changed since, or paid, that is not given up. */
export function hasUnsavedContents(booking: Booking): boolean {
  const saved = getSavedBooking(booking.recordLocator);
  return !!saved && !isOutdated && !hasSameContents(booking, saved);
}

export function hasUnsavedFlights(booking: Booking): boolean {
  const saved = getSavedBooking(booking.recordLocator);
  return !!saved && !hasSameFlights(saved, booking);
}

/** What the booking has beyond this is unpaid, be it saved or not. */
export const getSettledBooking = (recordLocator: string | undefined): Booking | undefined =>
  settledBookings.get(recordLocator);
