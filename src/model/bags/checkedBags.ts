import { BagSSRCodes, CHECKED_BAG_SSR } from '../codes/ssrs';
import { PriceDetailsType } from '../enumerations/charges';
import type { JourneyBags } from '../records/journeyBags';
import { arrayMax } from '../utilities/lists';
import { type BagKind, listChoosableBags } from './bagChoice';
import { getLowestPrice } from './bagOffers';

export const CHECKED_BAGS: BagKind = {
  codes: [BagSSRCodes.FirstBag, BagSSRCodes.SecondBag, BagSSRCodes.ThirdBag],
  count({ ancillarySelections, bagCount, checkedInBagCount }) {
    const inNewBundle = ancillarySelections
      .filter(({ inBundle }) => inBundle)
      .map(({ code }) => CHECKED_BAG_SSR[code] ?? 0);
    return { current: checkedInBagCount, minimum: arrayMax([bagCount, ...inNewBundle]) };
  },
  priceDetailsTypes: [PriceDetailsType.Baggage, PriceDetailsType.UnconfirmedBaggage],
};

/** The lowest price of the first bag, the second and so on. 0 if all passengers already have the bag, saved or in a bundle. */
export function getCheckedBagPrices(journeyBags: JourneyBags): (number | undefined)[] {
  const passengers = listChoosableBags(journeyBags, CHECKED_BAGS);
  return CHECKED_BAGS.codes.map((code, place) =>
    passengers.every(({ minimum }) => minimum > place) ? 0 : getLowestPrice(journeyBags, [code]),
  );
}
