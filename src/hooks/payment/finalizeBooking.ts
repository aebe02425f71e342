import { signOfAmount } from '@/model/amounts';
import {
  BookingPaymentStatus,
  BookingPaymentType,
  type PaymentFlowType,
} from '@/model/enumerations';
import type { Booking, BookingPayment } from '@/model/records';
import { arraySum } from '@/model/utilities';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { type PaymentRefund, paymentEndpoints, spreadRefund } from '@/services/reservations';

import { retrieveBookingStatusAsync, retrieveInStateBooking } from '../bookings/bookingInState';
import { commitPersistently } from '../bookings/commitPersistently';
import { requireNotSavedElsewhere, UnsavedChangesLost } from '../bookings/ownBooking';
import { isSameButForMoney } from '../bookings/ownBookingContents';
import { readCheckInBooking } from '../checkIn/withCheckInBooking';
import { change } from '../common/requests';
import { getDue, PaymentTimedOut, throwPaymentError } from './sentPayment';
import {
  forgetUnsavedPayment,
  noteUnsavedPayment,
  requireNoInterruptedPayment,
} from './unsavedPayment';
import { withBookingToPay } from './withBookingToPay';

interface Finalization {
  flowType: PaymentFlowType;
  /** As it was last read in state. Nothing is due. */
  booking: Booking;
  /** As it was before the flow began. */
  originalBooking: Booking;
  /** Otherwise the traveller gets a credit for later flights. */
  isRefundedToCards: boolean;
  isFlightCancelled: boolean;
}

export interface FinalizedBooking {
  /** All that follows goes on from this reading. */
  booking: Booking;
  /** Something is left to do: the next press does that, and nothing twice. */
  failure?: unknown;
  /** Some of it may have been given back. Whoever leaves now forgets it, and the next attempt gives it back twice. */
  isRefundOpen?: boolean;
}

/** Gives back what the airline owes, and saves the booking, in one step. */
export async function finalizeBooking(request: Finalization): Promise<FinalizedBooking> {
  const { booking, isFlightCancelled } = request;
  await requireNoInterruptedPayment(booking);
  // After a lost answer, the booking tells of this flow's own refund.
  const isOwnChange = (now: Booking) => isSameButForMoney(now, booking);
  return withBookingToPay({ ...request, isOwnChange }, async known => {
    const isRefundOpen = signOfAmount(getDue(known)) < 0;
    if (isRefundOpen) await requireNotSavedElsewhere(known);
    try {
      const isMoneyBack = await refund(request, known);
      const saved = await commitPersistently(known.recordLocator, undefined, {
        params: { allowConcurrentChanges: false },
        body: { notifyContacts: isFlightCancelled },
      });
      await forgetUnsavedPayment();
      const settled = isMoneyBack ? await retrieveBookingStatusAsync() : saved;
      return { booking: settled ?? saved ?? known };
    } catch (failure) {
      logger.log(convertErrorToLoggerEvent('finalizeBooking', failure));
      // The next press would give back again what is not listed yet.
      if (failure instanceof PaymentTimedOut) await retrieveBookingStatusAsync();
      return {
        booking: await readCheckInBooking().catch(() => known),
        failure,
        // What was given back is lost with the other changes.
        isRefundOpen: isRefundOpen && !(failure instanceof UnsavedChangesLost),
      };
    }
  });
}

/** Answers whether anything was given back. */
async function refund(request: Finalization, known: Booking): Promise<boolean> {
  const booking = await takeBackVouchers(known);
  const due = getDue(booking);
  if (signOfAmount(due) >= 0) return false;
  await noteUnsavedPayment(booking);

  const accountTransactionCode = hasLostVoucher(request.originalBooking, booking)
    ? CREDIT_FOR_A_YEAR
    : undefined;
  const refunds = request.isRefundedToCards ? spreadRefund(due, booking.payments) : [];
  for (const toCard of refunds) {
    await sendRefund({ ...toCard, accountTransactionCode });
  }
  const rest = due - arraySum(refunds, ({ amount }) => amount);
  if (signOfAmount(rest) < 0) {
    await sendRefund(describeCredit(booking, rest));
  }
  return true;
}

const sendRefund = (toSend: PaymentRefund) =>
  change(paymentEndpoints.postPaymentRefund, toSend, throwPaymentError);

const CREDIT_FOR_A_YEAR = '1YR';

/** Whether a voucher or card that has paid can get back any of what is owed. Otherwise all of it becomes a credit. */
export const canBeGivenBack = (booking: Booking): boolean =>
  listOwedVouchers(booking).length > 0 ||
  spreadRefund(getDue(booking), booking.payments).length > 0;

/** A voucher comes back whole or not at all: only when all of it is owed. */
function listOwedVouchers(booking: Booking): BookingPayment[] {
  let owed = -getDue(booking);
  return booking.payments.filter(payment => {
    const { amount } = payment.amount;
    const isOwed = isVoucher(payment) && signOfAmount(owed - amount) >= 0;
    if (isOwed) owed -= amount;
    return isOwed;
  });
}

async function takeBackVouchers(booking: Booking): Promise<Booking> {
  const vouchers = listOwedVouchers(booking);
  for (const { detail } of vouchers) {
    const voucherPaymentReference = detail.accountNumber ?? '';
    await change(paymentEndpoints.deleteVoucherPayment, { voucherPaymentReference });
  }
  return vouchers.length > 0 ? retrieveInStateBooking() : booking;
}

const isVoucher = ({ status, type, code, amount, detail }: BookingPayment): boolean =>
  status === BookingPaymentStatus.Approved &&
  type === BookingPaymentType.Voucher &&
  code === 'VO' &&
  amount.amount > 0 &&
  !!detail.accountNumber;

const hasLostVoucher = (original: Booking, { payments }: Booking): boolean =>
  original.payments
    .filter(isVoucher)
    .some(voucher => !payments.some(({ paymentKey }) => paymentKey === voucher.paymentKey));

function describeCredit(booking: Booking, amount: number): PaymentRefund {
  const parent = getParentPayment(booking);
  if (!parent?.paymentKey) throw new Error('Nobody has paid what is to be refunded');
  const account = booking.contacts[0]?.customerNumber ?? booking.recordLocator ?? '';
  return {
    parentPaymentKey: parent.paymentKey,
    amount,
    currencyCode: parent.amount.currencyCode ?? '',
    paymentMethodCode: 'CS',
    accountTransactionCode: CREDIT_FOR_A_YEAR,
    paymentFields: { ACCTNO: account },
  };
}

/** The payment that a refund refers to: a card's, if there is one. */
function getParentPayment({ payments }: Booking): BookingPayment | undefined {
  const approved = payments.filter(
    ({ status, amount }) => status === BookingPaymentStatus.Approved && amount.amount > 0,
  );
  return approved.find(({ type }) => type === BookingPaymentType.ExternalAccount) ?? approved[0];
}
