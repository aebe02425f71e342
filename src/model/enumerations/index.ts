export { AircraftType, AirportCode, EquipmentType } from './airports';
export {
  BookingPaymentStatus,
  BookingPaymentType,
  DistributionOption,
  NotificationAction,
  NotificationPreference,
  RoleCode,
} from './bookings';
export {
  ChargeType,
  FeeCategory,
  getChargeType,
  getChargeTypeFromGraph,
  PaymentFlowType,
  PaymentType,
  PriceDetailsType,
  ShoppingCartType,
} from './charges';
export {
  AncillaryAvailabilityType,
  AncillaryType,
  BagCardType,
  BagFeeCodes,
  BagTypeEnum,
  BundleItemIconType,
  BundleType,
  CustomizationState,
  ExternalAncillaryType,
  FareBundleType,
  PNRStage,
  SpecialBagCodes,
  SsrTypeEnum,
} from './extras';
export {
  ClassOfService,
  FareApplicationType,
  FareAvailability,
  FareType,
  getClassOfService,
} from './fares';
export { findEnumMember } from './findEnumMember';
export {
  AirportSelectionIntent,
  ChangeOptionEnum,
  ChangeReasonCode,
  FlightDirection,
  FlightStatus,
  FlightType,
  LiftStatus,
  radarStatustoFlightStatus,
  Season,
  SegmentType,
  TravelLocationsRequired,
} from './flights';
export { CountryCode, LanguageCode, Locales } from './locales';
export {
  AddressType,
  ApisAddressStatus,
  BrevanProgramLevel,
  Gender,
  getBrevanProgramLevel,
  Language,
  mapGenderNumberToGenderEnum,
  mapStringTypeToPassengerType,
  NavitairePhoneType,
  PassengerType,
  PhoneNumberType,
  TransitType,
  TravelDocumentType,
} from './passengers';
export {
  PassengerSeatFeeType,
  PassengerSSRService,
  SeatAssignmentMode,
  SeatAvailability,
  SeatFareType,
  SeatProperties,
  SeatProperty,
  SeatType,
  UnitType,
} from './seats';
