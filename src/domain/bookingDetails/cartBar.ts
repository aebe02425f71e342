import { type AmountCurrencyVariant, signOfAmount, toCurrencyVariant } from '@/model/amounts';
import { getBalanceDue } from '@/model/bookings';
import type { Booking, ShoppingCart } from '@/model/records';

export interface CartBar {
  isVisible: boolean;
  totalAmount: number;
  currencyCode: AmountCurrencyVariant;
}

/** What the traveller has added to a booking, and still has to pay or confirm. */
export function getCartBar(inState: Booking, cart: ShoppingCart): CartBar {
  const totalAmount = getBalanceDue(inState);
  const isWorthReviewing = signOfAmount(totalAmount) > 0 || holdsOnlyCharges(cart);
  return {
    isVisible: cart.hasShoppingCartJourneys && isWorthReviewing,
    totalAmount,
    currencyCode: toCurrencyVariant(inState.currencyCode ?? ''),
  };
}

/** Nothing that is free or given back. A credit may have paid for it already. */
function holdsOnlyCharges({ journeys }: ShoppingCart): boolean {
  const sections = journeys.flatMap(({ charges, credits }) => [...charges, ...credits]);
  return sections
    .flatMap(({ children }) => children)
    .every(({ totalAmount }) => signOfAmount(totalAmount) > 0);
}
