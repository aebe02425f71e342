import { type AmountCurrencyVariant, signOfAmount, toCurrencyVariant } from '@/model/amounts';
import { getBalanceDue } from '@/model/bookings';
import type { Booking, ShoppingCart } from '@/model/records';

export interface CartBar {
  isVisible: boolean;
  totalAmount: number;
  currencyCode: AmountCurrencyVariant;
}

/** The bar for extras that the traveller has added, and still has to pay or confirm. */
export function getCartBar(inState: Booking, cart: ShoppingCart): CartBar {
  const totalAmount = getBalanceDue(inState);
  const isWorthReviewing = signOfAmount(totalAmount) > 0 || holdsOnlyCharges(cart);
  return {
    isVisible: cart.hasShoppingCartJourneys && isWorthReviewing,
    totalAmount,
    currencyCode: toCurrencyVariant(inState.currencyCode ?? ''),
  };
}

/** Whether every item costs something. Even if a credit has paid for them all, the traveller still has to confirm them. */
function holdsOnlyCharges({ journeys }: ShoppingCart): boolean {
  const sections = journeys.flatMap(({ charges, credits }) => [...charges, ...credits]);
  return sections
    .flatMap(({ children }) => children)
    .every(({ totalAmount }) => signOfAmount(totalAmount) > 0);
}
