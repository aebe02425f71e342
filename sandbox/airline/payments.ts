import { PAYMENT_FEES } from '../data/prices';
import { roundToCents } from './amounts';
import type { Booking, Payment } from './booking';
import { found } from './find';
import { newKey } from './keys';
import { timeText } from './time';

type NewPayment = Pick<Payment, 'methodCode' | 'type' | 'status' | 'amount'> & Partial<Payment>;

export function addPayment(booking: Booking, now: Date, payment: NewPayment): Payment {
  const added: Payment = {
    paymentKey: newKey('PAY'),
    number: booking.payments.length + 1,
    parentNumber: null,
    accountName: null,
    accountNumber: null,
    expirationDate: null,
    createdDate: timeText(now),
    ...payment,
  };
  booking.payments.push(added);
  return added;
}

export function paymentFee(feeCode: string, amount: number): number {
  return roundToCents(amount * found(PAYMENT_FEES[feeCode], 'Fee'));
}
