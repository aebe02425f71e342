/**
 * Lists the accepted cards with their fee codes and required fields, and derives the field and
 * card types from these values.
 */
const NUMBER_AND_HOLDER = ['ACCTNO', 'CC::AccountHolderName', 'EXPDAT'] as const;
const WITH_SECURITY_CODE = [...NUMBER_AND_HOLDER, 'CC::VerificationCode'] as const;

export type PaymentField = (typeof WITH_SECURITY_CODE)[number];

interface PaymentMethod {
  name: string;
  feeCode: string;
  fields: readonly PaymentField[];
}

/**
 * `satisfies` checks the entries but keeps their literal keys, so `CardCode` is a union of the
 * codes, not `string`.
 */
export const PAYMENT_METHODS = {
  VI: { name: 'Visa', feeCode: 'CCFEE', fields: WITH_SECURITY_CODE },
  MC: { name: 'Mastercard', feeCode: 'CCFEE', fields: WITH_SECURITY_CODE },
  AX: { name: 'American Express', feeCode: 'AXFEE', fields: NUMBER_AND_HOLDER },
  DS: { name: 'Discover', feeCode: 'CCFEE', fields: WITH_SECURITY_CODE },
} as const satisfies Record<string, PaymentMethod>;

export type CardCode = keyof typeof PAYMENT_METHODS;
