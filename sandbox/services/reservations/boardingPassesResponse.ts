/*
 * Builds the boarding passes for the given segments and passengers. Each passenger gets one pass
 * for all flights on which they are checked in, and a lap infant gets a second one. The barcode
 * and the segments of a pass come from the same filtered list, so they cover the same flights. The
 * booking itself is only read.
 */
import { buildBarcode } from '../../airline/barcode';
import type { Booking, Name, Passenger, PassengerSegment, Segment } from '../../airline/booking';
import { getPassengerSegment } from '../../airline/find';
import { type Flight, getFlight, getStation } from '../../airline/schedule';
import { getCabinSeats } from '../../airline/seats';
import type { World } from '../../airline/world';
import { buildDesignator, buildFlightIdentifier } from './bookingResponse';

/** The carrier names on boarding passes, by type of aircraft. Jets have none, so that the app can recognize them. */
const CARRIER_NAMES: Readonly<Record<string, string>> = { DH4: 'Brevan Airlines Inc.' };

/**
 * The keys are the possible results of `getScreening`, which can turn "Clear" into "PreCheck".
 */
const SCREENING_CODES = { Clear: '0', Inhibited: '1', Selectee: '2', PreCheck: '3' };

/** The boarding passes of the passengers who are checked in. A lap infant has a separate one. */
export function buildBoardingPassesResponse(
  world: World,
  booking: Booking,
  segments: readonly Segment[],
  passengers: readonly Passenger[],
) {
  const { recordLocator, currencyCode, contacts } = booking;
  return {
    recordLocator,
    currencyCode,
    contactPhoneNumber: contacts[0]?.phoneNumbers[0]?.number,
    boardingPasses: passengers.flatMap(passenger => {
      // Filtered per passenger, because one may be checked in for the first of two flights only.
      // The pass then has one segment, while a fellow passenger's may have two.
      const flights = segments
        .map(segment => ({
          flight: getFlight(world.schedule, segment.flightKey),
          holder: getPassengerSegment(segment, passenger.passengerKey),
        }))
        .filter(({ holder }) => holder.liftStatus === 'CheckedIn');
      // An empty list makes `flatMap` leave this passenger out, instead of adding a pass without
      // flights.
      if (flights.length === 0) return [];

      const infantName = passenger.infant?.name;
      // Both passes use the adult's passenger segments, since the infant has none here. The
      // infant's pass gets a copy with the seat set to null, so the booking keeps the adult's
      // seat. The boarding sequence stays the adult's.
      const pass = (name: Name, isLapInfant: boolean) => ({
        passenger: {
          name,
          infant: infantName && { name: infantName },
          barCode: buildBarcode(recordLocator, name, flights, { isLapInfant }),
        },
        segments: flights.map(({ flight, holder }) =>
          buildSegmentResponse(flight, passenger, {
            ...holder,
            seat: isLapInfant ? null : holder.seat,
          }),
        ),
      });
      return [pass(passenger.name, false), ...(infantName ? [pass(infantName, true)] : [])];
    }),
  };
}

function buildSegmentResponse(flight: Flight, passenger: Passenger, holder: PassengerSegment) {
  const { seat, boardingSequence } = holder;
  const designator = buildDesignator(flight);
  const identifier = buildFlightIdentifier(flight);
  // Finds the seat's boarding group. Group 3 gives zone 4 - 3 = 1, and group 1 gives zone 3.
  // Without a seat nothing matches, and the default group 1 also gives zone 3.
  const seatFacts = getCabinSeats(flight.aircraft).find(it => it.designator === seat?.designator);
  return {
    designator: {
      ...designator,
      originStationName: getStation(flight.origin).city.en,
      destinationStationName: getStation(flight.destination).city.en,
    },
    departureGate: flight.departureGate,
    identifier,
    legs: [
      {
        seat: seat && { designator: seat.designator },
        boarding: { boardingSequence, boardingZone: 4 - (seatFacts?.group ?? 1) },
        designator,
        bppr: SCREENING_CODES[getScreening(flight, passenger)],
        identifier: { ...identifier, carrierName: CARRIER_NAMES[flight.aircraft] ?? null },
      },
    ],
  };
}

/** Passengers with a known traveller number have a shorter security check when they leave from the United States. */
function getScreening(flight: Flight, { screening, documents }: Passenger) {
  const isKnownTraveller = documents.some(({ documentTypeCode }) => documentTypeCode === 'K');
  const isFromUnitedStates = getStation(flight.origin).country === 'US';
  // Only "Clear" can be upgraded. "Selectee" or "Inhibited" is returned as it is, even for a known
  // traveller.
  return screening === 'Clear' && isKnownTraveller && isFromUnitedStates ? 'PreCheck' : screening;
}
