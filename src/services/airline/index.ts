export { airportEndpoints, type TravelAlertsRequest } from './airportEndpoints';
export {
  type AncillaryDefinition,
  type AncillaryDeleteRequest,
  ancillaryEndpoints,
  type AncillaryPassenger,
  type AncillarySellRequest,
  type AvailableAncillariesRequest,
} from './ancillaryEndpoints';
export { barcodeSigningEndpoints } from './barcodeSigningEndpoints';
export { type AppUpdateRequest, businessRulesEndpoints } from './businessRulesEndpoints';
export { loyaltyApi } from './definitions';
export {
  flightAvailabilityEndpoints,
  FlightAvailabilityFlightType,
  type FlightAvailabilityRequest,
} from './flightAvailabilityEndpoints';
export {
  type FlightChangeEntry,
  type FlightChangeRequest,
  flightChangeEndpoints,
} from './flightChangeEndpoints';
export {
  flightInformationEndpoints,
  type FlightInformationRequest,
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
} from './preferenceCentreEndpoints';
export {
  type SeatAssignmentFlight,
  type SeatAssignPaxByPNRRequest,
  seatManagerEndpoints,
} from './seatManagerEndpoints';
export { walletEndpoints, type WalletPassRequest } from './walletEndpoints';
