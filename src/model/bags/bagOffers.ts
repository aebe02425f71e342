import type { JourneyBags } from '../records/journeyBags';
import type { SsrDetail, SsrOffer } from '../records/ssr';

/** A bag as a passenger can buy it; nothing when it is not for sale to them. Without a price, nobody knows it. */
export function getBagOffer(
  onOffer: readonly SsrDetail[],
  ssrCode: string,
  passengerKey: string,
): (SsrOffer & { ssrKey: string }) | undefined {
  const offers = onOffer
    .filter(ssr => ssr.ssrCode === ssrCode)
    .map(ssr => ssr.passengersAvailability[passengerKey]);
  for (const offer of offers) {
    if (offer?.ssrKey) return { ...offer, ssrKey: offer.ssrKey };
  }
  return undefined;
}

/** What the cheapest of some bags costs, whoever buys it. There is no price when nobody can. */
export function getLowestPrice(
  { onOffer, passengerKeys }: JourneyBags,
  ssrCodes: readonly string[],
): number | undefined {
  const prices = ssrCodes.flatMap(code =>
    passengerKeys.flatMap(key => getBagOffer(onOffer, code, key)?.price ?? []),
  );
  return prices.length > 0 ? Math.min(...prices) : undefined;
}
