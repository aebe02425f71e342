/*
 * Turns a booking into its response, combined with flight data from the schedule and the status at
 * the current time. The work goes down from the booking through its journeys and segments to the
 * legs, with one context passed along. Codes and keyed collections go through `form`, so the
 * builders do not depend on how these are written. The small builders for designators, identifiers
 * and markets are exported, so that other responses can describe flights in the same way.
 */
import { getBalance, getJourneyPoints } from '../../airline/amounts';
import type { Booking, Journey, PassengerSegment, Payment, Segment } from '../../airline/booking';
import {
  CHANGE_REASONS,
  DEPARTURE_STATUSES,
  FARE_APPLICATION_TYPES,
  FLIGHT_TYPES,
  LIFT_STATUSES,
  PAYMENT_STATUSES,
  PAYMENT_TYPES,
  SEGMENT_TYPES,
} from '../../airline/codes';
import {
  departureStatus,
  type Flight,
  flightReference,
  getFlight,
  isInternational,
} from '../../airline/schedule';
import { getSeatProperties, unitKey } from '../../airline/seats';
import type { World } from '../../airline/world';
import {
  buildChargeResponse,
  buildContactResponse,
  buildPassengerResponse,
} from './passengerResponse';
import type { ResponseFormat } from './responseFormat';

/** What is needed to build each part of the response. */
interface BookingContext {
  world: World;
  booking: Booking;
  form: ResponseFormat;
}

/**
 * Keyed parts are handed to `form` as pairs of key and value, whereas journeys and payments are
 * plain lists in the order of the booking. The points in the breakdown use the same `journeyKey`
 * as the journeys, so a reader can match them.
 */
export function buildBookingResponse(world: World, booking: Booking, form: ResponseFormat) {
  const context = { world, booking, form };
  const { recordLocator, currencyCode, bookedDate, expirationDate } = booking;
  return {
    recordLocator,
    currencyCode,
    bookingKey: `B-${recordLocator}`,
    info: { bookedDate, expirationDate },
    breakdown: {
      ...getBalance(booking),
      journeys: form.keyed(
        booking.journeys.map(journey => [
          journey.journeyKey,
          { totalPoints: getJourneyPoints(booking, journey) },
        ]),
      ),
    },
    comments: booking.comments.map(text => ({ text })),
    contacts: form.keyed(
      booking.contacts.map(contact => [contact.typeCode, buildContactResponse(form, contact)]),
    ),
    passengers: form.keyed(
      booking.passengers.map(passenger => [
        passenger.passengerKey,
        buildPassengerResponse(form, currencyCode, passenger),
      ]),
    ),
    journeys: booking.journeys.map(journey => buildJourneyResponse(context, journey)),
    locators: { recordLocators: booking.partnerLocators },
    payments: booking.payments.map(payment => buildPaymentResponse(context, payment)),
  };
}

export function buildDesignator({ origin, destination, departure, arrival }: Flight) {
  return { origin, destination, departure, arrival };
}

/** The first departure and the last arrival. */
export function buildRouteDesignator(flights: readonly Flight[]) {
  // For flights from A to B and from B to C, this gives origin A and destination C. With a single
  // flight both ends come from it, and with none all four fields are undefined.
  return {
    origin: flights[0]?.origin,
    departure: flights[0]?.departure,
    destination: flights.at(-1)?.destination,
    arrival: flights.at(-1)?.arrival,
  };
}

export function buildFlightIdentifier({ carrierCode, number }: Flight) {
  return { identifier: number, carrierCode, opSuffix: null };
}

/** The flight or flights that an extra belongs to. */
export function buildMarket(flights: readonly Flight[]) {
  const { origin, destination, departure } = buildRouteDesignator(flights);
  // Only the first flight is identified, even if the destination is that of a later one. Without
  // flights this stays undefined instead of failing.
  const identifier = flights[0] && buildFlightIdentifier(flights[0]);
  return { origin, destination, departureDate: departure, identifier };
}

/**
 * `getFlightKeyOfLeg` removes this prefix again, so the two must change together.
 */
export function getLegKey({ key }: Flight): string {
  return `L-${key}`;
}

export function getFlightKeyOfLeg(legKey: string): string {
  // The anchor limits this to the start, so an "L-" inside the key survives. A key without the
  // prefix is returned unchanged.
  return legKey.replace(/^L-/, '');
}

function buildJourneyResponse(context: BookingContext, { journeyKey, segments }: Journey) {
  const { world, form } = context;
  // Each segment has one flight, and the order of the segments sets the ends of the route. Two
  // segments give "Connect" with 1 stop, and one gives "NonStop" with 0.
  const flights = segments.map(({ flightKey }) => getFlight(world.schedule, flightKey));
  return {
    journeyKey,
    flightType: form.code(FLIGHT_TYPES, segments.length > 1 ? 'Connect' : 'NonStop'),
    stops: segments.length - 1,
    designator: buildRouteDesignator(flights),
    segments: segments.map(segment => buildSegmentResponse(context, segment)),
  };
}

/**
 * A segment has a single leg, built from the same flight, so both have the same designator.
 * `isConfirming` is the reverse of `isSaved`: it is true until the segment is saved.
 */
function buildSegmentResponse(context: BookingContext, segment: Segment) {
  const { world, form } = context;
  const flight = getFlight(world.schedule, segment.flightKey);
  return {
    segmentKey: segment.segmentKey,
    designator: buildDesignator(flight),
    identifier: buildFlightIdentifier(flight),
    externalIdentifier: null,
    segmentType: form.code(SEGMENT_TYPES, segment.type),
    international: isInternational(flight),
    flightReference: flightReference(flight.key),
    isConfirming: !segment.isSaved,
    isStandby: segment.isStandby,
    changeReasonCode: form.code(CHANGE_REASONS, segment.changeReason),
    legs: [buildLegResponse(context, flight)],
    fares: buildFareResponses(context, segment),
    passengerSegment: form.keyed(
      segment.passengers.map(passenger => [
        passenger.passengerKey,
        buildPassengerSegmentResponse(context, flight, passenger),
      ]),
    ),
  };
}

function buildLegResponse({ world, form }: BookingContext, flight: Flight) {
  // Computed from the clock for each response, so the same booking can give another status later.
  // "Default" is sent as no operations info at all, not as a code.
  const status = departureStatus(flight, world.clock.now());
  return {
    legKey: getLegKey(flight),
    designator: buildDesignator(flight),
    flightReference: flightReference(flight.key),
    operationsInfo:
      status === 'Default' ? null : { departureStatus: form.code(DEPARTURE_STATUSES, status) },
    legInfo: {
      departureTerminal: flight.departureTerminal,
      arrivalTerminal: flight.arrivalTerminal,
      operatingCarrier: flight.carrierCode,
    },
  };
}

function buildFareResponses({ booking, form }: BookingContext, { fares }: Segment) {
  // Takes out the two fields that need conversion and spreads the rest as it is. Any field added
  // to a fare therefore appears in the response too.
  return fares.map(({ applicationType, passengerFares, ...fare }) => ({
    ...fare,
    fareApplicationType: form.code(FARE_APPLICATION_TYPES, applicationType),
    passengerFares: passengerFares.map(({ passengerType, charges }) => ({
      passengerType,
      serviceCharges: charges.map(charge =>
        buildChargeResponse(form, booking.currencyCode, charge),
      ),
    })),
  }));
}

/**
 * Extras and seats report saving in opposite ways: `isConfirmed` is true once an extra is saved,
 * and `isPending` is true until a seat is. `ssrNumber` is the position in the list from 1, so it
 * shifts when an earlier extra is removed. The seats are a list of one or none, because a
 * passenger has at most one per flight.
 */
function buildPassengerSegmentResponse(
  { booking, form }: BookingContext,
  flight: Flight,
  { passengerKey, liftStatus, bundleCode, seat, ssrs }: PassengerSegment,
) {
  // Shared by all extras of the segment, since they belong to the same single flight.
  const market = buildMarket([flight]);
  return {
    passengerKey,
    liftStatus: form.code(LIFT_STATUSES, liftStatus),
    bundleCode,
    hasInfant: booking.passengers.some(it => it.passengerKey === passengerKey && it.infant),
    ssrs: ssrs.map(({ ssrKey, code, note, feeCode, isInBundle, isSaved }, index) => ({
      passengerKey,
      ssrKey,
      ssrCode: code,
      ssrNumber: index + 1,
      count: 1,
      note,
      feeCode,
      inBundle: isInBundle,
      isConfirmed: isSaved,
      market,
    })),
    seats: (seat ? [seat] : []).map(({ designator, isSaved }) => ({
      passengerKey,
      unitKey: unitKey(flight.key, designator),
      unitDesignator: designator,
      compartmentDesignator: 'Y',
      departureStation: flight.origin,
      arrivalStation: flight.destination,
      isPending: !isSaved,
      crossReferenceSeatingPreference: null,
      seatInformation: {
        propertyList: form.keyed(
          getSeatProperties(flight.aircraft, designator).map(property => [property, 'TRUE']),
        ),
      },
    })),
  };
}

function buildPaymentResponse({ booking, form }: BookingContext, payment: Payment) {
  const { paymentKey, methodCode, parentKey, revealsParent, amount, createdDate } = payment;
  // Loyalty payments have no currency, so all three currency fields are null for them. The others
  // use the booking's currency.
  const currencyCode = payment.type === 'Loyalty' ? null : booking.currencyCode;
  // The parent's number is sent only if the payment has a parent and `revealsParent` is set;
  // otherwise it is null. The same amount is reported as paid, collected and quoted.
  return {
    paymentKey,
    code: methodCode,
    accountId: 0,
    createdDate,
    status: form.code(PAYMENT_STATUSES, payment.status),
    type: form.code(PAYMENT_TYPES, payment.type),
    details: {
      accountNumberId: getPaymentNumber(booking, paymentKey),
      parentPaymentId: parentKey && revealsParent ? getPaymentNumber(booking, parentKey) : null,
      accountName: payment.accountName,
      accountNumber: payment.accountNumber,
      expirationDate: payment.expirationDate,
      text: null,
      installments: 1,
      binRange: 0,
    },
    amounts: {
      amount,
      currencyCode,
      collected: amount,
      collectedCurrencyCode: currencyCode,
      quoted: amount,
      quotedCurrencyCode: currencyCode,
    },
  };
}

/** Refunds refer to their payment by its position in the booking, from 1. */
function getPaymentNumber({ payments }: Booking, paymentKey: string): number {
  // The first payment has number 1, and a key that is not in the list gives 1 + -1 = 0. The
  // numbers hold only while the order of the payments stays the same.
  return 1 + payments.findIndex(payment => payment.paymentKey === paymentKey);
}
