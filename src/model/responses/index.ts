export {
  brevanAccessTokenResponseSchema,
  navitaireAccessTokenResponseSchema,
} from './accessTokensResponse';
export {
  type AirportsResponse,
  airportsResponseSchema,
  type TravelAlertsResponse,
  travelAlertsResponseSchema,
} from './airportsResponse';
export {
  type AvailableAncillariesResponse,
  availableAncillariesResponseSchema,
} from './ancillariesResponse';
export {
  type BookingBoardingPassesResponse,
  bookingBoardingPassesResponseSchema,
} from './boardingPassesResponse';
export { type BookingResponse, bookingSchema } from './bookingResponse';
export {
  type BookingsByPassengerResponse,
  bookingsByPassengerResponseSchema,
} from './bookingsByPassengerResponse';
export {
  type AppUpdateResponse,
  appUpdateResponseSchema,
  type BusinessRulesByRecordLocatorResponse,
} from './businessRulesResponse';
export {
  type BookingCheckInJourneyRequirementsResponse,
  bookingCheckInJourneyRequirementsResponseSchema,
  type BookingCheckInJourneyStatusResponse,
  bookingCheckInJourneyStatusResponseSchema,
  type BookingCheckinSettingsResponse,
  bookingCheckinSettingsResponseSchema,
} from './checkInResponse';
export { checked } from './checked';
export {
  type ErrorResponse,
  errorResponseSchema,
  nestedErrorResponseSchema,
} from './errorsResponse';
export {
  type FlightAvailabilityFareResponse,
  type FlightAvailabilityJourneyResponse,
  type FlightAvailabilityLegResponse,
  type FlightAvailabilityResponse,
  flightAvailabilityResponseSchema,
  type FlightAvailabilitySegmentResponse,
  type LowFareAvailabilityResponseList,
  lowFareAvailabilityResponseListSchema,
} from './flightAvailabilityResponse';
export { type FlightChangeResponse, flightChangeResponseSchema } from './flightChangeResponse';
export {
  type FlightInformationResponse,
  flightInformationSchema,
} from './flightInformationResponse';
export { type LoyaltyUserResponse, loyaltyUserResponseSchema } from './loyaltyUserResponse';
export {
  type NavitaireUserAddressDataResponse,
  navitaireUserAddressDataResponseSchema,
  type NavitaireUserAddressResponse,
  type NavitaireUserResponse,
  navitaireUserResponseSchema,
  type TravelDocumentsResponse,
  travelDocumentsResponseSchema,
} from './navitaireUserResponse';
export {
  type DeviceCustomerNumberPreferenceResponse,
  deviceCustomerNumberPreferenceResponseSchema,
  type DevicePreferenceResponse,
  devicePreferenceResponseSchema,
  type NotificationResponse,
  notificationResponseSchema,
} from './notificationResponse';
export {
  type Category50FareRulesResponse,
  category50FareRulesSchema,
  type PaymentMethodsResponse,
  paymentMethodsSchema,
  type PaymentSettingsResponse,
  paymentSettingsSchema,
} from './paymentResponse';
export {
  type BookingPrimaryContactResponse,
  bookingPrimaryContactResponseSchema,
} from './primaryContactResponse';
export {
  type ReserveFlightsSettingsResponse,
  reserveFlightsSettingsResponseSchema,
  type SeatAssignmentResponseList,
  seatAssignmentResponseListSchema,
  type SeatMapsResponse,
  seatMapsResponseSchema,
} from './seatMapResponse';
export { type BookingSsrsAvailabilityResponse } from './ssrAvailabilityResponse';
export {
  type StationResponse,
  stationResponseSchema,
  type TimeZoneResponse,
  timeZoneResponseSchema,
} from './stationResponse';
