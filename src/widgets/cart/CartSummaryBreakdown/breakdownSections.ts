import type { TextKey } from '@/localization';
import { filterShoppingCartPriceDetails } from '@/model/cart';
import type { PriceDetailsType } from '@/model/enumerations';
import type { PriceDetails, ShoppingCart } from '@/model/records';

export interface BreakdownSection {
  title: TextKey;
  priceDetails: readonly PriceDetails[];
}

/** Returns the charges for each direction, and the credits for both together. Empty sections are left out. */
export function getBreakdownSections(
  cart: ShoppingCart,
  priceDetailsTypes: readonly PriceDetailsType[],
): BreakdownSection[] {
  const { journeys } = filterShoppingCartPriceDetails(cart, priceDetailsTypes);
  const departing = journeys.filter(journey => journey.isDepartingJourney);
  const returning = journeys.filter(journey => !journey.isDepartingJourney);
  const sections: BreakdownSection[] = [
    {
      title: 'summary.cart.charges.departure',
      priceDetails: departing.flatMap(({ charges }) => charges),
    },
    {
      title: 'summary.cart.charges.return',
      priceDetails: returning.flatMap(({ charges }) => charges),
    },
    {
      title: 'summary.cart.charges.credits',
      priceDetails: journeys.flatMap(({ credits }) => credits),
    },
  ];
  return sections.filter(({ priceDetails }) => priceDetails.length > 0);
}
