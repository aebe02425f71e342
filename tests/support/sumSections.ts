import type { ShoppingCartJourney } from '../../src/model/records';
import { arraySum } from '../../src/model/utilities';

/** The sum of all charges and credits in a cart's journeys. */
export function sumSections(journeys: readonly ShoppingCartJourney[]): number {
  const sections = journeys.flatMap(({ charges, credits }) => [...charges, ...credits]);
  return arraySum(sections, ({ children }) => arraySum(children, price => price.totalAmount));
}
