export {
  airportEndpoints,
  type TravelAlertsRequest,
  useLazyGetAirportsQuery,
  useLazyGetTravelAlertsQuery,
} from './airports';
export {
  type AncillaryDefinition,
  type AncillaryDeleteRequest,
  type AncillaryPassenger,
  type AncillarySellRequest,
  type AvailableAncillariesRequest,
  useDeleteAncillaryMutation,
  useLazyGetAvailableAncillariesQuery,
  useSellAncillaryMutation,
} from './ancillary';
export { barcodeSigningEndpoints, useLazyGetSignBoardingPassQuery } from './barcodeSigning';
export {
  type AppUpdateRequest,
  businessRulesEndpoints,
  useLazyGetAppUpdateQuery,
  useLazyGetByRecordLocatorQuery,
} from './businessRules';
export { loyaltyApi } from './definitions';
export {
  FlightAvailabilityFlightType,
  type FlightAvailabilityRequest,
  useLazyGetFlightAvailabilityQuery,
  useLazyLowfareAvailabilityQuery,
} from './flightAvailability';
export {
  type FlightChangeEntry,
  type FlightChangeRequest,
  usePostFlightChangeMutation,
} from './flightChange';
export {
  flightInformationEndpoints,
  type FlightInformationRequest,
  useLazyGetFlightInformationQuery,
} from './flightInformation';
export { getLoyaltyUserByNumberOrEmailQuery, postLoyaltyBonusCodeToNewUserQuery } from './loyalty';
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
} from './preferenceCentre';
export {
  type SeatAssignmentFlight,
  type SeatAssignPaxByPNRRequest,
  seatManagerEndpoints,
  useSeatAssignPaxByPNRMutation,
} from './seatManager';
export {
  useLazyGetApplePassQuery,
  useLazyGetGooglePassQuery,
  type WalletPassRequest,
} from './wallet';
