import { type CardCode, PAYMENT_METHODS } from '../data/paymentMethods';
import { PAYMENT_FEES } from '../data/prices';
import { InvalidRequest, Refusal } from '../refusals';
import { getBalance, roundToCents } from './amounts';
import type { Booking, Payment } from './booking';
import type { PaymentStatus } from './codes';
import { addFee } from './fees';
import { requireFound } from './find';
import { createKey } from './keys';
import { bookingInState } from './session';
import { serializeTime } from './time';
import type { Session, World } from './world';

type NewPayment = Pick<Payment, 'methodCode' | 'type' | 'status' | 'amount'> & Partial<Payment>;

interface CardPayment {
  methodCode: CardCode;
  amount: number;
  cardNumber: string;
  holderName: string;
  expirationDate?: string;
}

interface Refund {
  parentPaymentKey: string;
  /** The amount of a refund is negative. */
  amount: number;
  methodCode: string;
  accountNumber?: string;
}

interface CardOutcome {
  /** The status of the payment. Null if the booking never lists the payment. */
  status: PaymentStatus | null;
  isResponseCut?: boolean;
  isNextCommitRefused?: boolean;
}

const APPROVED: CardOutcome = { status: 'Approved' };

/** If the card holder's name contains one of these words, the payment has this outcome. */
const CARD_OUTCOMES = new Map<string, CardOutcome>([
  ['declined', { status: 'Declined' }],
  ['pending', { status: 'Pending' }],
  ['unlisted', { status: null }],
  ['unanswered', { status: 'Approved', isResponseCut: true }],
  ['uncommitted', { status: 'Approved', isNextCommitRefused: true }],
]);

/** A credit for later flights. */
const CREDIT_SHELL = 'CS';

/** If the card holder's name contains this word, refunds to the card are declined. */
const UNREFUNDABLE = /\bunrefundable\b/i;

export function payByCard(world: World, session: Session, card: CardPayment): CardOutcome {
  const { methodCode, amount, cardNumber, holderName, expirationDate = null } = card;
  const booking = bookingInState(session);
  requireFullAmount(booking, methodCode, amount);
  const words = holderName.toLowerCase().split(/\s+/);
  const [outcome = APPROVED] = words.flatMap(word => CARD_OUTCOMES.get(word) ?? []);
  session.paidAt = world.clock.now();
  session.isNextCommitRefused = outcome.isNextCommitRefused ?? false;
  if (!outcome.status) return outcome;

  if (outcome.status !== 'Declined') chargePaymentFee(booking, methodCode);
  addPayment(booking, session.paidAt, {
    methodCode,
    type: 'ExternalAccount',
    status: outcome.status,
    amount,
    accountName: holderName,
    accountNumber: cardNumber.slice(-4).padStart(cardNumber.length, 'X'),
    expirationDate,
  });
  return outcome;
}

/** A card payment must be exactly the balance due plus the fee for this kind of card. */
function requireFullAmount(booking: Booking, methodCode: CardCode, amount: number): void {
  const due = roundToCents(getBalance(booking).balanceDue + getCardFee(booking, methodCode));
  if (amount === due) return;
  throw new InvalidRequest(400, `With this card ${due} is due, not ${amount}.`);
}

const getCardFee = (booking: Booking, methodCode: CardCode): number =>
  paymentFee(PAYMENT_METHODS[methodCode].feeCode, getBalance(booking).balanceDue);

function chargePaymentFee(booking: Booking, methodCode: CardCode): void {
  const { feeCode, name } = PAYMENT_METHODS[methodCode];
  const amount = getCardFee(booking, methodCode);
  const [payer] = booking.passengers;
  if (!payer || amount <= 0) return;
  const fee = { code: feeCode, type: 'PaymentFee', detail: name, amount } as const;
  addFee(payer, { ...fee, taxRate: 0, flightKey: null });
}

/**
 * A refund to a card or voucher cannot exceed what is left of the payment that was made with it. A credit for later flights cannot
 * exceed what is left of all payments together, except those in points.
 */
export function refund(world: World, session: Session, request: Refund): void {
  const { parentPaymentKey, amount, methodCode, accountNumber = null } = request;
  const booking = bookingInState(session);
  const isCredit = methodCode === CREDIT_SHELL;
  const parent = requireFound(
    booking.payments.find(
      it => it.paymentKey === parentPaymentKey && it.status === 'Approved' && it.amount > 0,
    ),
    'Payment',
  );
  const left = booking.payments
    .filter(({ status, type }) => status === 'Approved' && type !== 'Loyalty')
    .filter(it => isCredit || it === parent || it.parentKey === parent.paymentKey)
    .reduce((sum, it) => sum + it.amount, 0);
  if (roundToCents(left + amount) < 0) throw new Refusal(400, 'nsk:Payment:RefundTooHigh');

  session.paidAt = world.clock.now();
  addPayment(booking, session.paidAt, {
    methodCode,
    type: isCredit ? 'CustomerAccount' : parent.type,
    status: !isCredit && UNREFUNDABLE.test(parent.accountName ?? '') ? 'Declined' : 'Approved',
    amount,
    parentKey: parent.paymentKey,
    accountNumber: isCredit ? accountNumber : parent.accountNumber,
  });
}

export function removeVoucher(booking: Booking, reference: string): void {
  const voucher = requireFound(
    booking.payments.find(
      it => it.type === 'Voucher' && it.status === 'Approved' && it.accountNumber === reference,
    ),
    'Voucher',
  );
  booking.payments.splice(booking.payments.indexOf(voucher), 1);
}

export function addPayment(booking: Booking, now: Date, payment: NewPayment): Payment {
  const added: Payment = {
    paymentKey: createKey('PAY'),
    parentKey: null,
    revealsParent: true,
    accountName: null,
    accountNumber: null,
    expirationDate: null,
    createdDate: serializeTime(now),
    ...payment,
  };
  booking.payments.push(added);
  return added;
}

export function paymentFee(feeCode: string, amount: number): number {
  return roundToCents(amount * requireFound(PAYMENT_FEES[feeCode], 'Fee'));
}
