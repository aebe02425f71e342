/*
 * Builds the boarding passes for chosen passengers and segments of a booking. For each passenger
 * it pairs the segments with their flights, keeps those checked in, and makes one pass covering
 * them all, plus a second for a lap infant. `describeSegment` then adds the gate, seat, boarding
 * zone and screening code for each flight.
 */
import { barcodeOf } from '../../airline/barcode';
import type { Booking, Name, Passenger, PassengerSegment, Segment } from '../../airline/booking';
import { findPassengerSegment } from '../../airline/find';
import { findFlight, type Flight, stationOf } from '../../airline/schedule';
import { seatsOf } from '../../airline/seats';
import type { World } from '../../airline/world';
import { describeDesignator, describeIdentifier } from './describeBooking';

/** Jets bear no name of their own: that is how the app tells them from the turboprops. */
const CARRIER_NAMES: Readonly<Record<string, string>> = { DH4: 'Brevan Airlines Inc.' };

const SCREENING_CODES = { Clear: '0', Inhibited: '1', Selectee: '2', PreCheck: '3' };

/** For those of the passengers who are checked in; a lap infant has a pass of its own. */
export function describeBoardingPasses(
  world: World,
  booking: Booking,
  segments: readonly Segment[],
  passengers: readonly Passenger[],
) {
  // The contact number comes from the first phone of the first contact, and is undefined if either
  // is missing.
  const { recordLocator, currencyCode, contacts } = booking;
  return {
    recordLocator,
    currencyCode,
    contactPhoneNumber: contacts[0]?.phoneNumbers[0]?.number,
    boardingPasses: passengers.flatMap(passenger => {
      // Filtered per segment, so someone checked in for only one of two flights gets a pass with
      // just that flight.
      const flights = segments
        .map(segment => ({
          flight: findFlight(world.schedule, segment.flightKey),
          holder: findPassengerSegment(segment, passenger.passengerKey),
        }))
        .filter(({ holder }) => holder.liftStatus === 'CheckedIn');
      if (flights.length === 0) return [];

      const infantName = passenger.infant?.name;
      // Shared by the adult and the infant. Both passes use the adult's segment record, but the
      // infant's drops the seat, and the flag tells the barcode the two apart.
      const pass = (name: Name, isLapInfant: boolean) => ({
        passenger: {
          name,
          infant: infantName && { name: infantName },
          barCode: barcodeOf(recordLocator, name, flights, { isLapInfant }),
        },
        segments: flights.map(({ flight, holder }) =>
          describeSegment(flight, passenger, { ...holder, seat: isLapInfant ? null : holder.seat }),
        ),
      });
      return [pass(passenger.name, false), ...(infantName ? [pass(infantName, true)] : [])];
    }),
  };
}

function describeSegment(flight: Flight, passenger: Passenger, holder: PassengerSegment) {
  const { seat, boardingSequence } = holder;
  const designator = describeDesignator(flight);
  const identifier = describeIdentifier(flight);
  // Without a seat nothing matches, and the zone below falls back to group 1. The zone counts down
  // from the group: group 1 gives 4 - 1 = 3 and group 3 gives 1. A lap infant, having no seat,
  // therefore gets zone 3 even if the adult's differs.
  const seatFacts = seatsOf(flight.aircraft).find(it => it.designator === seat?.designator);
  return {
    designator: {
      ...designator,
      originStationName: stationOf(flight.origin).city.en,
      destinationStationName: stationOf(flight.destination).city.en,
    },
    departureGate: flight.departureGate,
    identifier,
    legs: [
      {
        seat: seat && { designator: seat.designator },
        boarding: { boardingSequence, boardingZone: 4 - (seatFacts?.group ?? 1) },
        designator,
        bppr: SCREENING_CODES[screeningOf(flight, passenger)],
        identifier: { ...identifier, carrierName: CARRIER_NAMES[flight.aircraft] ?? null },
      },
    ],
  };
}

/** Whoever gives a known traveller number is spared some of the security check in the United States. */
function screeningOf(flight: Flight, { screening, documents }: Passenger) {
  const isKnownTraveller = documents.some(({ documentTypeCode }) => documentTypeCode === 'K');
  const isFromUnitedStates = stationOf(flight.origin).country === 'US';
  // Only a screening of `Clear` can be raised to `PreCheck`; `Inhibited` and `Selectee` stay as
  // they are, even with the document and a departure from the United States.
  return screening === 'Clear' && isKnownTraveller && isFromUnitedStates ? 'PreCheck' : screening;
}
