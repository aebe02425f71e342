export { airportEndpoints } from './airportEndpoints';
export { ancillaryEndpoints, type AvailableAncillariesRequest } from './ancillaryEndpoints';
export { barcodeSigningEndpoints } from './barcodeSigningEndpoints';
export { businessRulesEndpoints } from './businessRulesEndpoints';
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
export { flightInformationEndpoints } from './flightInformationEndpoints';
export {
  getLoyaltyUserByNumberOrEmailQuery,
  postLoyaltyBonusCodeToNewUserQuery,
} from './loyaltyEndpoints';
export {
  type DeviceNotifications,
  preferenceCentreEndpoints,
  updateDeviceCustomerNumberPreferenceQuery,
} from './preferenceCentreEndpoints';
export { type SeatAssignPaxByPNRRequest, seatManagerEndpoints } from './seatManagerEndpoints';
export { walletEndpoints, type WalletPassRequest } from './walletEndpoints';
