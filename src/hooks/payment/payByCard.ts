import { isSameAmount } from '@/model/amounts';
import { BookingPaymentStatus, PaymentFlowType } from '@/model/enumerations';
import type { Booking, BookingPayment } from '@/model/records';
import { getPaymentMethodCode } from '@/model/validation';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import {
  type CardFields,
  paymentEndpoints,
  type PrimaryContactBody,
} from '@/services/reservations';
import { checkInSaved, reduxStore, tripsChanged } from '@/state';

import {
  fetchBookingInStateAsBooking,
  retrieveBookingStatusAsync,
  retrieveInStateBooking,
} from '../bookings/bookingInState';
import { commitPersistently } from '../bookings/commitPersistently';
import {
  commitBooking,
  getSavedBooking,
  readOwnBooking,
  requireNotSavedElsewhere,
  UnsavedChangesLost,
} from '../bookings/ownBooking';
import { isSameButForPayments } from '../bookings/ownBookingContents';
import { reloadBooking } from '../bookings/retrieveBooking';
import { checkInSelected, type CheckInResult, isFlightGone } from '../checkIn/finishCheckIn';
import { readCheckInBooking } from '../checkIn/withCheckInBooking';
import { change, read } from '../common/requests';
import { updateBookingPrimaryContactAsync } from '../passengers/primaryContact';
import {
  findSentPayment,
  getDue,
  isCovered,
  isPending,
  isUnderWay,
  PaymentTimedOut,
  preparePayment,
  type SentPayment,
  throwPaymentError,
} from './sentPayment';
import {
  forgetUnsavedPayment,
  noteUnsavedPayment,
  requireNoInterruptedPayment,
} from './unsavedPayment';
import { withBookingToPay } from './withBookingToPay';

export interface CardToCharge {
  /** What is due, with the fee for this kind of card. */
  amount: number;
  fields: CardFields;
  /** Where the bill goes. */
  contact: PrimaryContactBody;
}

interface PaymentRequest {
  flowType: PaymentFlowType;
  /** As it was last read in state. */
  booking: Booking;
  /** Without one nothing is charged: what an earlier press has left open is saved and asked for. */
  card?: CardToCharge;
  /** What an earlier press has left open. */
  sent?: SentPayment;
}

export type PaymentOutcome =
  | { kind: 'approved'; payment: BookingPayment; checkIn?: CheckInResult }
  /** Whatever was to be paid is saved, and still due. */
  | { kind: 'declined' }
  | { kind: 'pending' }
  | { kind: 'unknown' }
  /** The card was not charged. */
  | { kind: 'refused' }
  /** The card was not charged: somebody else has paid or changed the booking, so that another amount is due. */
  | { kind: 'outdated' }
  /** The card may have been charged, but the booking could not be saved or read. The next press goes on from there. */
  | { kind: 'open'; sent: SentPayment; isListed: boolean };

export interface PaymentResult {
  outcome: PaymentOutcome;
  /** All that follows goes on from this reading. */
  booking: Booking;
}

/**
 * Charges the card, saves the booking, and learns what became of the payment; during a check-in it then checks in those who
 * were selected. All in one step: a payment that is not saved is lost at the next retrieval, and the money with it.
 */
export async function payByCard(pressed: PaymentRequest): Promise<PaymentResult> {
  await requireNoInterruptedPayment(pressed.booking);
  const sent = pressed.sent ?? (await findLatePayment(pressed.booking));
  const booking = sent ? pressed.booking : await renewSavedDebt(pressed);
  const request = { ...pressed, sent };
  const isOwnChange = (now: Booking) => !!sent && findSentPayment(now, sent) !== undefined;
  try {
    const result = await withBookingToPay({ ...request, booking, isOwnChange }, async known => {
      const paid = await pay(request, known);
      if (paid.outcome.kind !== 'open') await forgetUnsavedPayment();
      return paid;
    });
    const { outcome } = result;
    const isRefused = outcome.kind === 'approved' && outcome.checkIn?.kind === 'refused';
    if (isRefused && (await isFlightGone(result.booking))) outcome.checkIn = { kind: 'seeAgent' };
    return result;
  } catch (failure) {
    // The card may have been charged for what is gone now.
    if (!(failure instanceof UnsavedChangesLost) || !sent) throw failure;
    return { outcome: { kind: 'unknown' }, booking: failure.booking };
  }
}

/** A payment that timed out may be listed when the traveller has long read that the card was not charged. */
async function findLatePayment({ recordLocator = '' }: Booking): Promise<SentPayment | undefined> {
  const saved = getSavedBooking(recordLocator);
  const inState = saved && (await readOwnBooking(recordLocator));
  const earlier = saved && preparePayment(saved);
  return inState && earlier && findSentPayment(inState, earlier) ? earlier : undefined;
}

/** When all is saved, as after a decline, others can pay it too. Then nothing is lost by asking. */
async function renewSavedDebt({ flowType, booking }: PaymentRequest): Promise<Booking> {
  const saved = getSavedBooking(booking.recordLocator);
  if (!saved || !isSameButForPayments(saved, booking)) return booking;
  const now = await reloadBooking(booking);
  if (flowType === PaymentFlowType.CheckIn) reduxStore.dispatch(checkInSaved(now));
  return now;
}

async function pay(request: PaymentRequest, known: Booking): Promise<PaymentResult> {
  if (!request.sent) {
    if (!isSameAmount(getDue(known), getDue(request.booking))) {
      return { outcome: { kind: 'outdated' }, booking: known };
    }
    if (isCovered(known)) return { outcome: { kind: 'pending' }, booking: known };
    await requireNotSavedElsewhere(known);
  }
  const before = request.sent ? await readAfter(request.sent) : known;
  const sent = request.sent ?? preparePayment(before);
  if (!isUnderWay(before, sent)) {
    // The card was not charged after all. The next press first asks whether anybody else has paid.
    if (request.sent || !request.card) return { outcome: { kind: 'refused' }, booking: before };
    const refusal = await send(request.card, before, sent);
    if (refusal) return refusal;
  }
  const accepted = { ...sent, isAccepted: true };
  try {
    const saved = (await commitPersistently(known.recordLocator)) ?? before;
    // Saved again at the next launch, it would undo what others have changed since.
    await forgetUnsavedPayment();
    reduxStore.dispatch(tripsChanged());
    const complete = request.card ? await saveContact(request.card, saved) : saved;
    if (request.flowType === PaymentFlowType.CheckIn) reduxStore.dispatch(checkInSaved(complete));
  } catch (failure) {
    logFailure(failure);
    // Somebody else has saved the booking, and it listed no payment that would have gone before their changes.
    if (failure instanceof UnsavedChangesLost) {
      return { outcome: { kind: 'unknown' }, booking: failure.booking };
    }
    return leaveOpen(accepted, before);
  }
  return settle(request, accepted, before);
}

/** As long as the airline is at work on a payment, it does not tell the booking's status, and may not list the payment yet. */
async function readAfter({ isAccepted }: SentPayment): Promise<Booking> {
  const settled = isAccepted ? undefined : await retrieveBookingStatusAsync();
  return settled ?? retrieveInStateBooking();
}

/** Answers only when the payment is not known to be on its way. */
async function send(
  card: CardToCharge,
  before: Booking,
  sent: SentPayment,
): Promise<PaymentResult | undefined> {
  let mayComeLater = false;
  try {
    const paymentMethodCode = await requirePaymentMethod(card.fields);
    await noteUnsavedPayment(before);
    const payment = {
      amount: card.amount,
      currencyCode: before.currencyCode ?? '',
      installments: 1,
      paymentMethodCode,
      paymentFields: card.fields,
    };
    await change(paymentEndpoints.postPayment, payment, throwPaymentError);
    return undefined;
  } catch (failure) {
    logFailure(failure);
    mayComeLater = failure instanceof PaymentTimedOut;
  }
  // The answer may be lost, and the card charged.
  const after = await retrieveInStateBooking()
    .catch(retrieveInStateBooking)
    .catch(() => undefined);
  if (after && findSentPayment(after, sent)) return undefined;
  if (!after || mayComeLater) return leaveOpen(sent, after ?? before);
  return { outcome: { kind: 'refused' }, booking: after };
}

async function requirePaymentMethod(fields: CardFields): Promise<string> {
  const code = getPaymentMethodCode(fields.ACCTNO);
  const methods = await read(paymentEndpoints.getAvailablePaymentMethods, undefined);
  const method = methods.find(({ paymentMethodCode }) => paymentMethodCode === code);
  if (!method) throw new Error('InvalidPaymentMethodCode');
  const known = method.paymentMethodFields.map(field => field.paymentMethodFieldCode);
  const isKnown = Object.keys(fields).every(field => known.includes(field));
  if (!isKnown) throw new Error('InvalidPaymentFieldForPaymentMethod');
  return method.paymentMethodCode;
}

/** Call it once the payment is saved: nothing that can fail may come between a payment and its commit. */
async function saveContact({ contact }: CardToCharge, booking: Booking): Promise<Booking> {
  try {
    await updateBookingPrimaryContactAsync(contact);
    return (await commitBooking(booking.recordLocator)) ?? booking;
  } catch (failure) {
    logFailure(failure);
    return booking;
  }
}

async function leaveOpen(sent: SentPayment, before: Booking): Promise<PaymentResult> {
  const booking = (await fetchBookingInStateAsBooking()) ?? before;
  const isListed = findSentPayment(booking, sent) !== undefined;
  return { outcome: { kind: 'open', sent, isListed }, booking };
}

/** The payment is saved by now: whatever fails here, no money is lost. */
async function settle(
  { flowType }: PaymentRequest,
  sent: SentPayment,
  before: Booking,
): Promise<PaymentResult> {
  const settled = (await retrieveBookingStatusAsync()) ?? (await fetchBookingInStateAsBooking());
  const outcome = describeOutcome(settled, sent);
  if (settled && outcome.kind === 'approved' && flowType === PaymentFlowType.CheckIn) {
    outcome.checkIn = await checkInSelected(settled).catch((failure: unknown) => {
      logFailure(failure);
      return { kind: 'refused' } as const;
    });
  }
  return { outcome, booking: await readCheckInBooking().catch(() => settled ?? before) };
}

function describeOutcome(booking: Booking | undefined, sent: SentPayment): PaymentOutcome {
  const payment = booking && findSentPayment(booking, sent);
  if (!payment) return { kind: 'unknown' };
  if (isPending(payment)) return { kind: 'pending' };
  if (payment.status === BookingPaymentStatus.Approved) return { kind: 'approved', payment };
  return { kind: payment.status === BookingPaymentStatus.Declined ? 'declined' : 'unknown' };
}

/** What the airline answers names the card's fields, but never what stands in them. */
const logFailure = (failure: unknown) =>
  logger.log(convertErrorToLoggerEvent('payByCard', failure));
