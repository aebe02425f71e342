import type { Booking, Charge, Journey, Passenger } from './booking';
import type { ChargeType } from './codes';

const POINTS: readonly ChargeType[] = ['FarePoints', 'DiscountPoints', 'Points'];
const REDUCTIONS: readonly ChargeType[] = ['Discount', 'PromotionDiscount'];
/** Charges that the price already contains. They are only shown for information. */
const INCLUDED: readonly ChargeType[] = [
  'IncludedTravelFee',
  'IncludedTax',
  'IncludedAddOnsFee',
  'Note',
];

export function roundToCents(amount: number): number {
  return Math.round(amount * 100) / 100;
}

export function sumCharges(charges: readonly Charge[]): number {
  return charges.reduce((sum, { type, amount }) => {
    if (POINTS.includes(type) || INCLUDED.includes(type)) return sum;
    return REDUCTIONS.includes(type) ? sum - amount : sum + amount;
  }, 0);
}

export function getJourneyPoints(booking: Booking, journey: Journey): number {
  return getJourneyCharges(booking, journey).reduce(
    (sum, { type, amount }) => (POINTS.includes(type) ? sum + amount : sum),
    0,
  );
}

interface Balance {
  balanceDue: number;
  /** What would still be due if every pending payment were approved. */
  authorizedBalanceDue: number;
  totalPoints: number;
  pointsBalanceDue: number;
}

export function getBalance(booking: Booking): Balance {
  const price = sumCharges([
    ...booking.journeys.flatMap(journey => getJourneyCharges(booking, journey)),
    ...booking.passengers.flatMap(getPassengerFees).flatMap(fee => fee.charges),
  ]);
  const paid = (statuses: readonly string[], inPoints: boolean) =>
    booking.payments
      .filter(({ status, type }) => statuses.includes(status) && (type === 'Loyalty') === inPoints)
      .reduce((sum, { amount }) => sum + amount, 0);
  const totalPoints = booking.journeys.reduce(
    (sum, journey) => sum + getJourneyPoints(booking, journey),
    0,
  );
  return {
    balanceDue: roundToCents(price - paid(['Approved'], false)),
    authorizedBalanceDue: roundToCents(price - paid(['Approved', 'Pending'], false)),
    totalPoints,
    pointsBalanceDue: totalPoints - paid(['Approved'], true),
  };
}

function getPassengerFees({ fees, infant }: Passenger) {
  return [...fees, ...(infant?.fees ?? [])];
}

/** All charges for the fares of a journey. Each charge appears once for every passenger who pays it. */
function getJourneyCharges(booking: Booking, journey: Journey): Charge[] {
  return journey.segments
    .flatMap(({ fares }) => fares)
    .flatMap(({ passengerFares }) => passengerFares)
    .flatMap(({ passengerType, charges }) =>
      booking.passengers
        .filter(({ typeCode }) => typeCode === passengerType)
        .flatMap(() => charges),
    );
}
