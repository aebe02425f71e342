import type { PaymentFeeGraphResponse } from '@/cache';

import { operation } from './registry';

/** The fee for paying an amount with a payment method that has this fee code. */
export const GetPaymentFees = operation<
  { paymentFeeManual: PaymentFeeGraphResponse | null },
  { amount: number; currencyCode: string; feeCode: string }
>(/* GraphQL */ `
  query GetPaymentFees($amount: Decimal!, $currencyCode: String!, $feeCode: String!) {
    paymentFeeManual(request: { amount: $amount, currencyCode: $currencyCode }, feeCode: $feeCode) {
      feeAmount
      passengerFees {
        type
        passengerFeeKey
        ssrNumber
        paymentNumber
        ssrCode
        serviceCharges {
          amount
          code
          detail
          type
          collectType
          currencyCode
          foreignCurrencyCode
          foreignAmount
          ticketCode
        }
      }
    }
  }
`);
