/*
 * A saved booking is looked up by record locator and name, and returned in the shape that the
 * graph schema describes. The resolver takes the booking from the world, not from the session, so
 * it works without a booking in state. `buildBookingResponse` produces a plain object, and GraphQL
 * picks the queried fields from it by name. `BOOKING_TYPES` is a part of the schema and cannot
 * stand alone: its enumerations and the `Decimal` scalar are declared in `schema.ts`. In return,
 * the trip types reuse `Journey` and `FlightIdentifier` from here.
 */
import { findBooking } from '../../../airline/find';
import { buildBookingResponse } from '../bookingResponse';
import { GRAPH } from '../responseFormat';
import type { Context } from './context';

/**
 * Mirrors `Input_BookingRequest`, and the two must be changed together, as nothing checks one
 * against the other. All three fields are non-null in the schema, so GraphQL rejects a query that
 * lacks one before the resolver runs.
 */
interface BookingRequest {
  recordLocator: string;
  firstName: string;
  lastName: string;
}

/**
 * These functions become part of the root value, so GraphQL calls them with the arguments first
 * and the context second. A name here must equal the name of a field of `Query`, or the field
 * resolves to null.
 */
export const bookingResolvers = {
  /** Returns the saved booking, without the unsaved changes of the session. */
  bookingsv2({ request }: { request: BookingRequest }, { world }: Context) {
    const { recordLocator, firstName, lastName } = request;
    // The last name goes before the first name here, unlike in the request. Both are strings, so
    // the compiler would not notice if they were swapped.
    const booking = findBooking(world, recordLocator, lastName, firstName);
    // An unknown booking is not an error: the field is nullable, so the client gets `bookingsv2:
    // null` and no entry in `errors`. `GRAPH` selects the response format for this API, while the
    // builder itself is shared code outside this folder.
    return booking ? buildBookingResponse(world, booking, GRAPH) : null;
  },
};

/** The fields of a booking that the app can query. To offer another field that `buildBookingResponse` returns, add it here. */
export const BOOKING_TYPES = /* GraphQL */ `
  input Input_BookingRequest {
    recordLocator: String!
    firstName: String!
    lastName: String!
  }

  type Booking {
    recordLocator: String
    currencyCode: String
    breakdown: Breakdown
    passengers: [PassengerEntry!]
    contacts: [ContactEntry!]
    journeys: [Journey!]
    comments: [Comment!]
  }

  type Breakdown {
    balanceDue: Decimal
    totalPoints: Decimal
  }

  type Comment {
    text: String
  }

  type Name {
    first: String
    middle: String
    last: String
  }

  type ContactEntry {
    key: String
    value: Contact
  }

  type Contact {
    contactTypeCode: String
    emailAddress: String
    name: Name
    phoneNumbers: [PhoneNumber!]
  }

  type PhoneNumber {
    type: PhoneNumberType
    number: String
  }

  type PassengerEntry {
    key: String
    value: Passenger
  }

  type Passenger {
    passengerKey: String
    customerNumber: String
    passengerTypeCode: String
    name: Name
    info: PassengerInfo
    program: Program
    fees: [Fee!]
    infant: Infant
    addresses: [Address!]
    travelDocuments: [TravelDocument!]
  }

  type PassengerInfo {
    gender: Gender
    dateOfBirth: String
  }

  type Program {
    levelCode: String
  }

  type Infant {
    name: Name
    gender: Gender
    dateOfBirth: String
    travelDocuments: [TravelDocument!]
  }

  type Address {
    lineOne: String
    lineTwo: String
    lineThree: String
    city: String
    provinceState: String
    postalCode: String
    countryCode: String
  }

  type TravelDocument {
    passengerTravelDocumentKey: String
    documentTypeCode: String
    number: String
    issuedByCode: String
    nationality: String
    birthCountry: String
    issuedDate: String
    expirationDate: String
    name: Name
  }

  type Fee {
    passengerFeeKey: String
    code: String
    type: FeeType
    note: String
    flightReference: String
    isConfirmed: Boolean
    serviceCharges: [ServiceCharge!]
  }

  type ServiceCharge {
    type: ChargeType
    code: String
    detail: String
    amount: Decimal
    currencyCode: String
  }

  type Designator {
    origin: String
    destination: String
    departure: String
    arrival: String
  }

  type FlightIdentifier {
    carrierCode: String
    identifier: String
    opSuffix: String
  }

  type Journey {
    journeyKey: String
    designator: Designator
    segments: [Segment!]
  }

  type Segment {
    segmentKey: String
    segmentType: SegmentTypes
    designator: Designator
    identifier: FlightIdentifier
    externalIdentifier: FlightIdentifier
    flightReference: String
    international: Boolean
    isConfirming: Boolean
    isStandby: Boolean
    isSeatmapViewable: Boolean
    changeReasonCode: ChangeReasonCodes
    fares: [Fare!]
    legs: [Leg!]
    passengerSegment: [PassengerSegmentEntry!]
  }

  type Fare {
    fareApplicationType: FareApplicationType
    productClass: String
    classOfService: String
  }

  type Leg {
    legKey: String
    designator: Designator
    legInfo: LegInfo
  }

  type LegInfo {
    departureTerminal: String
    arrivalTerminal: String
    operatingCarrier: String
  }

  type PassengerSegmentEntry {
    key: String
    value: PassengerSegment
  }

  type PassengerSegment {
    passengerKey: String
    liftStatus: LiftStatus
    ssrs: [BookedSsr!]
    seats: [Seat!]
  }

  type BookedSsr {
    passengerKey: String
    ssrKey: String
    ssrCode: String
    ssrNumber: Int
    count: Int
    note: String
    feeCode: String
    inBundle: Boolean
    market: FlownMarket
  }

  type FlownMarket {
    origin: String
    destination: String
    departureDate: String
    identifier: FlightIdentifier
  }

  type Seat {
    passengerKey: String
    unitKey: String
    unitDesignator: String
    compartmentDesignator: String
    departureStation: String
    arrivalStation: String
    isPending: Boolean
    crossReferenceSeatingPreference: String
  }
`;
