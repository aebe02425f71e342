import type { JourneyBags } from '../records/journeyBags';
import type { SsrDetail, SsrOffer } from '../records/ssr';

/** The offer of a bag to a passenger. Undefined if they cannot buy it. The price may be unknown. */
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

/** The lowest price of the given bags for any of the passengers. Undefined if no price is known. */
export function getLowestPrice(
  { onOffer, passengerKeys }: JourneyBags,
  ssrCodes: readonly string[],
): number | undefined {
  const prices = ssrCodes.flatMap(code =>
    passengerKeys.flatMap(key => getBagOffer(onOffer, code, key)?.price ?? []),
  );
  return prices.length > 0 ? Math.min(...prices) : undefined;
}
