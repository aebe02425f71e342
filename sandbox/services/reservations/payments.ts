/*
 * Lists the payment methods, takes card payments, gives refunds and removes vouchers for the
 * booking in the session. The handlers check the form of the body and the currency, then leave the
 * work on the booking to the functions in the airline module. An error thrown by these checks
 * comes before any of that work, so the booking is not touched.
 */
import { z } from 'zod';

import { roundToCents } from '../../airline/amounts';
import { payByCard, refund, removeVoucher } from '../../airline/payments';
import { bookingInState } from '../../airline/session';
import { type CardCode, PAYMENT_METHODS, type PaymentField } from '../../data/paymentMethods';
import {
  createBrokenResponse,
  data,
  EMPTY_RESPONSE,
  type Endpoint,
  endpoint,
  parseBody,
} from '../../http/call';
import { InvalidRequest } from '../../refusals';
import { getSession } from '../access';

/**
 * The `satisfies` clause makes compilation fail if a `PaymentField` has no rule here. Only payment
 * in one instalment is accepted, and the card number must be 12 to 19 digits without spaces.
 */
const cardPayment = z.strictObject({
  amount: z.number().positive(),
  currencyCode: z.string(),
  installments: z.literal(1),
  paymentMethodCode: z.enum(Object.keys(PAYMENT_METHODS) as CardCode[]),
  paymentFields: z.strictObject({
    ACCTNO: z.string().regex(/^\d{12,19}$/),
    'CC::AccountHolderName': z.string().min(1),
    EXPDAT: z
      .string()
      .regex(/^\d{4}-\d\d-01T00:00:00\.000Z$/, 'Expected the first of the month, in UTC')
      .optional(),
    'CC::VerificationCode': z
      .string()
      .regex(/^\d{3}$/)
      .optional(),
  } satisfies Record<PaymentField, unknown>),
});

/**
 * An amount such as 11.415 changes when it is rounded to cents, so it does not equal itself
 * afterwards.
 */
const isInCents = (amount: number) => amount === roundToCents(amount);

/**
 * A refund is sent as a negative amount: -30 gives back 30. `Comment` has to be present and null.
 */
const refundRequest = z.strictObject({
  ParentPaymentKey: z.string(),
  Amount: z.number().negative().refine(isInCents, 'Expected no fractions of a cent'),
  PaymentFields: z.strictObject({ ACCTNO: z.string() }).optional(),
  CurrencyCode: z.string(),
  PaymentMethodCode: z.string(),
  AccountTransactionCode: z.literal('1YR').optional(),
  Comment: z.null(),
});

export const payments: Endpoint[] = [
  endpoint('GET', 'v2/settings/booking/payment', () =>
    data({
      maxPaymentQueries: 5,
      secondsTillStartPaymentQuery: 1,
      secondsTillRepeatPaymentQuery: 1,
    }),
  ),

  endpoint('GET', 'v2/booking/payments/available', call => {
    // The result is not used. The call is here because the list is meant for a session that has a
    // booking.
    bookingInState(getSession(call));
    // The result is keyed by method code, and within each method the fields are keyed by their own
    // code, so each code appears both as key and as value.
    const methods = Object.entries(PAYMENT_METHODS).map(([code, { name, feeCode, fields }]) => [
      code,
      {
        paymentMethodCode: code,
        name,
        feeCode,
        paymentMethodFields: Object.fromEntries(
          fields.map(field => [field, { paymentMethodFieldCode: field }]),
        ),
      },
    ]);
    return data(Object.fromEntries(methods));
  }),

  endpoint('POST', 'v4/booking/payments', call => {
    const session = getSession(call);
    const body = parseBody(call, cardPayment);
    const { paymentMethodCode: methodCode, paymentFields: fields } = body;
    requireBookingsCurrency(bookingInState(session).currencyCode, body.currencyCode);
    // `in` tests whether the field was sent, whatever its value. The schema cannot express this,
    // as it checks the fields without regard to the method.
    if (methodCode === 'AX' && 'CC::VerificationCode' in fields) {
      throw new InvalidRequest(400, 'American Express takes no security code.');
    }
    const { isResponseCut } = payByCard(call.world, session, {
      methodCode,
      amount: body.amount,
      cardNumber: fields.ACCTNO,
      holderName: fields['CC::AccountHolderName'],
      expirationDate: fields.EXPDAT,
    });
    // By now `payByCard` has done its work. A caller that gets the broken response therefore
    // cannot conclude that the card was not charged.
    return isResponseCut ? createBrokenResponse() : EMPTY_RESPONSE;
  }),

  endpoint('POST', 'v4/booking/payments/refunds', call => {
    const session = getSession(call);
    const body = parseBody(call, refundRequest);
    requireBookingsCurrency(bookingInState(session).currencyCode, body.CurrencyCode);
    // The amount is passed on with its minus sign.
    refund(call.world, session, {
      parentPaymentKey: body.ParentPaymentKey,
      amount: body.Amount,
      methodCode: body.PaymentMethodCode,
      accountNumber: body.PaymentFields?.ACCTNO,
    });
    return EMPTY_RESPONSE;
  }),

  endpoint('DELETE', 'v2/booking/payments/voucher/:reference', call => {
    removeVoucher(bookingInState(getSession(call)), call.param('reference'));
    return EMPTY_RESPONSE;
  }),
];

function requireBookingsCurrency(expected: string, currencyCode: string): void {
  // Compares the codes exactly, so `cad` does not pass for a booking in `CAD`.
  if (currencyCode === expected) return;
  throw new InvalidRequest(400, `The booking is paid in ${expected}, not in "${currencyCode}".`);
}
