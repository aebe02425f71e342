/*
 * Lists, sells and removes bundles on the booking that the session holds. The list and the sale
 * both ask getOfferedBundles, so a code that is not on offer for a journey at that moment cannot
 * be sold. A sale adds the bundle to every segment of the journey for one passenger; a removal
 * walks the same pairs of segment and passenger across the whole booking and drops a bundle only
 * where its fee is not saved yet.
 */
import { z } from 'zod';

import { roundToCents } from '../airline/amounts';
import type { Booking, Journey } from '../airline/booking';
import { checkInWindow } from '../airline/checkIn';
import { requireFound } from '../airline/find';
import { getJourneyFlights } from '../airline/journeys';
import { flightReference } from '../airline/schedule';
import { bookingInState } from '../airline/session';
import { addBundle, removeBundle } from '../airline/ssrs';
import type { World } from '../airline/world';
import { BUNDLE_ITEMS, BUNDLES, CHECK_IN_BUNDLES } from '../data/bundles';
import { SEAT_PRICES, SSR_PRICES, TAX } from '../data/prices';
import {
  EMPTY_RESPONSE,
  type Endpoint,
  endpoint,
  getQueryParameter,
  json,
  parseBody,
} from '../http/call';
import { Refusal } from '../refusals';
import { getSession, withClient } from './access';

const BUNDLE = 0;
const CHECK_IN_MODE = 3;

const availabilityRequest = z.strictObject({
  externalAncillaryType: z.literal(BUNDLE),
  pnrStage: z.literal(CHECK_IN_MODE),
});

const bundleDefinition = z.strictObject({ ancillaryType: z.literal(BUNDLE), code: z.string() });

const removal = z.strictObject({ ancillaryDefinitions: z.array(bundleDefinition).min(1) });

/**
 * The one-element tuples allow one journey per passenger entry and one bundle per journey, so a
 * bundle for two journeys takes two entries with the same paxIndex.
 */
const sale = z.strictObject({
  cultureCode: z.string(),
  passengers: z
    .array(
      z.strictObject({
        customerNumber: z.string(),
        paxIndex: z.int(),
        paxType: z.string(),
        journey: z.tuple([
          z.strictObject({
            departureDate: z.string(),
            destination: z.string(),
            flightNumber: z.string(),
            operatingCarrierCode: z.string(),
            origin: z.string(),
            ancillaryWrappersToPurchase: z.tuple([bundleDefinition]),
          }),
        ]),
      }),
    )
    .min(1),
});

/** Sells bundles for the session's booking while check-in is open. */
export const ancillary: Endpoint[] = withClient('identity', [
  endpoint('POST', 'ancillaries/availabilityDotrez', call => {
    parseBody(call, availabilityRequest);
    const language = getQueryParameter(call, 'cultureCode').startsWith('fr') ? 'fr' : 'en';
    const { journeys } = bookingInState(getSession(call));
    // A connection gets one offer per code, from the origin of its first flight to the destination
    // of its last. A journey without offered bundles adds nothing.
    const offers = journeys.flatMap(journey => {
      const flights = getJourneyFlights(call.world.schedule, journey);
      return getOfferedBundles(call.world, journey).map(code => ({
        code,
        journeyOrigin: flights[0]?.origin,
        journeyDestination: flights.at(-1)?.destination,
        ...buildBundleResponse(code, flights.length, language),
      }));
    });
    return json({ success: true, ancillaryWrappers: offers });
  }),

  endpoint('DELETE', 'ancillaries/deleteDotrez', call => {
    const codes = parseBody(call, removal).ancillaryDefinitions.map(({ code }) => code);
    removeUnpaidBundles(bookingInState(getSession(call)), codes);
    return EMPTY_RESPONSE;
  }),

  endpoint('POST', 'ancillaries/sellDotrez', call => {
    const booking = bookingInState(getSession(call));
    for (const { paxIndex, journey: wanted } of parseBody(call, sale).passengers) {
      const [{ ancillaryWrappersToPurchase, ...place }] = wanted;
      const [{ code }] = ancillaryWrappersToPurchase;
      const { passengerKey } = requireFound(booking.passengers[paxIndex], 'Passenger');
      // The request carries no journey key, so the ends of the trip identify the journey.
      // departureDate must equal the first flight's departure string exactly, time included.
      const journey = requireFound(
        booking.journeys.find(it => {
          const flights = getJourneyFlights(call.world.schedule, it);
          return (
            flights[0]?.departure === place.departureDate &&
            flights[0].carrierCode === place.operatingCarrierCode &&
            flights[0].number === place.flightNumber &&
            flights[0].origin === place.origin &&
            flights.at(-1)?.destination === place.destination
          );
        }),
        'Journey',
      );
      // Asked again here because the clock may have left the check-in window since the list was
      // fetched.
      if (!getOfferedBundles(call.world, journey).includes(code)) {
        throw new Refusal(400, 'nsk:Bundle:NotOffered');
      }
      for (const segment of journey.segments) addBundle(booking, segment, passengerKey, code);
    }
    return EMPTY_RESPONSE;
  }),
]);

function getOfferedBundles(world: World, journey: Journey): readonly string[] {
  // The first flight alone decides whether check-in is open, and the first fare of the first
  // segment decides the product class. No flights, a window that is not open or a class without an
  // entry all give an empty list.
  const [first] = getJourneyFlights(world.schedule, journey);
  const isOpen = first && checkInWindow(first, world.clock.now()) === 'open';
  const productClass = journey.segments[0]?.fares[0]?.productClass ?? '';
  return (isOpen && CHECK_IN_BUNDLES[productClass]) || [];
}

function buildBundleResponse(code: string, flightCount: number, language: 'en' | 'fr') {
  // Prices scale with the number of flights, and only unbundledPrice includes tax. If a bundle
  // costs 30, its parts 20 plus a seat price of 15, and the tax rate is 0.13, two flights give a
  // baseAmount of 60, a taxAmount of 7.80 and an unbundledPrice of 35 * 2 * 1.13 = 79.10. A
  // service without a price counts as 0.
  const { amount, includesSeats, ssrCodes } = requireFound(BUNDLES[code], 'Bundle');
  const baseAmount = amount * flightCount;
  // A carry-on bag has another code when it is sold separately.
  const prices = ssrCodes.map(it => SSR_PRICES[it === 'CABG' ? 'BDL' : it]?.amount ?? 0);
  const unbundled = prices.reduce((sum, price) => sum + price, SEAT_PRICES[includesSeats]);
  const isBasic = ssrCodes.includes('CABG');
  return {
    baseAmount,
    taxAmount: roundToCents(baseAmount * TAX.rate),
    unbundledPrice: roundToCents(unbundled * flightCount * (1 + TAX.rate)),
    ancillaryItems: ['SET', ...ssrCodes, ...(isBasic ? ['PASS'] : [])].map(itemCode => ({
      code: itemCode,
      ...BUNDLE_ITEMS[itemCode]?.[language],
    })),
  };
}

function removeUnpaidBundles(booking: Booking, codes: readonly string[]): void {
  for (const segment of booking.journeys.flatMap(({ segments }) => segments)) {
    for (const { passengerKey, fees } of booking.passengers) {
      // The fee must belong to this very segment: the same code bought for another flight does not
      // count, and neither does a saved fee.
      const isUnpaid = fees.some(
        ({ code, isSaved, flightReference: reference }) =>
          codes.includes(code) && !isSaved && reference === flightReference(segment.flightKey),
      );
      if (isUnpaid) removeBundle(booking, segment, passengerKey);
    }
  }
}
