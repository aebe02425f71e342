import { getProductIdentifierByCode } from '../codes/products';
import { getFareCategoryByCode } from '../bookings/fareTypes';
import type { FlightAvailabilityFare } from '../records/flightAvailability';
import type { ChangeFlightFare } from '../records/flightOffers';
import { mapIfDefined } from '../utilities/values';
import type { CurrentFlight } from './currentFlight';
import { type FareSelection, getFareName } from './fareSelection';

/** Only a paid move costs the difference between the fares. */
export type Move = 'complimentary' | 'sameDay' | 'paid';

/** As the traveller would pay for them. A fare without a key or a price is not for sale. */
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

/** Nothing is given back. In whole cents: prices are compared, and sums are seldom exact. */
const getDifference = (fare: FlightAvailabilityFare, current: CurrentFlight) =>
  mapIfDefined(fare.totalAmount, totalAmount =>
    Math.max(0, Math.round((totalAmount - current.totalAmount) * 100) / 100),
  );

/** The fare that the traveller has on this very flight is always shown, also when it is no longer for sale. */
export function markCurrentFare(
  { fares, areAllFaresSamePrice }: FareSelection,
  { productClass, productIdentifier, fareCategory, isDisrupted }: CurrentFlight,
): readonly ChangeFlightFare[] {
  if (!productIdentifier) return fares;
  const mark = isDisrupted ? { isRebookedFare: true } : { isPurchasedFare: true };
  const name = getFareName(productIdentifier);
  const offered = fares.find(fare => fare.productIdentifier.includes(name));
  if (offered) return fares.map(fare => (fare === offered ? { ...fare, ...mark } : fare));
  // Then a better one costs just as little.
  if (areAllFaresSamePrice) return fares;
  const current = { productClass, productIdentifier, fareCategory, totalAmount: 0 };
  return [...fares, { ...current, ...mark, availableFareCharges: [] }];
}
