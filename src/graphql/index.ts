export { graphClient, GraphQLProvider } from './client/GraphQLProvider';
export { GraphNetworkError } from './client/reservationLink';
export { throwGraphError } from './client/throwGraphError';
export {
  type BookingQueryData,
  type BookingQueryVariables,
  GetBookingPassengerSeats,
  GetBookings,
} from './operations/bookings';
export { GetPaymentFees } from './operations/paymentFees';
export { documentsByText, gql } from './operations/registry';
export {
  GetMarketV2BusinessModel,
  PassengerTypeBusinessModel,
  SsrBusinessModel,
  SsrGroupBusinessModel,
} from './operations/resources';
export {
  type AddSeatRequest,
  DeleteSeats,
  type SeatVariables,
  SellSeats,
} from './operations/seats';
export { generateDeleteBookingSsrMutation } from './operations/ssrs';
export {
  GetTripInfoByLegSimpleV2,
  GetTripInfos,
  GetTripStatusByLegKeys,
  type TripInfoVariables,
  type TripOperationTimes,
  type TripStatus,
} from './operations/trips';
export {
  BookingMessageHistoryType,
  BookingPaymentStatus,
  ChangeReasonCodes,
  ChargeType,
  DepartureStatus,
  FareApplicationType,
  FeeType,
  FlightType,
  Gender,
  LegStatus,
  LiftStatus,
  PaymentMethodType,
  PhoneNumberType,
  SeatAssignmentMode,
  SegmentTypes,
  TravelLocationsRequired,
} from './schema/enumerations';
