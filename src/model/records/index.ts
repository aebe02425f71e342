export {
  airport,
  type Airport,
  type AirportCarrier,
  type AirportCity,
  type AirportCountry,
  type AirportName,
  type AirportSecurityGate,
  type AirportTerminal,
  type LocalizedValue,
} from './airport';
export type { AncillaryItem, AncillaryWrapper, AvailableAncillaries } from './ancillaries';
export type { AppUpdate } from './appUpdate';
export {
  type BoardingPass,
  type BoardingPassBoardingDetails,
  type BoardingPassDesignator,
  boardingPasses,
  type BoardingPasses,
  type BoardingPassInfantDetails,
  type BoardingPassLeg,
  type BoardingPassPassengerDetails,
  type BoardingPassPassengerName,
  type BoardingPassSeatDetails,
  type BoardingPassSegment,
  type BoardingPassTransportationDesignator,
  type BoardingPassTransportationIdentifier,
  type TransportationIdentifier,
} from './boardingPasses';
export {
  booking,
  type Booking,
  type BookingBreakdown,
  type BookingBreakdownJourney,
  type BookingComment,
  type BookingContact,
  type BookingContactName,
  type BookingContactPhoneNumber,
  type BookingRecordLocator,
  type BookingRetrieveInfo,
  type RecordLocator,
} from './booking';
export type { BookingByPassenger } from './bookingByPassenger';
export type {
  BookingCardModel,
  ChangeFlightCardModel,
  IropInfo,
  MixedFareSegment,
  MixedFareTab,
} from './bookingCards';
export type {
  BookingDesignator,
  BookingJourney,
  BookingSegment,
  BookingSegmentFare,
  BookingSegmentIdentifier,
  BookingSegmentLeg,
  BookingSegmentPassengerSegment,
  LegInformation,
  LegOperationsInfo,
  PassengerFare,
  PassengerSeat,
  PassengerSeatInformation,
  PassengerSegmentPassengerSsr,
  PassengerSegmentPassengerSsrMarket,
  PassengerSegmentPassengerSsrMarketIdentifier,
} from './bookingJourney';
export type {
  BookingPassenger,
  PassengerAddress,
  PassengerFee,
  PassengerInfant,
  PassengerInfantFee,
  PassengerInfo,
  PassengerName,
  PassengerProgram,
  PassengerTravelDocument,
} from './bookingPassenger';
export type { BookingPayment, BookingPaymentAmount, BookingPaymentDetail } from './bookingPayment';
export type {
  AccessRules,
  BusinessRulesByRecordLocator,
  JourneyRules,
  UpcomingFlight,
} from './businessRules';
export type {
  BookingCheckInJourneyRequirements,
  BookingCheckInJourneyStatus,
  BookingCheckinSettings,
  CheckInKnowledge,
  ContactDetails,
  ImpersonateRoles,
} from './checkIn';
export type {
  FlightAvailability,
  FlightAvailabilityFare,
  FlightAvailabilityItem,
  FlightAvailabilityJourney,
  FlightAvailabilityLeg,
  FlightAvailabilityLegInfo,
  FlightAvailabilitySegment,
  FlightChange,
  LowFareAvailability,
  LowFareAvailabilityList,
} from './flightAvailability';
export type {
  AvailableFlight,
  CalendarFare,
  ChangeFlightFare,
  DayOfFlights,
  FareUnavailableMessageId,
  FlightModification,
  FlightSearch,
  LowestFare,
  SearchedRoute,
} from './flightOffers';
export {
  flightInformation,
  type FlightInformation,
  type FlightInformationItem,
  legOperation,
  type LegOperation,
} from './flightInformation';
export { market, type Market } from './market';
export {
  type NavitaireEmail,
  type NavitairePhone,
  navitaireUser,
  type NavitaireUser,
  type NavitaireUserAddress,
  type NavitaireUserBasicInformation,
  type NavitaireUserProgram,
  type TravelDocument,
} from './navitaireUser';
export {
  type DeviceCustomerNumberPreference,
  type DevicePreference,
  type Notification,
  notification,
} from './notification';
export type {
  AncillarySelection,
  PassengerSegmentAncillary,
  PassengerSegmentBagsState,
} from './passengerBags';
export type { PassengerTypeAgeRange } from './passengerType';
export type {
  AvailablePaymentMethod,
  Category50FareRules,
  PaymentFee,
  PaymentSettings,
} from './payment';
export type { BookingPrimaryContact } from './primaryContact';
export {
  CachePropertyType,
  type Properties,
  type Property,
  type RecordOf,
  type RecordShape,
} from './record';
export type { BundleOffer, BundleOfferItem } from './bundleOffer';
export type { JourneyBags } from './journeyBags';
export type {
  ReserveFlightsSettings,
  SeatAssignment,
  SeatAssignmentList,
  SeatCharge,
  SeatFee,
  SeatMap,
  SeatMapUnit,
} from './seatMap';
export type {
  PassengerSeatState,
  SeatRecords,
  SeatRow,
  SeatRowUnit,
  SegmentSeatState,
} from './seatSelection';
export type { ServiceCharge } from './serviceCharge';
export {
  flightSearchQuery,
  type FlightSearchQuery,
  type RouteSearchCriteria,
  sessionBookingInfo,
  type SessionBookingInfo,
  sessionDefaults,
  type SessionDefaults,
} from './session';
export type {
  Price,
  PriceAmount,
  PriceDetails,
  ShoppingCart,
  ShoppingCartBreakdownItem,
  ShoppingCartJourney,
} from './shoppingCart';
export type { SignUpAccountInformation } from './signUp';
export {
  type MarketInformation,
  type MarketInformationIdentifier,
  type Ssr,
  ssrAvailability,
  type SsrAvailability,
  type SsrByJourney,
  type SsrByLeg,
  type SsrBySegment,
  type SsrDetail,
  type SsrGroup,
  ssrInfo,
  type SsrInfo,
  type SsrOffer,
} from './ssr';
export {
  station,
  type Station,
  type StationLocationDetails,
  timeZone,
  type TimeZone,
  type TimeZoneVariation,
} from './station';
export type { TravelAlert } from './travelAlert';
export type { UserTrip } from './trip';
export type { PassengerBagCounts, PassengerExtras, ShownSeat, TripExtras } from './tripExtras';
export type { Journey, Segment, SegmentLeg, TripInfoByLeg } from './tripInformation';
