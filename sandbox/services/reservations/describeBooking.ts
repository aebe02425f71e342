/*
 * Turns a booking into the nested description that a client receives, from journeys through
 * segments and legs down to fares, extras, seats and payments. `describeBooking` bundles the
 * world, the booking and the form into one subject and passes it down, so each part can look up
 * flights, the clock or the currency. Segments hold only a flight key, and the times, stations and
 * terminals are looked up in the schedule. The small helpers for designators, identifiers and
 * markets are exported, so other descriptions can write flights the same way.
 */
import { balanceOf, journeyPoints } from '../../airline/amounts';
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
  findFlight,
  type Flight,
  flightReference,
  isInternational,
} from '../../airline/schedule';
import { seatProperties, unitKey } from '../../airline/seats';
import type { World } from '../../airline/world';
import { describeCharge, describeContact, describePassenger } from './describePassenger';
import type { Form } from './form';

/** What every part of the description may have to look up. */
interface Subject {
  world: World;
  booking: Booking;
  /**
   * Coded values go through its `code` and lists of key and value pairs through its `keyed`, so
   * how both look is decided there and not in the functions below.
   */
  form: Form;
}

/**
 * Journeys appear twice: under `breakdown` with only their points, keyed by journey, and in full
 * as a plain list.
 */
export function describeBooking(world: World, booking: Booking, form: Form) {
  const subject = { world, booking, form };
  const { recordLocator, currencyCode, bookedDate, expirationDate } = booking;
  return {
    recordLocator,
    currencyCode,
    bookingKey: `B-${recordLocator}`,
    info: { bookedDate, expirationDate },
    breakdown: {
      ...balanceOf(booking),
      journeys: form.keyed(
        booking.journeys.map(journey => [
          journey.journeyKey,
          { totalPoints: journeyPoints(booking, journey) },
        ]),
      ),
    },
    comments: booking.comments.map(text => ({ text })),
    contacts: form.keyed(
      booking.contacts.map(contact => [contact.typeCode, describeContact(form, contact)]),
    ),
    passengers: form.keyed(
      booking.passengers.map(passenger => [
        passenger.passengerKey,
        describePassenger(form, currencyCode, passenger),
      ]),
    ),
    journeys: booking.journeys.map(journey => describeJourney(subject, journey)),
    locators: { recordLocators: booking.partnerLocators },
    payments: booking.payments.map(payment => describePayment(subject, payment)),
  };
}

/**
 * Names its four fields rather than passing the flight on, so that a field added to `Flight` does
 * not slip into the answer.
 */
export function describeDesignator({ origin, destination, departure, arrival }: Flight) {
  return { origin, destination, departure, arrival };
}

/** The first departure and the last arrival. */
export function describeRoute(flights: readonly Flight[]) {
  // Relies on the flights being in travel order. A flight from A to B followed by one from B to C
  // reads as A to C; a single flight serves as both ends, and an empty list leaves all four
  // undefined.
  return {
    origin: flights[0]?.origin,
    departure: flights[0]?.departure,
    destination: flights.at(-1)?.destination,
    arrival: flights.at(-1)?.arrival,
  };
}

export function describeIdentifier({ carrierCode, number }: Flight) {
  return { identifier: number, carrierCode, opSuffix: null };
}

/** The flight or flights that an extra belongs to. */
export function describeMarket(flights: readonly Flight[]) {
  const { origin, destination, departure } = describeRoute(flights);
  // Only the first flight lends its number, even where the market spans a connection. The guard
  // leaves the identifier undefined for an empty list.
  const identifier = flights[0] && describeIdentifier(flights[0]);
  return { origin, destination, departureDate: departure, identifier };
}

/**
 * `flightKeyOfLeg` undoes this, so the prefix has to change in both places together.
 */
export function legKeyOf({ key }: Flight): string {
  return `L-${key}`;
}

export function flightKeyOfLeg(legKey: string): string {
  // Anchored to the start, so an `L-` further on in the key survives, and a key without the prefix
  // comes back unchanged.
  return legKey.replace(/^L-/, '');
}

function describeJourney(subject: Subject, { journeyKey, segments }: Journey) {
  const { world, form } = subject;
  const flights = segments.map(({ flightKey }) => findFlight(world.schedule, flightKey));
  // Two segments give `Connect` with 1 stop, and one gives `NonStop` with 0.
  return {
    journeyKey,
    flightType: form.code(FLIGHT_TYPES, segments.length > 1 ? 'Connect' : 'NonStop'),
    stops: segments.length - 1,
    designator: describeRoute(flights),
    segments: segments.map(segment => describeSegment(subject, segment)),
  };
}

function describeSegment(subject: Subject, segment: Segment) {
  const { world, form } = subject;
  const flight = findFlight(world.schedule, segment.flightKey);
  // Each segment has exactly one leg, built from the same flight, so their designators agree.
  // `isConfirming` is true until the segment is saved.
  return {
    segmentKey: segment.segmentKey,
    designator: describeDesignator(flight),
    identifier: describeIdentifier(flight),
    externalIdentifier: null,
    segmentType: form.code(SEGMENT_TYPES, segment.type),
    international: isInternational(flight),
    flightReference: flightReference(flight.key),
    isConfirming: !segment.isSaved,
    isStandby: segment.isStandby,
    changeReasonCode: form.code(CHANGE_REASONS, segment.changeReason),
    legs: [describeLeg(subject, flight)],
    fares: describeFares(subject, segment),
    passengerSegment: form.keyed(
      segment.passengers.map(passenger => [
        passenger.passengerKey,
        describePassengerSegment(subject, flight, passenger),
      ]),
    ),
  };
}

function describeLeg({ world, form }: Subject, flight: Flight) {
  // Depends on the world's clock, so the same flight can be described differently later on. The
  // status `Default` is expressed by leaving `operationsInfo` null.
  const status = departureStatus(flight, world.clock.now());
  return {
    legKey: legKeyOf(flight),
    designator: describeDesignator(flight),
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

function describeFares({ booking, form }: Subject, { fares }: Segment) {
  // `applicationType` is taken out of the spread because it goes out under another name and as a
  // code; the remaining fields of the fare pass through unchanged.
  return fares.map(({ applicationType, passengerFares, ...fare }) => ({
    ...fare,
    fareApplicationType: form.code(FARE_APPLICATION_TYPES, applicationType),
    passengerFares: passengerFares.map(({ passengerType, charges }) => ({
      passengerType,
      serviceCharges: charges.map(charge => describeCharge(form, booking.currencyCode, charge)),
    })),
  }));
}

function describePassengerSegment(
  { booking, form }: Subject,
  flight: Flight,
  { passengerKey, liftStatus, bundleCode, seat, ssrs }: PassengerSegment,
) {
  const market = describeMarket([flight]);
  // `hasInfant` is looked up among the booking's passengers, as the infant is recorded there.
  // `ssrNumber` is the place in the list counted from 1, so removing an earlier extra renumbers
  // those after it. The seat, of which there is at most one, becomes a list of one or none.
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
          seatProperties(flight.aircraft, designator).map(property => [property, 'TRUE']),
        ),
      },
    })),
  };
}

function describePayment({ booking, form }: Subject, payment: Payment) {
  const { paymentKey, methodCode, parentKey, tellsParent, amount, createdDate } = payment;
  // Loyalty payments carry no currency, so all three currency fields below are null for them.
  const currencyCode = payment.type === 'Loyalty' ? null : booking.currencyCode;
  // The collected and quoted amounts repeat the amount itself. A refund names its parent only if
  // `tellsParent` is set; otherwise `parentPaymentId` is null even though the parent is known.
  return {
    paymentKey,
    code: methodCode,
    accountId: 0,
    createdDate,
    status: form.code(PAYMENT_STATUSES, payment.status),
    type: form.code(PAYMENT_TYPES, payment.type),
    details: {
      accountNumberId: paymentNumber(booking, paymentKey),
      parentPaymentId: parentKey && tellsParent ? paymentNumber(booking, parentKey) : null,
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

/** Refunds name their payment by its place in the booking. */
function paymentNumber({ payments }: Booking, paymentKey: string): number {
  // Counts from 1, so the second payment is number 2, and an unknown key gives 0. The numbers hold
  // only while the payments keep their order.
  return 1 + payments.findIndex(payment => payment.paymentKey === paymentKey);
}
