import type { FeeType } from '../airline/codes';

/** Fare products by the code that a fare carries: how dear they are, and what of it is paid in points. */
export const PRODUCTS: Readonly<
  Record<string, { factor: number; points?: number; includesSeats?: 'classic' | 'all' }>
> = {
  BS: { factor: 1 },
  FI: { factor: 1.25 },
  FL: { factor: 1.7, includesSeats: 'classic' },
  FR: { factor: 1.9, includesSeats: 'classic' },
  NV: { factor: 2.4, includesSeats: 'all' },
  UL: { factor: 2.9, includesSeats: 'all' },
  C1: { factor: 0.6, points: 7500 },
};

/** Extras sold one by one, by SSR code. A code without an entry costs nothing. */
export const SSR_PRICES: Readonly<
  Record<string, { feeCode: string; feeType: FeeType; detail: string; amount: number }>
> = {
  BDL: { feeCode: 'BDL', feeType: 'BaggageFee', detail: 'Carry-on bag', amount: 32 },
  '1BAG': { feeCode: '1BG', feeType: 'BaggageFee', detail: 'First checked bag', amount: 36 },
  '2BAG': { feeCode: '2BG', feeType: 'BaggageFee', detail: 'Second checked bag', amount: 52 },
  '3BAG': { feeCode: '3BG', feeType: 'BaggageFee', detail: 'Third checked bag', amount: 105 },
  BIKE: { feeCode: 'BIKE', feeType: 'BaggageFee', detail: 'Bicycle', amount: 60 },
  WEAP: { feeCode: 'WEAP', feeType: 'BaggageFee', detail: 'Firearm', amount: 60 },
  PETC: { feeCode: 'PETC', feeType: 'SsrFee', detail: 'Pet in cabin', amount: 70 },
};

/** By the seat's fare group. */
export const SEAT_PRICES = { 1: 14, 2: 38, 3: 65 } as const;

const STARTER = { detail: 'Starter bundle', amount: 24, ssrCodes: [] };
const PLUS = { detail: 'Plus bundle', amount: 48, ssrCodes: ['CABG'] };
const MAX = { detail: 'Max bundle', amount: 79, ssrCodes: ['CABG', '1BAG'] };

/** The letters stand for the fare family; 03 and 05 are sold at check-in. */
export const BUNDLES: Readonly<
  Record<string, { detail: string; amount: number; ssrCodes: readonly string[] }>
> = {
  BB01: STARTER,
  BB02: PLUS,
  BB04: MAX,
  BB05: PLUS,
  SB01: STARTER,
  SB02: PLUS,
  SB03: STARTER,
  SB04: MAX,
  SB05: PLUS,
  FB01: STARTER,
  FB02: PLUS,
  FB04: MAX,
  FB05: MAX,
};

/** Tax on extras. */
export const TAX = { code: 'HST', detail: 'Harmonized sales tax', rate: 0.13 };

/** What paying in a certain way costs, as a share of the amount, by the fee code of the payment method. */
export const PAYMENT_FEES: Readonly<Record<string, number>> = { CCFEE: 0, AXFEE: 0.018 };
