import { getFareCategoryByCode } from '../bookings/fareTypes';
import { getProductIdentifierByCode } from '../codes/products';
import type { FlightAvailabilityFare } from '../records/flightAvailability';
import type { ChangeFlightFare } from '../records/flightOffers';
import { mapIfDefined } from '../utilities/values';
import type { CurrentFlight } from './currentFlight';
import { type FareSelection, getFareName } from './fareSelection';

/** Only a paid move costs the difference between the fares. */
export type Move = 'complimentary' | 'sameDay' | 'paid';

/**
 * The fares, with the price that the traveller would pay. Leaves out fares without a key and, for a paid move, those without a
 * price.
 */
export const priceFares = (
  fares: readonly FlightAvailabilityFare[],
  current: CurrentFlight,
  move: Move,
): ChangeFlightFare[] =>
  fares.flatMap(fare => {
    const { fareSellKey, productClass, downgraded = false } = fare;
    const totalAmount = move === 'paid' ? getDifference(fare, current) : 0;
    if (!fareSellKey || totalAmount === undefined) return [];
    return {
      ...fare,
      totalAmount,
      productIdentifier: getProductIdentifierByCode(productClass, downgraded),
      fareCategory: getFareCategoryByCode(productClass, downgraded, false),
    };
  });

/** Never negative, because nothing is refunded. Rounded to cents, so that prices can be compared. */
const getDifference = (fare: FlightAvailabilityFare, current: CurrentFlight) =>
  mapIfDefined(fare.totalAmount, totalAmount =>
    Math.max(0, Math.round((totalAmount - current.totalAmount) * 100) / 100),
  );

/** Marks the traveller's present fare on the booked flight. Adds it if it is no longer for sale. */
export function markCurrentFare(
  { fares, areAllFaresSamePrice }: FareSelection,
  { productClass, productIdentifier, fareCategory, isDisrupted }: CurrentFlight,
): readonly ChangeFlightFare[] {
  if (!productIdentifier) return fares;
  const mark = isDisrupted ? { isRebookedFare: true } : { isPurchasedFare: true };
  const name = getFareName(productIdentifier);
  const offered = fares.find(fare => fare.productIdentifier.includes(name));
  if (offered) return fares.map(fare => (fare === offered ? { ...fare, ...mark } : fare));
  // The present fare was left out because a better one is free, too.
  if (areAllFaresSamePrice) return fares;
  const current = { productClass, productIdentifier, fareCategory, totalAmount: 0 };
  return [...fares, { ...current, ...mark, availableFareCharges: [] }];
}
