import { roundToCents, signOfAmount } from '@/model/amounts';
import {
  BookingPaymentStatus,
  BookingPaymentType,
  type PaymentFlowType,
} from '@/model/enumerations';
import type { Booking, BookingPayment } from '@/model/records';
import { arraySum } from '@/model/utilities';
import type { MoneyRequest } from '@/platform/keychain';
import {
  describeCommit,
  describeRefund,
  describeVoucherReturn,
  type PaymentRefund,
  spreadRefund,
} from '@/services/reservations';

import { retrieveBookingStatusAsync } from '../bookings/bookingInState';
import { commitPersistently } from '../bookings/commitBooking';
import { askAboutMoney, sendMoney } from '../bookings/moneyOnItsWay';
import type { MoneyOutcome } from '../bookings/moneyTransfers';
import { isSameButForMoney } from '../bookings/ownBookingContents';
import { giveWay, requireNotSavedElsewhere } from '../bookings/savedElsewhere';
import { logCommit, logRefund } from './logFinalization';
import { getDue } from './paymentFacts';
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
  /** Then nothing new is begun: only what became of an earlier press is asked for. */
  isLeaving?: boolean;
}

export type FinalizationOutcome =
  { kind: 'done'; booking: Booking } | Exclude<MoneyOutcome, { kind: 'saved' | 'overtaken' }>;

/** Gives back what the airline owes, and saves the booking, in one step. Nothing is given back twice, however often it is called. */
export async function finalizeBooking(request: Finalization): Promise<FinalizationOutcome> {
  const { booking, isFlightCancelled, isLeaving } = request;
  const earlier = await askAboutMoney(booking);
  if (earlier?.kind === 'saved') return { kind: 'done', booking: earlier.booking ?? booking };
  if (earlier?.kind === 'open' || earlier?.kind === 'lost') return earlier;
  if (isLeaving) return { kind: 'unsent' };

  // A refund may be listed long after its connection broke.
  const isOwnChange = (now: Booking) => isSameButForMoney(now, booking);
  return withBookingToPay({ ...request, isOwnChange }, async known => {
    const transfers = planRefund(request, known);
    const commit = { notifyContacts: isFlightCancelled };
    if (transfers.length === 0) {
      logCommit();
      const saved = await commitPersistently(known.recordLocator, undefined, {
        params: { allowConcurrentChanges: false },
        body: commit,
      });
      return { kind: 'done', booking: saved ?? known };
    }
    await requireNotSavedElsewhere(known);
    logRefund(getDue(known));
    logCommit();
    const money = await sendMoney({ booking: known, transfers, commit: describeCommit(commit) });
    if (money.kind === 'overtaken') return giveWay(known);
    if (money.kind !== 'saved') return money;
    const settled = await retrieveBookingStatusAsync();
    return { kind: 'done', booking: settled ?? money.booking ?? known };
  });
}

/** First the vouchers that are owed, then what is left of the debt. */
function planRefund(
  { originalBooking, isRefundedToCards }: Finalization,
  booking: Booking,
): MoneyRequest[] {
  const vouchers = listOwedVouchers(booking);
  const payments = booking.payments.filter(payment => !vouchers.includes(payment));
  const due = getDue(booking) + arraySum(vouchers, ({ amount }) => amount.amount);
  const accountTransactionCode = hasLostVoucher(originalBooking, payments)
    ? CREDIT_FOR_A_YEAR
    : undefined;
  const refunds = isRefundedToCards && signOfAmount(due) < 0 ? spreadRefund(due, payments) : [];
  const rest = roundToCents(due - arraySum(refunds, ({ amount }) => amount));
  return [
    ...vouchers.map(({ detail }) =>
      describeVoucherReturn({ voucherPaymentReference: detail.accountNumber ?? '' }),
    ),
    ...refunds.map(refund => describeRefund({ ...refund, accountTransactionCode })),
    ...(rest < 0 ? [describeRefund(describeCredit(booking, rest))] : []),
  ];
}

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

const isVoucher = ({ status, type, code, amount, detail }: BookingPayment): boolean =>
  status === BookingPaymentStatus.Approved &&
  type === BookingPaymentType.Voucher &&
  code === 'VO' &&
  amount.amount > 0 &&
  !!detail.accountNumber;

const hasLostVoucher = (original: Booking, payments: readonly BookingPayment[]): boolean =>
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
