export enum BagCardType {
  Personal = 0,
  CarryOn = 1,
  CheckIn = 2,
}

export enum BagTypeEnum {
  Standard = 0,
  Golf = 1,
  Ski = 2,
  Hockey = 3,
  Firearms = 4,
  Bike = 5,
}

export enum BagFeeCodes {
  FirstBagFeeCode = '1BG',
  SecondBagFeeCode = '2BG',
  ThirdBagFeeCode = '3BG',
}

export enum SpecialBagCodes {
  Bike = 'BIKE',
  Weapon = 'WEAP',
  Golf = 'GOLF',
  Ski = 'SKI',
  Hockey = 'HOCKEY',
  SportsEquipment = 'SPEQ',
}

/** Numbered as in the reservation system. */
export enum SsrTypeEnum {
  Standard = 0,
  Infant = 1,
  Meal = 2,
  BaggageAllowance = 3,
  TravelLineMeal = 4,
}

export enum BundleType {
  Basic = 0,
  StarterBindle = 1,
  PlusBindle = 2,
  MaxBindle = 3,
  None = 4,
}

/** A fare family together with a bundle. */
export enum FareBundleType {
  None = 0,
  BasicStarterBindle = 1,
  BasicPlusBindle = 2,
  BasicMaxBindle = 3,
  StandardStarterBindle = 4,
  StandardPlusBindle = 5,
  StandardMaxBindle = 6,
  FlexibleStarterBindle = 7,
  FlexiblePlusBindle = 8,
  FlexibleMaxBindle = 9,
  BrevanClassicAmplo = 10,
  BrevanReserveCorvo = 11,
  BrevanReservePinnar = 12,
  BrevanReserveWendle = 13,
  BrevanReserveFlexible = 14,
  BrevanClassicFlexible = 15,
  BasicPlusCheckinBindle = 16,
  StandardStarterCheckinBindle = 17,
  StandardPlusCheckInBindle = 18,
  FlexibleMaxCheckinBindle = 19,
}

export enum BundleItemIconType {
  Refresh = 0,
  Bag = 1,
  Seat = 2,
  Ticket = 3,
}

/** The kinds of extras that are requested. Numbered as in the ancillary service. */
export enum ExternalAncillaryType {
  Bundle = 0,
  SSR = 1,
  Both = 2,
}

/** The stage of the booking. Numbered as in the ancillary service. */
export enum PNRStage {
  None = 0,
  BookingInState = 1,
  PnrMode = 2,
  CheckInMode = 3,
}

/** The kind of an extra that is bought or returned. Numbered as in the ancillary service. */
export enum AncillaryAvailabilityType {
  Bundle = 0,
  SSR = 1,
  Both = 2,
}

/** The kind of an extra in the cart. */
export enum AncillaryType {
  Unknown = 0,
  Bag = 1,
  Meal = 2,
  Seat = 3,
  Insurance = 4,
  Hotel = 5,
}

/** The state of an extra in the check-in. */
export enum CustomizationState {
  Default = 0,
  /** The extra cannot be changed during the check-in. */
  Disabled = 1,
  BundleAvailable = 2,
  /** Added during this check-in. */
  Upgraded = 3,
}
