import { findEnumMember } from './findEnumMember';

/** Numbered as in the reservation system. */
export enum ChargeType {
  FarePrice = 0,
  Discount = 1,
  IncludedTravelFee = 2,
  IncludedTax = 3,
  TravelFee = 4,
  Tax = 5,
  ServiceCharge = 6,
  PromotionDiscount = 7,
  ConnectionAdjustmentAmount = 8,
  AddOnsPrice = 9,
  FarePoints = 10,
  DiscountPoints = 11,
  IncludedAddOnsFee = 16,
  AddOnsFee = 17,
  AddOnsMarkup = 18,
  FareSurcharge = 19,
  AddOnsCancelFee = 21,
  Calculated = 22,
  Note = 23,
  Points = 24,
  DynamicFareAdjustment = 25,
}

export function getChargeType(number: number | null | undefined): ChargeType | undefined {
  return findEnumMember(ChargeType, ChargeType[number ?? -1]);
}

export function getChargeTypeFromGraph(name: string | null | undefined): ChargeType | undefined {
  return findEnumMember(ChargeType, name);
}

/** The categories of costs in the cart. */
export enum FeeCategory {
  All = 0,
  UncategorizedFees = 1,
  Seats = 2,
  Baggage = 3,
  BaggageCarryOn = 4,
  ChangeCancellationFees = 5,
  Bundles = 6,
  AirTransportationCharges = 7,
  Taxes = 8,
  UnsavedItems = 9,
}

/** The sections of a price breakdown. */
export enum PriceDetailsType {
  AddedExtras = 'AddedExtras',
  TaxesAndFees = 'TaxesAndFees',
  UnsavedItems = 'UnsavedItems',
  Fares = 'Fares',
  UnpaidBalance = 'UnpaidBalance',
  Other = 'Other',
  Empty = 'Empty',
  UncategorizedFees = 'UncategorizedFees',
  Seats = 'Seats',
  Baggage = 'Baggage',
  DodudIruvova = 'DodudIruvova',
  ChangeCancellationFees = 'ChangeCancellationFees',
  Bundles = 'Bundles',
  AirTransportationCharges = 'AirTransportationCharges',
  Taxes = 'Taxes',
  UnconfirmedBaggage = 'UnconfirmedBaggage',
  UnconfirmedOtherItems = 'UnconfirmedOtherItems',
}

export enum ShoppingCartType {
  BookingCreation = 0,
  BookingManagement = 1,
  ChangeFlight = 2,
}

export enum PaymentFlowType {
  CheckIn = 0,
  ChangeFlight = 1,
  CancelFlight = 2,
  ManageBooking = 3,
}

/** The card brands that the airline accepts, by payment method code. */
export enum PaymentType {
  VISA = 'VI',
  MASTERCARD = 'MC',
  AMEX = 'AX',
  DISCOVER = 'DS',
  UATP = 'TP',
}
