/*
 * Builds the seat state of each chosen passenger on each flight, by combining the session's
 * booking with the saved and the settled one. Every segment is first paired with its saved
 * counterpart and its seat map. The passenger's record then receives the committed seat and its
 * costs, and `withSeat` adds the selected seat and its price. `withSeat` relies on the committed
 * seat being in the record already, and it also serves for later changes of the selection.
 */
import { signOfAmount } from '../amounts/compareAmounts';
import { getFeesOnFlight } from '../bags/ancillarySelections';
import { isDiscount, sumCharges } from '../cart/chargeItems';
import { isSeatFee } from '../cart/seatAdjustment';
import { PET_SSR_CODE, SEAT_RESTRICTED_SSRS } from '../codes/ssrs';
import { ChargeType } from '../enumerations/charges';
import { mapStringTypeToPassengerType } from '../enumerations/passengers';
import { PassengerSeatFeeType, PassengerSSRService } from '../enumerations/seats';
import type { Booking } from '../records/booking';
import type { BookingJourney, BookingSegment } from '../records/bookingJourney';
import type { BookingPassenger } from '../records/bookingPassenger';
import type { SeatMap } from '../records/seatMap';
import type { PassengerSeatState, SeatRecords } from '../records/seatSelection';
import { isNullOrUndefinedOrEmptyObject } from '../utilities/values';
import { getCurrentFareBundle } from './fareBundles';
import { getPrice } from './seatFees';
import { findBookedSeat, findPassengerSegment, findSsrCodes } from './seatSelection';
import { findSeatMap, listSeats } from './seatUnits';

interface SeatsOfBooking {
  /** The session's booking. */
  booking: Booking;
  /**
   * Supplies the committed seats and `savedSeatCost`. Its seats may still be unpaid, so that cost
   * can exceed `paidSeatCost`.
   */
  savedBooking: Booking;
  /** The booking as far as it is paid. */
  settledBooking: Booking;
  seatMaps: readonly SeatMap[];
  /** The passengers whose seats are chosen. */
  passengerKeys: readonly string[];
}

export function getPassengerSeatsFromBooking({
  booking,
  savedBooking,
  settledBooking,
  seatMaps,
  passengerKeys,
}: SeatsOfBooking): SeatRecords {
  // The records follow the order of the booking's passengers, not that of `passengerKeys`.
  const passengers = booking.passengers.filter(({ passengerKey = '' }) =>
    passengerKeys.includes(passengerKey),
  );
  const flights = booking.journeys.flatMap(journey =>
    journey.segments.map(segment => ({
      segment,
      savedSegment: findSavedSegment(savedBooking, journey, segment),
      savedBooking,
      settledBooking,
      seatMap: findSeatMap(seatMaps, segment),
    })),
  );
  return Object.fromEntries(
    flights.flatMap(flight => {
      const { segmentKey } = flight.segment;
      // The records are keyed by segment, so a segment without a key gets no entry.
      if (!segmentKey) return [];
      return [[segmentKey, passengers.map(passenger => getPassengerSeatState(passenger, flight))]];
    }),
  );
}

/**
 * Undefined for a new flight, and for the same flight with a new fare. The old seats are then credited separately, and do not
 * reduce the price of the new ones.
 */
function findSavedSegment(
  { journeys }: Booking,
  { journeyKey }: BookingJourney,
  { segmentKey, isConfirming }: BookingSegment,
): BookingSegment | undefined {
  if (isConfirming) return undefined;
  // Both keys must match. A segment in a journey that the saved booking lacks is treated like one
  // on a new flight.
  return journeys
    .find(journey => journey.journeyKey === journeyKey)
    ?.segments.find(segment => segment.segmentKey === segmentKey);
}

interface Flight {
  segment: BookingSegment;
  savedSegment?: BookingSegment;
  savedBooking: Booking;
  settledBooking: Booking;
  seatMap?: SeatMap;
}

function getPassengerSeatState(passenger: BookingPassenger, flight: Flight): PassengerSeatState {
  const { segment, seatMap } = flight;
  const { passengerKey = '', name, infant, passengerTypeCode } = passenger;
  // An infant may be recorded on the passenger or on their part of the segment. Either is enough
  // to affect the passenger type.
  const hasInfant =
    !isNullOrUndefinedOrEmptyObject(infant) ||
    !!findPassengerSegment(segment, passengerKey)?.hasInfant;
  const restrictions = findSsrCodes(segment, passengerKey, SEAT_RESTRICTED_SSRS);
  const inStateSeat = findBookedSeat(segment, passengerKey);
  // The committed seat and the fare bundle must be in place before `withSeat` runs, because it
  // passes this record to `getPrice` and compares the seat with `committedUnitKey`.
  const unseated: PassengerSeatState = {
    passengerKey,
    firstName: name?.first ?? '',
    lastName: name?.last ?? '',
    passengerType: mapStringTypeToPassengerType(passengerTypeCode, hasInfant),
    inStateUnitKey: inStateSeat?.unitKey,
    ...getCommittedSeat(passenger, flight),
    fareBundleType: getCurrentFareBundle(segment, passengerKey),
    isAvailable: restrictions.length === 0,
    ssrServices: getSsrServices(restrictions),
  };
  const seated = withSeat(unseated, inStateSeat?.unitKey, seatMap);
  // `inStateSeatFee` keeps the fee of the seat with which the selection starts. Later calls of
  // `withSeat` replace `seatFee` but copy this field unchanged.
  return {
    ...seated,
    // Without a seat map, `withSeat` finds no designator.
    selectedUnitDesignator: inStateSeat?.unitDesignator,
    inStateSeatFee: seated.seatFee,
  };
}

function getCommittedSeat(passenger: BookingPassenger, flight: Flight) {
  const { segment, savedSegment } = flight;
  const { passengerKey = '' } = passenger;
  // The presence of a new fee counts, not its amount. A seat chosen at no charge has a fee of 0
  // and is therefore not taken for an assigned one.
  const isInStateSeatBought = getSeatFees(passenger, segment).some(fee => fee.isConfirming);
  // If the seat has no new fee, the airline has assigned it, for example during a check-in.
  const assignedSeat =
    savedSegment && !isInStateSeatBought ? findBookedSeat(segment, passengerKey) : undefined;
  // The saved seat takes precedence. If 9A is saved and the session's booking holds 1A, the
  // committed seat is 9A.
  const seat = findBookedSeat(savedSegment, passengerKey) ?? assignedSeat;
  // Both costs belong to the saved segment but come from different bookings. For a saved seat with
  // 25 still due, `savedSeatCost` is 25 and `paidSeatCost` is 0.
  return {
    committedUnitKey: seat?.unitKey,
    committedUnitDesignator: seat?.unitDesignator,
    savedSeatCost: getSeatCost(flight.savedBooking, passengerKey, savedSegment),
    paidSeatCost: getSeatCost(flight.settledBooking, passengerKey, savedSegment),
  };
}

/**
 * Totals the seat fees of one passenger on one flight. `beforeTax` leaves out taxes but deducts
 * discounts: a service charge of 30, a discount of 5 and a tax of 3 give 25. A passenger who is
 * not in the booking has no charges to add up.
 */
function getSeatCost({ passengers }: Booking, passengerKey: string, segment?: BookingSegment) {
  const passenger = passengers.find(it => it.passengerKey === passengerKey);
  const charges = getSeatFees(passenger, segment).flatMap(({ serviceCharges }) => serviceCharges);
  const beforeTax = charges.filter(
    charge => charge.type === ChargeType.ServiceCharge || isDiscount(charge),
  );
  return { amount: sumCharges(charges), beforeTax: sumCharges(beforeTax) };
}

const getSeatFees = (passenger?: BookingPassenger, segment?: BookingSegment) =>
  getFeesOnFlight(passenger?.fees ?? [], segment).filter(isSeatFee);

function getSsrServices(restrictions: readonly string[]): PassengerSSRService[] {
  const { SpecialAssistance, PetInCabin } = PassengerSSRService;
  const hasPet = restrictions.includes(PET_SSR_CODE);
  // The pet's code is discounted before counting. PETC alone gives 1 > 1, so no assistance; PETC
  // with WCHR gives 2 > 1.
  const needsAssistance = restrictions.length > (hasPet ? 1 : 0);
  return [...(needsAssistance ? [SpecialAssistance] : []), ...(hasPet ? [PetInCabin] : [])];
}

/** Returns the passenger with another seat selected, or with none. */
export function withSeat(
  passenger: PassengerSeatState,
  unitKey: string | undefined,
  seatMap: SeatMap | undefined,
): PassengerSeatState {
  // Units can lack a key. Without the check of `unitKey`, deselecting a seat would match the first
  // such unit.
  const unit = listSeats(seatMap).find(seat => unitKey && seat.unitKey === unitKey);
  const seatFee = seatMap && unit && getPrice(unit, seatMap, passenger);
  // The type is set for a new seat even if it is free, and for the saved seat only if something is
  // due. With no seat selected, both conditions fail.
  const isNewSeat = unitKey && unitKey !== passenger.committedUnitKey;
  const isDue = signOfAmount(seatFee ?? 0) > 0;
  return {
    ...passenger,
    selectedUnitKey: unitKey,
    selectedUnitDesignator: unit?.designator,
    seatFee,
    seatFeeType: isNewSeat || isDue ? PassengerSeatFeeType.Amount : undefined,
  };
}

/** Whether a selected seat differs from the saved one. This includes unsaved seats from an earlier visit to the screen. */
export const checkIfSeatChanged = (records: SeatRecords): boolean =>
  Object.values(records)
    .flat()
    .some(({ selectedUnitKey, committedUnitKey }) => selectedUnitKey !== committedUnitKey);
