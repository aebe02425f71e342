/*
 * Turns the charges of a booking into the items of the cart's lists. Fares come from the journeys
 * and are repeated for each passenger of a type, while fees come from the passengers and their
 * infants. Both are first compared with their counterparts in the snapshot, if there is one, so
 * that unchanged charges drop out. Each remaining charge is given a list and becomes a line with a
 * count of 1, and collectLines then merges equal lines. Nothing is written back to the booking or
 * the snapshot.
 */
import { isSameAmount, signOfAmount } from '../amounts/compareAmounts';
import type { BookingSnapshot } from '../bookings/bookingSnapshot';
import type { Booking } from '../records/booking';
import type { BookingJourney } from '../records/bookingJourney';
import type { BookingPassenger, PassengerFee } from '../records/bookingPassenger';
import type { ServiceCharge } from '../records/serviceCharge';
import type { ShoppingCart, ShoppingCartBreakdownItem } from '../records/shoppingCart';
import { type BreakdownLine, collectLines } from './breakdownLines';
import {
  type BreakdownList,
  getListOfFareCharge,
  getListOfFeeCharge,
  getListOfInfantFeeCharge,
} from './breakdownLists';
import { getServiceChargesDelta } from './chargeDifference';
import { getAdjustedAmount } from './chargeItems';
import { type FeeChange, getFeeChanges } from './feeChanges';

export type CartBreakdown = Pick<ShoppingCart, BreakdownList>;

/** Lists what the booking costs. With a snapshot, lists only what has changed since the snapshot. */
export function generateShoppingCartBreakdown(
  booking: Booking,
  snapshot?: BookingSnapshot,
): CartBreakdown {
  return collectLines([
    ...generateBreakdownFromJourneys(booking, snapshot),
    ...generateBreakdownFromPassengers(booking, snapshot),
  ]);
}

function generateBreakdownFromJourneys(
  booking: Booking,
  snapshot: BookingSnapshot | undefined,
): BreakdownLine[] {
  const { journeys, passengers } = booking;
  // Passengers of one type pay the same fare, so the difference is worked out once for each type.
  const passengerTypes = new Set(passengers.map(passenger => passenger.passengerTypeCode));
  return journeys.flatMap(journey => {
    // A journey without a match in the snapshot has no earlier charges and is listed at its full
    // price.
    const earlier = findCommittedJourney(snapshot, journey.journeyKey);
    const chargesByType = new Map(
      [...passengerTypes].map(type => [
        type,
        getServiceChargesDelta(getChargesOfType(journey, type), getChargesOfType(earlier, type)),
      ]),
    );
    // Two adults with a fare of 100 give two equal lines here, which collectLines counts as 2 x
    // 100.
    return passengers.flatMap(passenger =>
      (chargesByType.get(passenger.passengerTypeCode) ?? []).flatMap(charge =>
        getFareChargeLine(charge, passenger, journey),
      ),
    );
  });
}

/**
 * A missing key must not match, or two journeys without keys would be taken for the same one.
 */
const findCommittedJourney = (
  snapshot: BookingSnapshot | undefined,
  journeyKey: string | undefined,
) => snapshot?.committedSnapshot.journeys.find(it => journeyKey && it.journeyKey === journeyKey);

/** What one passenger of the type pays for the flights. */
const getChargesOfType = (journey: BookingJourney | undefined, type: string | undefined) =>
  (journey?.segments ?? [])
    .flatMap(segment => segment.fares)
    .flatMap(fare => fare.passengerFares ?? [])
    .filter(fare => fare.passengerType === type)
    .flatMap(fare => fare.serviceCharges ?? []);

/**
 * The details decide how collectLines groups the line: with a passenger type, it is counted across
 * passengers, and with only a passenger key, it stays with that passenger. The fare code and class
 * come from the first fare of the first segment.
 */
function getFareChargeLine(
  charge: ServiceCharge,
  { passengerKey, passengerTypeCode: passengerType }: BookingPassenger,
  { journeyKey, segments }: BookingJourney,
): BreakdownLine[] {
  const list = getListOfFareCharge(charge);
  if (list !== 'faresBreakdown') return getLine(list, charge, { passengerKey, forInfant: false });
  const { fareBasisCode: fareCode, classOfService } = segments[0]?.fares[0] ?? {};
  return getLine(list, charge, { passengerType, journeyKey, fareCode, classOfService });
}

function generateBreakdownFromPassengers(
  booking: Booking,
  snapshot: BookingSnapshot | undefined,
): BreakdownLine[] {
  const journeyKeys = getJourneyKeysByFlight(booking, snapshot);
  // Leaves out fees for flights that are in none of the journeys. It asks for the flight and not
  // for its journey key, because that key may be undefined.
  const isOfJourney = ({ fee }: FeeChange) => journeyKeys.has(fee.flightReference ?? '');
  return booking.passengers.flatMap(passenger => {
    const { passengerKey, fees, infant } = passenger;
    // As with journeys, passengers without a key are not matched. Their fees then count as new.
    const earlier = snapshot?.committedSnapshot.passengers.find(
      it => passengerKey && it.passengerKey === passengerKey,
    );
    const changes = getFeeChanges(fees, earlier?.fees ?? []);
    // Infant fees are compared separately, so they never offset the fees of the passenger.
    const infantChanges = getFeeChanges(infant?.fees ?? [], earlier?.infant?.fees ?? []);
    return [
      ...changes.filter(isOfJourney).flatMap(({ fee, charges }) => {
        const journeyKey = journeyKeys.get(fee.flightReference ?? '');
        return charges.flatMap(charge => getFeeChargeLine(charge, fee, passenger, journeyKey));
      }),
      ...infantChanges
        .filter(isOfJourney)
        .flatMap(({ charges }) => charges)
        .flatMap(charge => getInfantFeeChargeLine(charge, passenger)),
    ];
  });
}

/** Journey keys by flight reference. Fees without a flight reference belong to the first journey. */
function getJourneyKeysByFlight(booking: Booking, snapshot: BookingSnapshot | undefined) {
  const journeyKeys = new Map<string, string | undefined>();
  for (const { journeyKey, segments } of booking.journeys) {
    const earlier = findCommittedJourney(snapshot, journeyKey);
    // The map is empty only for the first journey, since this entry fills it at once.
    if (journeyKeys.size === 0) journeyKeys.set('', journeyKey);
    // The earlier flights are included so that a fee for a flight since replaced in the same
    // journey still finds its journey, for example to list its credit.
    for (const segment of [...segments, ...(earlier?.segments ?? [])]) {
      for (const { flightReference } of [segment, ...segment.legs]) {
        // Skipping empty references keeps the entry for fees without a flight.
        if (flightReference) journeyKeys.set(flightReference, journeyKey);
      }
    }
  }
  return journeyKeys;
}

function getFeeChargeLine(
  charge: ServiceCharge,
  { code: fareCode, ssrCode, type }: PassengerFee,
  { passengerKey, passengerTypeCode: passengerType }: BookingPassenger,
  journeyKey: string | undefined,
): BreakdownLine[] {
  const list = getListOfFeeCharge(charge, type);
  // A charge of an unknown type gets no line, unlike in a fare, where it goes to the others.
  if (!list) return [];
  if (list !== 'faresBreakdown') {
    return getLine(list, charge, { passengerKey, ssrCode, forInfant: false });
  }
  // The type of the fee replaces the type of the charge in the item, and the code of the fee
  // serves as its fare code.
  return getLine(list, charge, { passengerType, journeyKey, fareCode, type });
}

/** Lists charges for infants, but leaves out their credits. */
function getInfantFeeChargeLine(charge: ServiceCharge, { passengerKey }: BookingPassenger) {
  // A removed infant fee of 15 arrives here as -15 and is dropped, as is an amount of 0.
  if (signOfAmount(getAdjustedAmount(charge)) <= 0) return [];
  return getLine(getListOfInfantFeeCharge(charge), charge, { passengerKey, forInfant: true });
}

/** Returns no line for a charge without an amount, or for a free fare. */
function getLine(
  list: BreakdownList,
  charge: ServiceCharge,
  details: Partial<ShoppingCartBreakdownItem>,
): BreakdownLine[] {
  const { code, currencyCode, detail, ticketCode, type } = charge;
  const amount = getAdjustedAmount(charge);
  const isFreeFare = list === 'faresBreakdown' && isSameAmount(amount, 0);
  // This reads the amount of the charge itself, because getAdjustedAmount turns a missing amount
  // into 0. Outside the fares, an amount of 0 still gets a line, such as a free seat.
  if (charge.amount === undefined || isFreeFare) return [];
  // The details come last so that they can override the type taken from the charge.
  const item = {
    amount,
    count: 1,
    currencyCode,
    description: detail,
    feeCode: code,
    ticketCode,
    type,
    ...details,
  };
  return [{ list, item }];
}
