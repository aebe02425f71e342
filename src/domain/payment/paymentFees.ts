import { mapPaymentFeeGraphResponseToMemory } from '@/cache';
import { GetPaymentFees } from '@/graphql';
import { getBalanceDue } from '@/model/bookings';
import type { AvailablePaymentMethod, Booking, PaymentFee } from '@/model/records';
import { paymentEndpoints } from '@/services/reservations';

import { read, readGraph } from '../common/requests';

/** The fee for paying the balance due, for each kind of card that has one. `booking` must be the session's booking. */
export async function fetchPaymentFees(booking: Booking) {
  const price = { amount: getBalanceDue(booking), currencyCode: booking.currencyCode ?? '' };
  const methods = await read(paymentEndpoints.getAvailablePaymentMethods, undefined);
  const fees = await Promise.all(methods.map(method => fetchPaymentFee(method, price)));
  return fees.flatMap(fee => (fee && fee.feeAmount > 0 ? fee : []));
}

async function fetchPaymentFee(
  { paymentMethodCode, feeCode }: AvailablePaymentMethod,
  price: { amount: number; currencyCode: string },
): Promise<PaymentFee | undefined> {
  if (!feeCode) return undefined;
  const response = await readGraph(GetPaymentFees, { ...price, feeCode });
  if (!response?.paymentFeeManual) throw new Error('The fee of a card is not known');
  return mapPaymentFeeGraphResponseToMemory(paymentMethodCode, response.paymentFeeManual);
}
