/*
 * The GraphQL schema is assembled as one text, from the root types, the type definitions of each
 * module and enumerations generated from the airline's code tables. It is built once on import, so
 * an undefined or duplicate type stops the program at startup and not at the first query.
 */
import { buildSchema } from 'graphql';

import {
  CHANGE_REASONS,
  CHARGE_TYPES,
  FARE_APPLICATION_TYPES,
  FEE_TYPES,
  GENDERS,
  LIFT_STATUSES,
  PHONE_TYPES,
  SEGMENT_TYPES,
} from '../../../airline/codes';
import { BOOKING_TYPES } from './bookings';
import { CHANGE_TYPES } from './changes';
import { RESOURCE_TYPES } from './resources';
import { TRIP_TYPES } from './trips';

/**
 * Each field needs a resolver of the same name in `RESOLVERS`. `Date` and `Decimal` have no
 * parsing of their own, so resolvers must validate such values themselves.
 */
const ROOT_TYPES = /* GraphQL */ `
  type Query {
    bookingsv2(request: Input_BookingRequest!): Booking
    paymentFeeManual(request: Input_PaymentFeeRequest!, feeCode: String!): PaymentFee
    tripInformationSimple(request: Input_TripRequest!): [TripInformation!]
    tripInformationByLegSimplev2(request: Input_TripRequest!): [LegInformation!]
    tripInformationStatusv2(legKey: String): TripStatus
    resourceMarketsv2(query: Input_ResourceQuery!): Markets
    resourcePassengerTypes(query: Input_ResourceQuery!): PassengerTypes
    resourceSsrs(query: Input_ResourceQuery!): Ssrs
    resourceSsrGroups(query: Input_ResourceQuery!): SsrGroups
  }

  type Mutation {
    seatAddv2(passengerKey: String, unitKey: String, request: Input_AddSeatRequest): SeatAdded
    seatDelete(passengerKey: String, unitKey: String): Boolean
    ssrsDelete(ssrKey: String!): Boolean
  }

  scalar Date
  scalar Decimal
`;

export const SCHEMA = buildSchema(
  [
    ROOT_TYPES,
    BOOKING_TYPES,
    CHANGE_TYPES,
    TRIP_TYPES,
    RESOURCE_TYPES,
    buildEnumeration('ChangeReasonCodes', CHANGE_REASONS),
    buildEnumeration('ChargeType', CHARGE_TYPES),
    buildEnumeration('FareApplicationType', FARE_APPLICATION_TYPES),
    buildEnumeration('FeeType', FEE_TYPES),
    buildEnumeration('Gender', GENDERS),
    buildEnumeration('LiftStatus', LIFT_STATUSES),
    buildEnumeration('PhoneNumberType', PHONE_TYPES),
    buildEnumeration('SegmentTypes', SEGMENT_TYPES),
  ].join('\n'),
);

/**
 * Only the keys matter: `{ A: 1, B: 2 }` gives "enum Name { A B }". Responses must therefore
 * contain the key, not the number behind it.
 */
function buildEnumeration(name: string, codes: object): string {
  return `enum ${name} { ${Object.keys(codes).join(' ')} }`;
}
