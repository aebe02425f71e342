import type { ShoppingCartJourney } from '../../src/model/records';
import { arraySum } from '../../src/model/utilities';

/** What the charges and credits of a cart's journeys come to. */
export function sumSections(journeys: readonly ShoppingCartJourney[]): number {
  const sections = journeys.flatMap(({ charges, credits }) => [...charges, ...credits]);
  return arraySum(sections, ({ children }) => arraySum(children, price => price.totalAmount));
}
