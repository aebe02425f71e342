/** The sandbox and GraphQL use the names of these codes. The reservation system's REST endpoints use the numbers. */
export const SEGMENT_TYPES = {
  Normal: 0,
  CodeShareOperating: 1,
  CodeShareMarketing: 2,
  InterlineOutbound: 3,
  InterlineInbound: 4,
  Passive: 5,
} as const;

export const FLIGHT_TYPES = { None: 0, NonStop: 1, Through: 2, Direct: 3, Connect: 4 } as const;

/**
 * There is no 0 here. getDirection returns these numbers themselves: 2 for the first journey that
 * is not a partner's, 1 for the others.
 */
export const FLIGHT_DIRECTIONS = { Inbound: 1, Outbound: 2 } as const;

export const DEPARTURE_STATUSES = {
  Default: 0,
  Cancelled: 1,
  Boarding: 2,
  SeeAgent: 3,
  Delayed: 4,
  Departed: 5,
} as const;

export const FARE_APPLICATION_TYPES = { Route: 0, Sector: 1, Governing: 2 } as const;

/**
 * Check-in sets CheckedIn and check-out sets Default again. A passenger is refused as already
 * checked in once none of their segments in the journey is Default.
 */
export const LIFT_STATUSES = { Default: 0, CheckedIn: 1, Boarded: 2, NoShow: 3 } as const;

export const CHANGE_REASONS = {
  NoChange: 0,
  Irop: 1,
  ScheduleChange: 2,
  Move: 3,
  VoluntaryFlyAhead: 4,
  InvoluntaryFlyAhead: 5,
  SelfServiceRebooking: 6,
} as const;

export const GENDERS = { XX: 0, Male: 1, Female: 2 } as const;

export const PHONE_TYPES = { Other: 0, Home: 1, Work: 2, Mobile: 3, Fax: 4 } as const;

/**
 * The numbers have gaps, so they cannot serve as positions in a list: 2 and 6 to 10 have no name.
 */
export const SEAT_AVAILABILITIES = {
  Reserved: 1,
  HeldForAnotherSession: 3,
  HeldForThisSession: 4,
  Open: 5,
  ReservedForPnr: 11,
} as const;

export const PAYMENT_STATUSES = {
  New: 0,
  Received: 1,
  Pending: 2,
  Approved: 3,
  Declined: 4,
  Unknown: 5,
  PendingCustomerAction: 6,
} as const;

export const PAYMENT_TYPES = {
  ExternalAccount: 0,
  PrePaid: 1,
  AgencyAccount: 2,
  CustomerAccount: 3,
  Voucher: 4,
  Loyalty: 5,
} as const;

export const FEE_TYPES = {
  All: 0,
  Tax: 1,
  TravelFee: 2,
  ServiceFee: 3,
  PaymentFee: 4,
  PenaltyFee: 5,
  SsrFee: 6,
  NonFlightServiceFee: 7,
  UpgradeFee: 8,
  SeatFee: 9,
  BaseFare: 10,
  SpoilageFee: 11,
  NameChangeFee: 12,
  ConvenienceFee: 13,
  BaggageFee: 14,
  FareSurcharge: 15,
  PromotionDiscount: 16,
  ServiceBundle: 17,
  ExtraBagFee: 18,
  ATPCOBagFee: 19,
} as const;

/**
 * Some names also occur in FEE_TYPES with other numbers: Tax is 5 here but 1 there, and TravelFee
 * is 4 here but 2 there. A number must therefore be looked up in the table it belongs to.
 */
export const CHARGE_TYPES = {
  FarePrice: 0,
  Discount: 1,
  IncludedTravelFee: 2,
  IncludedTax: 3,
  TravelFee: 4,
  Tax: 5,
  ServiceCharge: 6,
  PromotionDiscount: 7,
  ConnectionAdjustmentAmount: 8,
  AddOnsPrice: 9,
  FarePoints: 10,
  DiscountPoints: 11,
  IncludedAddOnsFee: 16,
  AddOnsFee: 17,
  AddOnsMarkup: 18,
  FareSurcharge: 19,
  AddOnsCancelFee: 21,
  Calculated: 22,
  Note: 23,
  Points: 24,
  DynamicFareAdjustment: 25,
} as const;

/**
 * These unions are derived from the tables, so a name added to a table is accepted by its type at
 * once.
 */
export type SegmentType = keyof typeof SEGMENT_TYPES;
export type LiftStatus = keyof typeof LIFT_STATUSES;
export type FareApplicationType = keyof typeof FARE_APPLICATION_TYPES;
export type ChangeReason = keyof typeof CHANGE_REASONS;
export type Gender = keyof typeof GENDERS;
export type PhoneType = keyof typeof PHONE_TYPES;
export type SeatAvailability = keyof typeof SEAT_AVAILABILITIES;
export type PaymentStatus = keyof typeof PAYMENT_STATUSES;
export type PaymentType = keyof typeof PAYMENT_TYPES;
export type FeeType = keyof typeof FEE_TYPES;
export type ChargeType = keyof typeof CHARGE_TYPES;

/** The name of a code that the app sent as a number. Undefined if the number is not in the list. */
export function findCodeName<Name extends string>(
  codes: Readonly<Record<Name, number>>,
  code: number,
): Name | undefined {
  // Strict comparison lets 0 match like other numbers: in LIFT_STATUSES, 0 gives "Default" and 1
  // gives "CheckedIn".
  for (const name in codes) if (codes[name] === code) return name;
  // Reached for a number in a gap too, such as 2 in SEAT_AVAILABILITIES.
  return undefined;
}
