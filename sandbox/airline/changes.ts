import type { Booking, Fee, Journey } from './booking';
import { addFee } from './fees';
import { getPassengerSegment } from './find';
import { createJourney } from './journeys';
import { type Flight, flightReference, getAircraft } from './schedule';
import { isSeatTakenOutsideBooking } from './seating';
import { assignSeat } from './seats';
import { getSellKey } from './sellKeys';
import { getSsrKey } from './ssrs';
import { getJourneyTerms, getMovePrice } from './terms';
import type { Session, World } from './world';

const CHANGE_FEE = { code: 'CHGE', detail: 'Change fee' };
const SAME_DAY_FEE = { code: 'STDBY', detail: 'Same-day change fee' };
const CANCELLATION_FEE = { code: 'CXL', detail: 'Cancellation fee' };

interface NewFlights {
  flights: readonly Flight[];
  productClass: string;
  /** Whether passengers whom the airline has moved to a lower cabin return to the cabin that they bought. */
  restoresCabin: boolean;
}

/**
 * Replaces the flights of a journey. Extras move to the new flights with their fees. Seats move at the price of the new fare, but
 * only if the new flight has the same type of aircraft and the seat is free there. The fees of other seats are removed.
 */
export function changeJourney(
  world: World,
  session: Session,
  booking: Booking,
  old: Journey,
  { flights, productClass, restoresCabin }: NewFlights,
): void {
  const terms = getJourneyTerms(world, booking, old);
  const price = getMovePrice(terms, flights[0]?.departure.slice(0, 10) ?? '');
  const journey = createJourney(booking, flights, productClass, {
    classOfService: terms.isDowngraded && !restoresCabin ? 'YD' : undefined,
  });
  booking.journeys.splice(booking.journeys.indexOf(old), 1, journey);
  if (price !== 'fee and fare') moveFareCharges(old, journey);
  moveExtras(booking, old, journey);
  moveSeats(world, session, booking, { from: old, to: journey });
  if (price === 'fee and fare') {
    chargeAllPassengers(booking, terms.changeFees.advance, {
      ...CHANGE_FEE,
      flightKey: terms.flight.key,
    });
  }
  if (price === 'fee only') {
    const fees = chargeAllPassengers(booking, terms.changeFees.sameDay, {
      ...SAME_DAY_FEE,
      flightKey: null,
    });
    // The app finds the journey of a same-day fee by the fee's note.
    for (const fee of fees) fee.note = getSellKey(flights);
  }
}

export function cancelJourney(world: World, booking: Booking, journey: Journey): void {
  const { flight, changeFees, isDisrupted, isLongDelayed } = getJourneyTerms(
    world,
    booking,
    journey,
  );
  booking.journeys.splice(booking.journeys.indexOf(journey), 1);
  creditExtras(booking, journey);
  if (isDisrupted || isLongDelayed) return;
  chargeAllPassengers(booking, changeFees.advance, { ...CANCELLATION_FEE, flightKey: flight.key });
}

/** Moves all charges of the old fares to the first of the new flights. */
function moveFareCharges(from: Journey, to: Journey): void {
  const paid = from.segments.flatMap(({ fares }) => fares).flatMap(fare => fare.passengerFares);
  to.segments.forEach(({ fares }, index) => {
    for (const passengerFare of fares.flatMap(fare => fare.passengerFares)) {
      const own = paid.filter(it => it.passengerType === passengerFare.passengerType);
      passengerFare.charges = index === 0 ? own.flatMap(({ charges }) => charges) : [];
    }
  });
}

function moveExtras(booking: Booking, from: Journey, to: Journey): void {
  const [first] = from.segments;
  to.segments.forEach(({ passengers }, index) => {
    for (const passenger of passengers) {
      const { passengerKey } = passenger;
      const held = first && getPassengerSegment(first, passengerKey);
      passenger.bundleCode = held?.bundleCode ?? null;
      passenger.ssrs = (held?.ssrs ?? []).map(ssr => ({
        ...ssr,
        ssrKey: getSsrKey(to.journeyKey, passengerKey, ssr.code),
        feeCode: index === 0 ? ssr.feeCode : null,
      }));
    }
  });
  // Seat fees are removed, because `moveSeats` adds new ones. The other fees for extras now refer to the first new flight.
  const [reference = null] = to.segments.map(({ flightKey }) => flightReference(flightKey));
  for (const payer of getPayers(booking)) {
    payer.fees = payer.fees.filter(fee => fee.type !== 'SeatFee' || !isFeeForJourney(from, fee));
    for (const fee of payer.fees) if (isFeeForJourney(from, fee)) fee.flightReference = reference;
  }
}

function moveSeats(
  world: World,
  session: Session,
  booking: Booking,
  { from, to }: { from: Journey; to: Journey },
): void {
  to.segments.forEach((segment, index) => {
    const old = from.segments[index];
    if (!old || getAircraft(old.flightKey) !== getAircraft(segment.flightKey)) return;
    for (const { passengerKey, seat } of old.passengers) {
      if (!seat || isSeatTakenOutsideBooking(world, session, segment.flightKey, seat.designator))
        continue;
      assignSeat(booking, segment, passengerKey, seat.designator);
    }
  });
}

function creditExtras(booking: Booking, journey: Journey): void {
  for (const payer of getPayers(booking)) {
    payer.fees = payer.fees.filter(fee => !isFeeForJourney(journey, fee));
  }
}

function getPayers({ passengers }: Booking) {
  return passengers.flatMap(it => (it.infant ? [it, it.infant] : it));
}

/**
 * Whether the fee was charged for an extra on the journey. Fees for changes and cancellations do not count: they stay, even if
 * the journey is changed again.
 */
function isFeeForJourney(
  { segments }: Journey,
  { type, flightReference: reference }: Fee,
): boolean {
  return (
    type !== 'PenaltyFee' &&
    segments.some(({ flightKey }) => flightReference(flightKey) === reference)
  );
}

function chargeAllPassengers(
  { passengers }: Booking,
  amount: number,
  fee: { code: string; detail: string; flightKey: string | null },
): Fee[] {
  if (amount === 0) return [];
  return passengers.map(passenger => addFee(passenger, { ...fee, type: 'PenaltyFee', amount }));
}
