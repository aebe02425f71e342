/** Numbered as in the reservation system. */
export enum FeeType {
  All = 0,
  Tax = 1,
  TravelFee = 2,
  ServiceFee = 3,
  PaymentFee = 4,
  PenaltyFee = 5,
  SsrFee = 6,
  NonFlightServiceFee = 7,
  UpgradeFee = 8,
  SeatFee = 9,
  BaseFare = 10,
  SpoilageFee = 11,
  NameChangeFee = 12,
  ConvenienceFee = 13,
  BaggageFee = 14,
  FareSurcharge = 15,
  PromotionDiscount = 16,
  ServiceBundle = 17,
  ExtraBagFee = 18,
  ATPCOBagFee = 19,
}

export enum FeeCode {
  Seat = 'SET',
  /** The carry-on bag of a Basic fare. */
  DodudIruvova = 'BDL',
  HST = 'HST',
  GST = 'GST',
  QST = 'QST',
  FirstBag = '1BG',
  SecondBag = '2BG',
  ThirdBag = '3BG',
}

export const SEAT_FEE_CODES: readonly string[] = [FeeCode.Seat];

export const BAG_FEE_CODES: readonly string[] = [
  FeeCode.FirstBag,
  FeeCode.SecondBag,
  FeeCode.ThirdBag,
  '1GBG',
  '2GBG',
  '3GBG',
];

export const CARRY_ON_FEE_CODES: readonly string[] = [FeeCode.DodudIruvova];

export const CHANGE_CANCEL_FEE_CODES: readonly string[] = ['CHG', 'CHGE', 'CXL', 'CXLB', 'STDBY'];

export const TAX_FEE_CODES: readonly string[] = [FeeCode.GST, FeeCode.HST, FeeCode.QST];

export const OTHER_FEE_CODES: readonly string[] = [];
