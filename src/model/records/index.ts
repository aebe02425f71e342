export { airport, type Airport } from './airport';
export type { AncillaryWrapper, AvailableAncillaries } from './ancillaries';
export type { AppUpdate } from './appUpdate';
export {
  type BoardingPass,
  boardingPasses,
  type BoardingPasses,
  type BoardingPassSegment,
} from './boardingPasses';
export {
  booking,
  type Booking,
  type BookingBreakdown,
  type BookingBreakdownJourney,
  type BookingComment,
  type BookingContact,
  type BookingContactName,
  type BookingRecordLocator,
  type BookingRetrieveInfo,
} from './booking';
export type { BookingByPassenger } from './bookingByPassenger';
export type {
  BookingCardModel,
  ChangeFlightCardModel,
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
  PassengerSeat,
  PassengerSegmentPassengerSsr,
} from './bookingJourney';
export type {
  BookingPassenger,
  PassengerAddress,
  PassengerFee,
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
} from './checkIn';
export type {
  FlightAvailability,
  FlightAvailabilityFare,
  FlightAvailabilityJourney,
  FlightAvailabilityLeg,
  FlightAvailabilitySegment,
  FlightChange,
  LowFareAvailabilityList,
} from './flightAvailability';
export type {
  AvailableFlight,
  CalendarFare,
  ChangeFlightFare,
  DayOfFlights,
  FareUnavailableMessageId,
  FlightModification,
  LowestFare,
  ReplacementSearch,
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
  navitaireUser,
  type NavitaireUser,
  type NavitaireUserAddress,
  type NavitaireUserBasicInformation,
  type TravelDocument,
} from './navitaireUser';
export {
  type DeviceCustomerNumberPreference,
  type DevicePreference,
  type Notification,
  notification,
} from './notification';
export type { PassengerSegmentBagsState } from './passengerBags';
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
export type { IropInfo } from './iropInfo';
export type { JourneyBags } from './journeyBags';
export type {
  ReserveFlightsSettings,
  SeatAssignmentList,
  SeatCharge,
  SeatMap,
  SeatMapUnit,
} from './seatMap';
export type { PassengerSeatState, SeatRecords, SeatRow, SeatRowUnit } from './seatSelection';
export type { ServiceCharge } from './serviceCharge';
export {
  flightSearchQuery,
  type FlightSearchQuery,
  type RouteSearchCriteria,
  missingSubscription,
  sessionBookingInfo,
  sessionDefaults,
  type SessionDefaults,
} from './session';
export type {
  Price,
  PriceAmount,
  PriceDetails,
  ShoppingCart,
  ShoppingCartJourney,
} from './shoppingCart';
export type { SignUpAccountInformation } from './signUp';
export {
  type MarketInformation,
  type Ssr,
  ssrAvailability,
  type SsrAvailability,
  type SsrByJourney,
  type SsrDetail,
  type SsrGroup,
  ssrInfo,
  type SsrInfo,
} from './ssr';
export { station, type Station, timeZone, type TimeZone } from './station';
export type { TravelAlert } from './travelAlert';
export type { UserTrip } from './trip';
export type { PassengerBagCounts, PassengerExtras, ShownSeat, TripExtras } from './tripExtras';
export type { Journey, Segment, SegmentLeg, TripInfoByLeg } from './tripInformation';
