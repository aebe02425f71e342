import { TAX } from '../data/prices';
import { roundToCents } from './amounts';
import type { Fee, Passenger } from './booking';
import type { FeeType } from './codes';
import { newKey } from './keys';
import { flightReference } from './schedule';

interface NewFee {
  code: string;
  type: FeeType;
  detail: string;
  /** Before tax. */
  amount: number;
  flightKey: string | null;
  ssrCode?: string;
}

export function addFee(
  payer: Pick<Passenger, 'fees'>,
  { flightKey, amount, ssrCode, ...fee }: NewFee,
): Fee {
  const added: Fee = {
    ...fee,
    feeKey: newKey('FEE'),
    note: '',
    ssrCode: ssrCode ?? null,
    flightReference: flightKey && flightReference(flightKey),
    charges: [
      { type: 'ServiceCharge', code: fee.code, detail: fee.detail, amount },
      {
        type: 'Tax',
        code: TAX.code,
        detail: TAX.detail,
        amount: roundToCents(amount * TAX.rate),
      },
    ],
    isSaved: false,
  };
  payer.fees.push(added);
  return added;
}

/** Takes back the latest fee of that code on the flight, if there is one. */
export function removeFee(passenger: Passenger, code: string, flightKey: string): void {
  const reference = flightReference(flightKey);
  const index = passenger.fees.findLastIndex(
    fee => fee.code === code && fee.flightReference === reference,
  );
  if (index >= 0) passenger.fees.splice(index, 1);
}
