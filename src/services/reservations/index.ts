export {
  accountEndpoints,
  type MemberAddressBody,
  type MemberEmailBody,
  type MemberEntryChange,
  type MemberPhoneNumberBody,
  type NewMember,
  type NewMemberAddressBody,
  type PasswordChange,
  type PersonChange,
  useCreateUserAddressMutation,
  useLazyGetNavitaireUserAddressesQuery,
  useLazyGetNavitaireUserQuery,
  usePatchNavitaireUserAddressesMutation,
  usePatchNavitaireUserByUserKeyMutation,
  usePatchNavitaireUserEmailMutation,
  usePatchNavitaireUserMutation,
  usePatchNavitaireUserPhoneNumberMutation,
  usePostNavitaireUserMutation,
  usePostNavitaireUserPhoneNumberMutation,
  usePostPasswordChangeMutation,
  type UserNameChange,
} from './accountEndpoints';
export {
  type BookingCommit,
  type BookingCommitRequest,
  bookingEndpoints,
  type BookingPeriod,
  type BookingRetrieval,
  type FeeOverrides,
  useLazyGetBookingQuery,
  useLazyGetBookingRetrieveQuery,
  useLazyGetBookingsByPassengerQuery,
  useLazyGetBookingStatusQuery,
  usePostBookingMutation,
  usePutBookingFeesMutation,
  usePutBookingMutation,
} from './bookingEndpoints';
export {
  type BoardingPassRequest,
  checkInEndpoints,
  type CheckInRequest,
  type CheckOutRequest,
  useDeleteBookingCheckInJourneyMutation,
  useLazyGetBookingCheckInJourneyRequirementsQuery,
  useLazyGetBookingCheckInJourneyStatusQuery,
  useLazyGetBookingCheckinSettingsQuery,
  useLazyPostBoardingPassByJourneyKeyQuery,
  usePostBookingCheckInJourneyMutation,
} from './checkInEndpoints';
export {
  fareRuleEndpoints,
  type FareRulesRequest,
  useLazyGetCategory50FareRulesQuery,
} from './fareRuleEndpoints';
export { forgetReads, navitaireApi } from './navitaireApi';
export {
  type NewPassengerDocument,
  type PassengerDocumentChange,
  passengerDocumentEndpoints,
  type PassengerDocumentKeys,
  useCreateInfantTravelDocumentMutation,
  useCreatePassengerTravelDocumentMutation,
  useDeleteInfantTravelDocumentMutation,
  useDeletePassengerTravelDocumentMutation,
  usePatchInfantTravelDocumentMutation,
  usePatchPassengerTravelDocumentMutation,
} from './passengerDocumentEndpoints';
export {
  type NewPassengerAddress,
  type PassengerAddressChange,
  type PassengerChange,
  passengerEndpoints,
  useLazyGetBookingPassengerByKeyQuery,
  usePatchBookingAddressMutation,
  usePatchBookingPassengerMutation,
  usePostBookingAddressMutation,
} from './passengerEndpoints';
export {
  type CardFields,
  type CardPayment,
  paymentEndpoints,
  useDeleteVoucherPaymentMutation,
  useLazyGetAvailablePaymentMethodsQuery,
  useLazyGetPaymentSettingsQuery,
  usePostPaymentMutation,
  usePostPaymentRefundMutation,
} from './paymentEndpoints';
export {
  type PrimaryContactBody,
  primaryContactEndpoints,
  useLazyGetBookingPrimaryContactQuery,
  usePatchBookingPrimaryContactMutation,
  usePutBookingPrimaryContactMutation,
} from './primaryContactEndpoints';
export {
  roleEndpoints,
  useLazyGetImpersonateRolesQuery,
  usePostImpersonateRolesMutation,
} from './roleEndpoints';
export {
  type AutomaticSeating,
  seatEndpoints,
  useLazyGetReserveFlightsSettingsQuery,
  useLazyGetSeatMapByJourneyQuery,
  usePostAutoSeatAssignmentMutation,
} from './seatEndpoints';
export { spreadRefund } from './spreadRefund';
export {
  type SsrAvailabilityRequest,
  ssrEndpoints,
  type SsrSale,
  useLazyPostBookingSsrsAvailabilityQuery,
  usePostBookingSsrMutation,
} from './ssrEndpoints';
export {
  stationEndpoints,
  useLazyGetStationQuery,
  useLazyGetTimeZoneQuery,
} from './stationEndpoints';
export {
  type NewTravelDocument,
  type TravelDocumentChange,
  travelDocumentEndpoints,
  useCreateTravelDocumentMutation,
  useDeleteTravelDocumentMutation,
  useLazyGetTravelDocumentsQuery,
  useUpdateTravelDocumentMutation,
} from './travelDocumentEndpoints';
