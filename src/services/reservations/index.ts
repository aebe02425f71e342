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
} from './account';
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
} from './bookings';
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
} from './checkIn';
export {
  fareRuleEndpoints,
  type FareRulesRequest,
  useLazyGetCategory50FareRulesQuery,
} from './fareRules';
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
} from './passengerDocuments';
export {
  type NewPassengerAddress,
  type PassengerAddressChange,
  type PassengerChange,
  passengerEndpoints,
  useLazyGetBookingPassengerByKeyQuery,
  usePatchBookingAddressMutation,
  usePatchBookingPassengerMutation,
  usePostBookingAddressMutation,
} from './passengers';
export {
  type CardFields,
  type CardPayment,
  paymentEndpoints,
  useDeleteVoucherPaymentMutation,
  useLazyGetAvailablePaymentMethodsQuery,
  useLazyGetPaymentSettingsQuery,
  usePostPaymentMutation,
  usePostPaymentRefundMutation,
} from './payments';
export {
  type PrimaryContactBody,
  primaryContactEndpoints,
  useLazyGetBookingPrimaryContactQuery,
  usePatchBookingPrimaryContactMutation,
  usePutBookingPrimaryContactMutation,
} from './primaryContact';
export {
  roleEndpoints,
  useLazyGetImpersonateRolesQuery,
  usePostImpersonateRolesMutation,
} from './roles';
export {
  type AutomaticSeating,
  seatEndpoints,
  useLazyGetReserveFlightsSettingsQuery,
  useLazyGetSeatMapByJourneyQuery,
  usePostAutoSeatAssignmentMutation,
} from './seats';
export { spreadRefund } from './spreadRefund';
export {
  type SsrAvailabilityRequest,
  ssrEndpoints,
  type SsrSale,
  useLazyPostBookingSsrsAvailabilityQuery,
  usePostBookingSsrMutation,
} from './ssrs';
export { stationEndpoints, useLazyGetStationQuery, useLazyGetTimeZoneQuery } from './stations';
export {
  type NewTravelDocument,
  type TravelDocumentChange,
  travelDocumentEndpoints,
  useCreateTravelDocumentMutation,
  useDeleteTravelDocumentMutation,
  useLazyGetTravelDocumentsQuery,
  useUpdateTravelDocumentMutation,
} from './travelDocuments';
