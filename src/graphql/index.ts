export { graphClient } from './client/graphClient';
export { GraphNetworkError } from './client/reservationLink';
export { GraphRefusal, throwGraphError } from './client/throwGraphError';
export {
  type BookingQueryData,
  type BookingQueryVariables,
  GetBookingPassengerSeats,
  GetBookings,
} from './operations/bookingOperations';
export { GetPaymentFees } from './operations/paymentFeeOperations';
export {
  GetMarketV2BusinessModel,
  PassengerTypeBusinessModel,
  SsrBusinessModel,
  SsrGroupBusinessModel,
} from './operations/resourceOperations';
export { type AddSeatRequest, DeleteSeats, SellSeats } from './operations/seatOperations';
export { generateDeleteBookingSsrMutation } from './operations/ssrOperations';
export {
  GetTripInfoByLegSimpleV2,
  GetTripInfos,
  GetTripStatusByLegKeys,
  type TripInfoVariables,
} from './operations/tripOperations';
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
  OperationsFlightType,
  PaymentMethodType,
  PhoneNumberType,
  SeatAssignmentMode,
  SegmentTypes,
  TravelLocationsRequired,
} from './schema/enumerations';
