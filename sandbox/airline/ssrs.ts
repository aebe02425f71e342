import { BUNDLES } from '../data/bundles';
import { PRODUCTS, SSR_PRICES } from '../data/prices';
import { SSR_GROUPS } from '../data/ssrs';
import { Refusal } from '../refusals';
import { roundToCents, sumCharges } from './amounts';
import type { Booking, Journey, Segment, Ssr } from './booking';
import { addFee, buildFeeCharges, removeFee } from './fees';
import { getPassenger, getPassengerSegment, requireFound } from './find';
import { getJourneyFlights } from './journeys';
import { assignSeat } from './seats';
import type { World } from './world';

interface SsrOffer {
  ssrKey: string;
  passengerKey: string;
  code: string;
  feeCode: string;
  /** The price for the whole journey, including tax. */
  price: number;
}

/**
 * The bags that are sold for a journey, including those that the passenger already has. None are sold for partners' flights, or
 * once one of the flights has left.
 */
export function getSsrOffers(
  { schedule, clock }: World,
  journey: Journey,
  passengerKey: string,
): SsrOffer[] {
  const [segment] = journey.segments;
  const flights = getJourneyFlights(schedule, journey);
  if (!segment?.fares[0] || flights.some(({ departsAt }) => departsAt <= clock.now())) return [];
  const isBasic = segment.fares[0].productClass === 'BS';
  const bagLimit = Math.min(...flights.map(({ checkedBagLimit }) => checkedBagLimit));
  return (SSR_GROUPS.BAGS ?? []).flatMap(code => {
    const price = findSsrPrice(segment, code);
    // The carry-on bag is only sold for Basic fares, because other fares include it.
    if (!price || (code === 'BDL' && !isBasic) || getBagNumber(code) > bagLimit) return [];
    return {
      ssrKey: getSsrKey(journey.journeyKey, passengerKey, code),
      passengerKey,
      code,
      feeCode: price.feeCode,
      price: roundToCents(sumCharges(buildFeeCharges({ code, ...price }))),
    };
  });
}

/** Adds the service to every flight of the journey, for a single fee. */
export function sellSsr(world: World, booking: Booking, ssrKey: string): void {
  for (const journey of booking.journeys) {
    for (const { passengerKey } of booking.passengers) {
      const offer = getSsrOffers(world, journey, passengerKey).find(it => it.ssrKey === ssrKey);
      if (!offer) continue;
      if (hasBag(journey, passengerKey, offer.code)) {
        throw new Refusal(400, 'nsk:Ssr:LimitExceeded');
      }
      if (getJourneyFlights(world.schedule, journey).some(({ areBagsSoldOut }) => areBagsSoldOut)) {
        throw new Refusal(400, 'nsk:Ssr:NotAvailable');
      }
      journey.segments.forEach((segment, index) =>
        addSsr(booking, segment, passengerKey, offer.code, { isFree: index > 0 }),
      );
      return;
    }
  }
  throw new Refusal(404, 'nsk:Ssr:NotFound');
}

/** Whether the passenger has the bag, bought separately or in a bundle. A carry-on bag has another code in a bundle. */
function hasBag({ segments }: Journey, passengerKey: string, code: string): boolean {
  const codes = code === 'BDL' ? ['BDL', 'CABG'] : [code];
  return segments
    .flatMap(segment => getPassengerSegment(segment, passengerKey).ssrs)
    .some(ssr => codes.includes(ssr.code));
}

export function addSsr(
  booking: Booking,
  segment: Segment,
  passengerKey: string,
  code: string,
  { isInBundle = false, isFree = false } = {},
): Ssr {
  const journey = requireFound(
    booking.journeys.find(({ segments }) => segments.includes(segment)),
    'Journey',
  );
  const price = isInBundle || isFree ? undefined : findSsrPrice(segment, code);
  const ssr: Ssr = {
    ssrKey: getSsrKey(journey.journeyKey, passengerKey, code),
    code,
    note: '',
    feeCode: price?.feeCode ?? null,
    isInBundle,
    isSaved: false,
  };
  getPassengerSegment(segment, passengerKey).ssrs.push(ssr);
  if (price && price.amount > 0) {
    addFee(getPassenger(booking, passengerKey), {
      code: price.feeCode,
      type: price.feeType,
      detail: price.detail,
      amount: price.amount,
      flightKey: segment.flightKey,
      ssrCode: code,
    });
  }
  return ssr;
}

/** Removes the service and its fee from every flight of the journey. */
export function removeSsr(booking: Booking, ssrKey: string): void {
  const held = getSsrsByKey(booking, ssrKey);
  requireFound(held[0], 'Ssr');
  for (const { segment, passenger, ssr } of held) {
    passenger.ssrs.splice(passenger.ssrs.indexOf(ssr), 1);
    if (!ssr.feeCode) continue;
    removeFee(getPassenger(booking, passenger.passengerKey), ssr.feeCode, segment.flightKey);
  }
}

/**
 * A service has the same key as its offer, because the app removes a service that it has just bought by the key of the offer.
 * Services in a bundle can only be removed with the bundle.
 */
export function getSsrKey(journeyKey: string, passengerKey: string, code: string): string {
  return `SSR-${journeyKey}-${passengerKey}-${code}`;
}

function getSsrsByKey({ journeys }: Booking, ssrKey: string) {
  return journeys
    .flatMap(({ segments }) => segments)
    .flatMap(segment => segment.passengers.map(passenger => ({ segment, passenger })))
    .flatMap(holder => holder.passenger.ssrs.map(ssr => ({ ...holder, ssr })))
    .filter(({ ssr }) => ssr.ssrKey === ssrKey && !ssr.isInBundle);
}

function findSsrPrice({ fares }: Segment, code: string) {
  const price = SSR_PRICES[code];
  const includedBags = PRODUCTS[fares[0]?.productClass ?? '']?.includesBags ?? 0;
  const isIncluded = getBagNumber(code) > 0 && getBagNumber(code) <= includedBags;
  return price && { ...price, amount: isIncluded ? 0 : price.amount };
}

/** The number of a checked bag, such as 2 for the second one. 0 for any other service. */
function getBagNumber(code: string): number {
  const [, number = 0] = /^(\d)BAG$/.exec(code) ?? [];
  return Number(number);
}

/** Adds a bundle to the segment, with a single fee and all its services. It replaces an earlier bundle. */
export function addBundle(
  booking: Booking,
  segment: Segment,
  passengerKey: string,
  code: string,
): void {
  const bundle = requireFound(BUNDLES[code], 'Bundle');
  removeBundle(booking, segment, passengerKey);
  getPassengerSegment(segment, passengerKey).bundleCode = code;
  addFee(getPassenger(booking, passengerKey), {
    code,
    type: 'ServiceBundle',
    detail: bundle.detail,
    amount: bundle.amount,
    flightKey: segment.flightKey,
  });
  for (const ssrCode of bundle.ssrCodes) {
    addSsr(booking, segment, passengerKey, ssrCode, { isInBundle: true });
  }
  repriceSeat(booking, segment, passengerKey);
}

export function removeBundle(booking: Booking, segment: Segment, passengerKey: string): void {
  const passenger = getPassengerSegment(segment, passengerKey);
  if (!passenger.bundleCode) return;
  removeFee(getPassenger(booking, passengerKey), passenger.bundleCode, segment.flightKey);
  passenger.bundleCode = null;
  passenger.ssrs = passenger.ssrs.filter(({ isInBundle }) => !isInBundle);
  repriceSeat(booking, segment, passengerKey);
}

/** Updates the price of the seat, which the bundle may include. A saved seat keeps its price. */
function repriceSeat(booking: Booking, segment: Segment, passengerKey: string): void {
  const { seat } = getPassengerSegment(segment, passengerKey);
  if (seat && !seat.isSaved) assignSeat(booking, segment, passengerKey, seat.designator);
}
