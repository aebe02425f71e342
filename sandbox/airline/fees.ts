/*
 * Adds fees to a passenger, removes them and changes their amount. The cost of a fee is held as a
 * service charge and a separate tax charge, which adding and overriding build in the same way. The
 * functions modify the passenger or fee they are given or find, so callers see the result in the
 * booking.
 */
import { TAX } from '../data/prices';
import { roundToCents } from './amounts';
import type { Booking, Charge, Fee, Passenger } from './booking';
import type { FeeType } from './codes';
import { requireFound } from './find';
import { createKey } from './keys';
import { flightReference } from './schedule';

interface Price {
  code: string;
  detail: string;
  /** The amount before tax. */
  amount: number;
  /**
   * A fraction of the amount. If left out, TAX.rate applies; 0 still produces a tax charge, of 0.
   */
  taxRate?: number;
}

interface NewFee extends Price {
  type: FeeType;
  /**
   * Null for a fee that belongs to no flight. removeFee never matches such a fee.
   */
  flightKey: string | null;
  ssrCode?: string;
}

export function addFee(payer: Pick<Passenger, 'fees'>, fee: NewFee): Fee {
  const { code, type, detail, flightKey, ssrCode } = fee;
  const added: Fee = {
    feeKey: createKey('FEE'),
    code,
    type,
    detail,
    note: '',
    ssrCode: ssrCode ?? null,
    flightReference: flightKey && flightReference(flightKey),
    charges: buildFeeCharges(fee),
    isSaved: false,
  };
  payer.fees.push(added);
  return added;
}

export function buildFeeCharges({ code, detail, amount, taxRate = TAX.rate }: Price): Charge[] {
  return [
    { type: 'ServiceCharge', code, detail, amount },
    { type: 'Tax', code: TAX.code, detail: TAX.detail, amount: roundToCents(amount * taxRate) },
  ];
}

/** Removes the passenger's fees with this code for the flight, if there are any. */
export function removeFee(passenger: Passenger, code: string, flightKey: string): void {
  // Fees store the reference, not the key, so "QB101-20300502" must become "20300502 QB101" before
  // comparing.
  const reference = flightReference(flightKey);
  passenger.fees = passenger.fees.filter(
    fee => fee.code !== code || fee.flightReference !== reference,
  );
}

/** Changes the amount of a fee. The new amount is before tax. */
export function overrideFee(booking: Booking, feeKey: string, amount: number): void {
  const fee = requireFound(
    booking.passengers.flatMap(({ fees }) => fees).find(it => it.feeKey === feeKey),
    'Fee',
  );
  // Both charges are rebuilt, because the tax depends on the amount.
  fee.charges = buildFeeCharges({ ...fee, amount });
}
