export {
  airportEndpoints,
  type TravelAlertsRequest,
  useLazyGetAirportsQuery,
  useLazyGetTravelAlertsQuery,
} from './airportEndpoints';
export {
  type AncillaryDefinition,
  type AncillaryDeleteRequest,
  type AncillaryPassenger,
  type AncillarySellRequest,
  type AvailableAncillariesRequest,
  useDeleteAncillaryMutation,
  useLazyGetAvailableAncillariesQuery,
  useSellAncillaryMutation,
} from './ancillaryEndpoints';
export {
  barcodeSigningEndpoints,
  useLazyGetSignBoardingPassQuery,
} from './barcodeSigningEndpoints';
export {
  type AppUpdateRequest,
  businessRulesEndpoints,
  useLazyGetAppUpdateQuery,
  useLazyGetByRecordLocatorQuery,
} from './businessRulesEndpoints';
export { loyaltyApi } from './definitions';
export {
  FlightAvailabilityFlightType,
  type FlightAvailabilityRequest,
  useLazyGetFlightAvailabilityQuery,
  useLazyLowfareAvailabilityQuery,
} from './flightAvailabilityEndpoints';
export {
  type FlightChangeEntry,
  type FlightChangeRequest,
  usePostFlightChangeMutation,
} from './flightChangeEndpoints';
export {
  flightInformationEndpoints,
  type FlightInformationRequest,
  useLazyGetFlightInformationQuery,
} from './flightInformationEndpoints';
export {
  getLoyaltyUserByNumberOrEmailQuery,
  postLoyaltyBonusCodeToNewUserQuery,
} from './loyaltyEndpoints';
export {
  type BookingDevice,
  type CustomerNumberDevice,
  type DeviceNotifications,
  type NewDevice,
  preferenceCentreEndpoints,
  updateDeviceCustomerNumberPreferenceQuery,
  useCreateDevicePreferenceMutation,
  useGetDeviceCustomerNumberPreferencesMutation,
  useGetDevicePreferenceMutation,
  useUpdateDeviceBookingsPreferenceMutation,
  useUpdateDeviceCustomerNumberPreferenceMutation,
  useUpdateDeviceNotificationsMutation,
} from './preferenceCentreEndpoints';
export {
  type SeatAssignmentFlight,
  type SeatAssignPaxByPNRRequest,
  seatManagerEndpoints,
  useSeatAssignPaxByPNRMutation,
} from './seatManagerEndpoints';
export {
  useLazyGetApplePassQuery,
  useLazyGetGooglePassQuery,
  type WalletPassRequest,
} from './walletEndpoints';
