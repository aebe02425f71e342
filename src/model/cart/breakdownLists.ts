/*
 * Decides which cart list a charge belongs to. The type of the charge is looked up in one table,
 * with separate answers for charges of a fare and of a fee. A plain service charge in a fee says
 * little by itself, so the type of the fee is tried first. Infant fees use the same table, but
 * only to tell ignored charges from the rest.
 */
import { FeeType } from '../codes/fees';
import { ChargeType } from '../enumerations/charges';
import type { ServiceCharge } from '../records/serviceCharge';

/** The lists into which a cart sorts the costs of a booking. */
export type BreakdownList =
  | 'ancillariesBreakdown'
  | 'faresBreakdown'
  | 'othersBreakdown'
  | 'taxesAndFeesBreakdown'
  | 'ignoredBreakdown';

const ANCILLARIES = 'ancillariesBreakdown';
const FARES = 'faresBreakdown';
const OTHERS = 'othersBreakdown';
const TAXES = 'taxesAndFeesBreakdown';
/** Points, and amounts that other charges already include. */
const IGNORED = 'ignoredBreakdown';

/**
 * The same type can belong elsewhere depending on its source: a discount on a fare stays with the
 * fares, and a discount on a fee goes to the ancillaries.
 */
interface Lists {
  ofFare: BreakdownList;
  ofFee: BreakdownList;
}

/**
 * Both columns must agree on what is ignored. getItems checks only the list for fares, but it also
 * prices fees, so a type ignored in one column alone would be summed in one place and hidden in
 * another.
 */
const LISTS_BY_CHARGE_TYPE: Readonly<Record<number, Lists>> = {
  [ChargeType.FarePrice]: { ofFare: FARES, ofFee: FARES },
  [ChargeType.FareSurcharge]: { ofFare: FARES, ofFee: FARES },
  [ChargeType.DynamicFareAdjustment]: { ofFare: FARES, ofFee: FARES },
  [ChargeType.ConnectionAdjustmentAmount]: { ofFare: FARES, ofFee: OTHERS },
  [ChargeType.Discount]: { ofFare: FARES, ofFee: ANCILLARIES },
  [ChargeType.PromotionDiscount]: { ofFare: FARES, ofFee: ANCILLARIES },
  [ChargeType.ServiceCharge]: { ofFare: FARES, ofFee: OTHERS }, // unless `LIST_BY_FEE_TYPE` has the type of the fee
  [ChargeType.AddOnsPrice]: { ofFare: OTHERS, ofFee: ANCILLARIES },
  [ChargeType.AddOnsFee]: { ofFare: OTHERS, ofFee: ANCILLARIES },
  [ChargeType.AddOnsMarkup]: { ofFare: OTHERS, ofFee: ANCILLARIES },
  [ChargeType.AddOnsCancelFee]: { ofFare: TAXES, ofFee: TAXES },
  [ChargeType.TravelFee]: { ofFare: TAXES, ofFee: TAXES },
  [ChargeType.Tax]: { ofFare: TAXES, ofFee: TAXES },
  [ChargeType.FarePoints]: { ofFare: IGNORED, ofFee: IGNORED },
  [ChargeType.DiscountPoints]: { ofFare: IGNORED, ofFee: IGNORED },
  [ChargeType.Points]: { ofFare: IGNORED, ofFee: IGNORED },
  [ChargeType.IncludedTravelFee]: { ofFare: IGNORED, ofFee: IGNORED },
  [ChargeType.IncludedTax]: { ofFare: IGNORED, ofFee: IGNORED },
  [ChargeType.IncludedAddOnsFee]: { ofFare: IGNORED, ofFee: IGNORED },
  [ChargeType.Calculated]: { ofFare: IGNORED, ofFee: IGNORED },
  [ChargeType.Note]: { ofFare: IGNORED, ofFee: IGNORED },
};

/**
 * Used only for service charges. A tax within a seat fee still goes to the taxes.
 */
const LIST_BY_FEE_TYPE: Readonly<Record<number, BreakdownList>> = {
  [FeeType.ServiceFee]: ANCILLARIES,
  [FeeType.SsrFee]: ANCILLARIES,
  [FeeType.NonFlightServiceFee]: ANCILLARIES,
  [FeeType.UpgradeFee]: ANCILLARIES,
  [FeeType.SeatFee]: ANCILLARIES,
  [FeeType.BaggageFee]: ANCILLARIES,
  [FeeType.ServiceBundle]: ANCILLARIES,
  [FeeType.ExtraBagFee]: ANCILLARIES,
  [FeeType.ATPCOBagFee]: ANCILLARIES,
  [FeeType.BaseFare]: FARES,
  [FeeType.FareSurcharge]: FARES,
  [FeeType.PromotionDiscount]: FARES,
  [FeeType.Tax]: TAXES,
  [FeeType.TravelFee]: TAXES,
  [FeeType.PaymentFee]: TAXES,
  [FeeType.PenaltyFee]: TAXES,
  [FeeType.NameChangeFee]: TAXES,
  [FeeType.ConvenienceFee]: TAXES,
};

/**
 * Stands in for a missing type and must not be a key of either table.
 */
const UNKNOWN_TYPE = -1;

export function getListOfFareCharge({ type = UNKNOWN_TYPE }: ServiceCharge): BreakdownList {
  return LISTS_BY_CHARGE_TYPE[type]?.ofFare ?? OTHERS;
}

/** Undefined for a charge of an unknown type. */
export function getListOfFeeCharge(
  { type = UNKNOWN_TYPE }: ServiceCharge,
  feeType = UNKNOWN_TYPE,
): BreakdownList | undefined {
  // A service charge in a penalty fee goes to the taxes. If the type of the fee is missing or not
  // in the table, the charge falls back to the others.
  const listOfFee = type === ChargeType.ServiceCharge ? LIST_BY_FEE_TYPE[feeType] : undefined;
  return listOfFee ?? LISTS_BY_CHARGE_TYPE[type]?.ofFee;
}

/**
 * Even a tax for an infant goes to the others, and so does a charge of an unknown type, which an
 * ordinary fee would lose.
 */
export function getListOfInfantFeeCharge({ type = UNKNOWN_TYPE }: ServiceCharge): BreakdownList {
  return LISTS_BY_CHARGE_TYPE[type]?.ofFee === IGNORED ? IGNORED : OTHERS;
}
