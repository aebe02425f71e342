export {
  type BrevanAccessTokenResponse,
  brevanAccessTokenResponseSchema,
  type NavitaireAccessTokenResponse,
  navitaireAccessTokenResponseSchema,
} from './accessTokens';
export {
  type AirportsResponse,
  airportsResponseSchema,
  type TravelAlertsResponse,
  travelAlertsResponseSchema,
} from './airports';
export {
  type AvailableAncillariesResponse,
  availableAncillariesResponseSchema,
} from './ancillaries';
export {
  type BookingBoardingPassesResponse,
  bookingBoardingPassesResponseSchema,
} from './boardingPasses';
export { type BookingResponse, bookingSchema } from './booking';
export type {
  BookingJourneyResponse,
  BookingSegmentFareResponse,
  BookingSegmentLegResponse,
  BookingSegmentPassengerSegmentResponse,
  BookingSegmentResponse,
} from './bookingJourney';
export {
  type BookingPassengerByKeyResponse,
  bookingPassengerByKeySchema,
} from './bookingPassenger';
export {
  type BookingsByPassengerResponse,
  bookingsByPassengerResponseSchema,
} from './bookingsByPassenger';
export {
  type AppUpdateResponse,
  appUpdateResponseSchema,
  type BusinessRulesByRecordLocatorResponse,
  businessRulesByRecordLocatorResponseSchema,
} from './businessRules';
export {
  type BookingCheckInJourneyRequirementsResponse,
  bookingCheckInJourneyRequirementsResponseSchema,
  type BookingCheckInJourneyStatusResponse,
  bookingCheckInJourneyStatusResponseSchema,
  type BookingCheckinSettingsResponse,
  bookingCheckinSettingsResponseSchema,
  type ImpersonateRolesResponse,
  impersonateRolesResponseSchema,
} from './checkIn';
export { checked } from './checked';
export {
  type ErrorListResponse,
  errorListResponseSchema,
  type ErrorResponse,
  errorResponseSchema,
} from './errors';
export {
  flightAvailabilityAmenityResponseSchema,
  flightAvailabilityDesignatorResponseSchema,
  flightAvailabilityDurationResponseSchema,
  type FlightAvailabilityFareResponse,
  flightAvailabilityFareResponseSchema,
  flightAvailabilityItemResponseSchema,
  flightAvailabilityJourneyFareChargeResponseSchema,
  type FlightAvailabilityJourneyResponse,
  flightAvailabilityJourneyResponseSchema,
  flightAvailabilityJourneySegmentLegInfoResponseSchema,
  flightAvailabilityJourneySegmentLegResponseSchema,
  flightAvailabilityJourneySegmentLegSSRResponseSchema,
  flightAvailabilityJourneySegmentResponseSchema,
  type FlightAvailabilityLegResponse,
  flightAvailabilityLowFareResponseSchema,
  type FlightAvailabilityResponse,
  flightAvailabilityResponseSchema,
  type FlightAvailabilitySegmentResponse,
  type LowFareAvailabilityResponseList,
  lowFareAvailabilityResponseListSchema,
} from './flightAvailability';
export { type FlightChangeResponse, flightChangeResponseSchema } from './flightChange';
export { type FlightInformationResponse, flightInformationSchema } from './flightInformation';
export { type LoyaltyUserResponse, loyaltyUserResponseSchema } from './loyaltyUser';
export type { MarketInformationResponse } from './marketInformation';
export {
  type NavitaireUserAddressDataResponse,
  navitaireUserAddressDataResponseSchema,
  type NavitaireUserAddressResponse,
  navitaireUserAddressResponseSchema,
  type NavitaireUserResponse,
  navitaireUserResponseSchema,
  type TravelDocumentsResponse,
  travelDocumentsResponseSchema,
} from './navitaireUser';
export {
  type DeviceCustomerNumberPreferenceResponse,
  deviceCustomerNumberPreferenceResponseSchema,
  type DevicePreferenceResponse,
  devicePreferenceResponseSchema,
  type NotificationResponse,
  notificationResponseSchema,
} from './notification';
export {
  type Category50FareRulesResponse,
  category50FareRulesSchema,
  type PaymentMethodsResponse,
  paymentMethodsSchema,
  type PaymentSettingsResponse,
  paymentSettingsSchema,
} from './payment';
export {
  type BookingPrimaryContactResponse,
  bookingPrimaryContactResponseSchema,
} from './primaryContact';
export {
  type ReserveFlightsSettingsResponse,
  reserveFlightsSettingsResponseSchema,
  type SeatAssignmentResponseList,
  seatAssignmentResponseListSchema,
  type SeatMapsResponse,
  seatMapsResponseSchema,
} from './seatMap';
export type { ServiceChargeResponse } from './serviceCharge';
export {
  type BookingSsrsAvailabilityResponse,
  bookingSsrsAvailabilityResponseSchema,
} from './ssrAvailability';
export {
  stationDataResponseSchema,
  type StationResponse,
  stationResponseSchema,
  type TimeZoneResponse,
  timeZoneResponseSchema,
} from './station';
