import type { PaymentFlowType } from '@/model/enumerations';
import { getBalanceDue } from '@/model/bookings';
import type { Booking } from '@/model/records';
import type { TransferRequest } from '@/platform/keychain';
import type { BookingCommit } from '@/services/reservations';

import { commitWithRetry } from '../bookings/commitBooking';
import { isSameExceptBilling } from '../bookings/compareBookings';
import { resumeEarlierTransfers, makeTransfers } from '../bookings/pendingTransfers';
import type { TransferOutcome } from '../bookings/completeTransfers';
import { adoptSavedBooking, requireNotSavedElsewhere } from '../bookings/savedElsewhere';
import { requireValidFlightChange } from '../changeFlight/changeFlights';
import { fetchPollingSettings, retrieveBookingStatusAsync } from './bookingStatus';
import { logCommit, logRefund } from './logFinalization';
import { planRefund, type RefundTerms } from './planRefund';
import { withBookingToPay } from './withBookingToPay';

interface Finalization extends RefundTerms {
  flowType: PaymentFlowType;
  /** As it was last read in state. Nothing is due. */
  booking: Booking;
  isFlightCancelled: boolean;
  /** Then nothing new is begun: only what became of an earlier press is asked for. */
  isLeaving?: boolean;
}

export type FinalizationOutcome =
  { kind: 'done'; booking: Booking } | Exclude<TransferOutcome, { kind: 'saved' | 'overtaken' }>;

/** Gives back what the airline owes, and saves the booking, in one step. Nothing is given back twice, however often it is called. */
export async function finalizeBooking(request: Finalization): Promise<FinalizationOutcome> {
  const { booking, isFlightCancelled, isLeaving } = request;
  const earlier = await resumeEarlierTransfers(booking);
  if (earlier?.kind === 'saved') return { kind: 'done', booking: earlier.booking ?? booking };
  if (earlier) return earlier;
  if (isLeaving) return { kind: 'unsent' };
  await requireValidFlightChange(booking);

  // A refund may be listed long after its connection broke.
  const isOwnChange = (now: Booking) => isSameExceptBilling(now, booking);
  return withBookingToPay({ ...request, isOwnChange }, async known => {
    const transfers = planRefund(known, request);
    const commit = { notifyContacts: isFlightCancelled };
    return transfers.length > 0 ? refund(known, transfers, commit) : save(known, commit);
  });
}

async function save(booking: Booking, commit: BookingCommit): Promise<FinalizationOutcome> {
  logCommit();
  const saved = await commitWithRetry(booking.recordLocator, commit);
  return { kind: 'done', booking: saved ?? booking };
}

async function refund(
  booking: Booking,
  transfers: readonly TransferRequest[],
  commit: BookingCommit,
): Promise<FinalizationOutcome> {
  const pollingSettings = fetchPollingSettings();
  await requireNotSavedElsewhere(booking);
  logRefund(getBalanceDue(booking));
  logCommit();
  const transferOutcome = await makeTransfers({ booking, transfers, commit });
  if (transferOutcome.kind === 'overtaken') {
    await adoptSavedBooking(booking);
    return { kind: 'unsent' };
  }
  if (transferOutcome.kind !== 'saved') return transferOutcome;
  const settled = await retrieveBookingStatusAsync(pollingSettings);
  return { kind: 'done', booking: settled ?? transferOutcome.booking ?? booking };
}
