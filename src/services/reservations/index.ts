export {
  accountEndpoints,
  type MemberEmailBody,
  type MemberEntryChange,
  type MemberPhoneNumberBody,
  type NewMember,
  type PersonChange,
  type UserNameChange,
} from './accountEndpoints';
export {
  type BookingCommit,
  bookingEndpoints,
  type BookingPeriod,
  type BookingRetrieval,
  buildCommitRequest,
  type FeeOverrides,
} from './bookingEndpoints';
export { checkInEndpoints, type CheckInRequest } from './checkInEndpoints';
export { fareRuleEndpoints } from './fareRuleEndpoints';
export {
  retrieveInNewSession,
  sendTransfer,
  TransferRefused,
  fetchSessionBooking,
  fetchSavedBooking,
  saveSessionBooking,
} from './sessionBooking';
export {
  type CardFields,
  type CardPayment,
  buildChargeRequest,
  buildRefundRequest,
  buildVoucherReturnRequest,
  type PaymentRefund,
} from './transferRequests';
export { navitaireApi } from './navitaireApi';
export {
  type NewPassengerDocument,
  type PassengerDocumentChange,
  passengerDocumentEndpoints,
  type PassengerDocumentKeys,
} from './passengerDocumentEndpoints';
export {
  type NewPassengerAddress,
  type PassengerAddressChange,
  type PassengerChange,
  passengerEndpoints,
} from './passengerEndpoints';
export { paymentEndpoints } from './paymentEndpoints';
export { type PrimaryContactBody, primaryContactEndpoints } from './primaryContactEndpoints';
export { roleEndpoints } from './roleEndpoints';
export { type AutomaticSeating, seatEndpoints } from './seatEndpoints';
export { ssrEndpoints } from './ssrEndpoints';
export { stationEndpoints } from './stationEndpoints';
export {
  type NewTravelDocument,
  type TravelDocumentChange,
  travelDocumentEndpoints,
} from './travelDocumentEndpoints';
