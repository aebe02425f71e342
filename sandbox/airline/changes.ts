import { SSR_PRICES } from '../data/prices';
import type { Booking, Fee, Journey } from './booking';
import { addFee } from './fees';
import { createJourney } from './journeys';
import { type Flight, flightReference } from './schedule';
import { sellKeyOf } from './sellKeys';
import { addSsr } from './ssrs';
import { priceOfMove, termsOf } from './terms';
import type { World } from './world';

const CHANGE_FEE = { code: 'CHGE', detail: 'Change fee' };
const SAME_DAY_FEE = { code: 'STDBY', detail: 'Same-day change fee' };
const CANCELLATION_FEE = { code: 'CXL', detail: 'Cancellation fee' };

interface NewFlights {
  flights: readonly Flight[];
  productClass: string;
  /** Whether somebody moved to a lower cabin gets back to the one they bought. */
  restoresCabin: boolean;
}

/** Puts other flights in a journey's place. Seats and bags are credited; services free of charge go along. */
export function changeJourney(
  world: World,
  booking: Booking,
  old: Journey,
  { flights, productClass, restoresCabin }: NewFlights,
): void {
  const terms = termsOf(world, old);
  const price = priceOfMove(terms, flights[0]?.departure.slice(0, 10) ?? '');
  const journey = createJourney(booking, flights, productClass, {
    classOfService: terms.isDowngraded && !restoresCabin ? 'YD' : undefined,
  });
  booking.journeys.splice(booking.journeys.indexOf(old), 1, journey);
  if (price !== 'fee and fare') keepFare(old, journey);
  moveServices(booking, old, journey);
  creditFees(booking, old);
  if (price === 'fee and fare') {
    chargeAll(booking, terms.changeFees.advance, { ...CHANGE_FEE, flightKey: terms.flight.key });
  }
  if (price === 'fee only') {
    const fees = chargeAll(booking, terms.changeFees.sameDay, { ...SAME_DAY_FEE, flightKey: null });
    // The app finds the journey of such a fee by its note.
    for (const fee of fees) fee.note = sellKeyOf(flights);
  }
}

export function cancelJourney(world: World, booking: Booking, journey: Journey): void {
  const { flight, changeFees, isDisrupted, isLongDelayed } = termsOf(world, journey);
  booking.journeys.splice(booking.journeys.indexOf(journey), 1);
  creditFees(booking, journey);
  if (isDisrupted || isLongDelayed) return;
  chargeAll(booking, changeFees.advance, { ...CANCELLATION_FEE, flightKey: flight.key });
}

/** The first flight carries all that was paid for the old ones. */
function keepFare(from: Journey, to: Journey): void {
  const paid = from.segments.flatMap(({ fares }) => fares).flatMap(fare => fare.passengerFares);
  to.segments.forEach(({ fares }, index) => {
    for (const passengerFare of fares.flatMap(fare => fare.passengerFares)) {
      const own = paid.filter(it => it.passengerType === passengerFare.passengerType);
      passengerFare.charges = index === 0 ? own.flatMap(({ charges }) => charges) : [];
    }
  });
}

function moveServices(booking: Booking, from: Journey, to: Journey): void {
  const [reference = null] = to.segments.map(({ flightKey }) => flightReference(flightKey));
  for (const { passengerKey, infant } of booking.passengers) {
    const ssrs = from.segments
      .flatMap(({ passengers }) => passengers)
      .filter(it => it.passengerKey === passengerKey)
      .flatMap(passenger => passenger.ssrs);
    const free = ssrs.filter(({ code, isInBundle }) => !isInBundle && !SSR_PRICES[code]);
    for (const code of new Set(free.map(ssr => ssr.code))) {
      for (const segment of to.segments) addSsr(booking, segment, passengerKey, code);
    }
    for (const fee of infant?.fees ?? []) {
      if (isFor(from, fee)) fee.flightReference = reference;
    }
  }
}

/** Takes back what was sold for a journey. Fees for changing it stay. */
function creditFees(booking: Booking, journey: Journey): void {
  const payers = booking.passengers.flatMap(it => (it.infant ? [it, it.infant] : it));
  for (const payer of payers) {
    payer.fees = payer.fees.filter(fee => fee.type === 'PenaltyFee' || !isFor(journey, fee));
  }
}

function isFor({ segments }: Journey, { flightReference: reference }: Fee): boolean {
  return segments.some(({ flightKey }) => flightReference(flightKey) === reference);
}

function chargeAll(
  { passengers }: Booking,
  amount: number,
  fee: { code: string; detail: string; flightKey: string | null },
): Fee[] {
  if (amount === 0) return [];
  return passengers.map(passenger => addFee(passenger, { ...fee, type: 'PenaltyFee', amount }));
}
