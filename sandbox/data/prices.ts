import type { FeeType } from '../airline/codes';
import type { SeatGroup } from './cabins';

interface Product {
  /** The price relative to the other products. */
  factor: number;
  points?: number;
  /** The most expensive group of seats that is included. */
  includesSeats?: SeatGroup;
  /** The number of checked bags that are included. */
  includesBags?: number;
  /**
   * The fees for a change in advance, or on the day of departure. A cancellation costs `advance`, even on that day. Undefined if
   * the fare can only be changed when the airline offers a free change, such as after a long delay.
   */
  changeFees?: { advance: number; sameDay: number };
  /** Whether the fare is refunded to the card. Other fares are refunded as a credit, or not at all. */
  isRefundable?: boolean;
  /** The only travellers who can buy this product. Pass holders fly free, because they have paid for their pass. */
  soldOnlyTo?: 'passHolders' | 'staff';
}

const WAIVED = { advance: 0, sameDay: 0 };

/** The airline's fares, by product class. */
export const PRODUCTS: Readonly<Record<string, Product>> = {
  BS: { factor: 1 },
  FI: { factor: 1.25, changeFees: { advance: 100, sameDay: 150 } },
  FL: { factor: 1.7, includesSeats: 1, includesBags: 1, changeFees: { advance: 0, sameDay: 75 } },
  FR: { factor: 1.9, includesSeats: 2, includesBags: 1, changeFees: WAIVED, isRefundable: true },
  NV: { factor: 2.4, includesSeats: 3, includesBags: 2, changeFees: WAIVED, isRefundable: true },
  UL: { factor: 2.9, includesSeats: 3, includesBags: 2, changeFees: WAIVED, isRefundable: true },
  C1: { factor: 0.6, points: 7500, changeFees: { advance: 100, sameDay: 150 } },
  PI: { factor: 0, changeFees: WAIVED, soldOnlyTo: 'passHolders' },
  S0: { factor: 0.2, changeFees: WAIVED, soldOnlyTo: 'staff' },
};

/** Extras that are sold separately, by SSR code. Services without an entry are free. */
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

/** The price of a seat before tax, by seat group. */
export const SEAT_PRICES = { 1: 14, 2: 38, 3: 65 } as const;

/** Tax on extras. */
export const TAX = { code: 'HST', detail: 'Harmonized sales tax', rate: 0.13 };

/** Fees for paying by card, as a share of the amount, by the fee code of the payment method. */
export const PAYMENT_FEES: Readonly<Record<string, number>> = { CCFEE: 0, AXFEE: 0.018 };
