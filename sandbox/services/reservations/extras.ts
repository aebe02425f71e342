/*
 * These endpoints list and sell extra services, override fees and show fare rules, for the booking
 * held in the caller's session. A client first asks for availability, which hands out an `ssrKey`
 * for each passenger and service, and then posts those keys back to sell them. Each handler starts
 * from `bookingInState(getSession(call))`, and the sale and the fee override work directly on that
 * booking object. Both of these answer with an empty response, so the client has to fetch the
 * booking to see the effect.
 */
import { z } from 'zod';

import type { Booking, Journey } from '../../airline/booking';
import { overrideFee } from '../../airline/fees';
import { getJourney, requireFound } from '../../airline/find';
import { getJourneyFlights } from '../../airline/journeys';
import { getFlight } from '../../airline/schedule';
import { bookingInState } from '../../airline/session';
import { getSsrOffers, sellSsr } from '../../airline/ssrs';
import type { World } from '../../airline/world';
import {
  data,
  EMPTY_RESPONSE,
  type Endpoint,
  endpoint,
  getQueryParameter,
  parseBody,
} from '../../http/call';
import { InvalidRequest } from '../../refusals';
import { getSession } from '../access';
import { buildMarket, getLegKey } from './bookingResponse';
import { buildFareRulesResponse } from './fareRulesResponse';

const BAGGAGE = 3;
/**
 * Reported for each service on a journey that is not sold out. It is a fixed number, so sales do
 * not lower it.
 */
const LEFT_FOR_SALE = 40;

/**
 * `trips` must be sent as an empty array, because the answer covers the journeys of the booking
 * itself. `passengerKeys` is required, but may be empty.
 */
const availabilityRequest = z.strictObject({
  trips: z.tuple([]),
  passengerKeys: z.array(z.string()),
});

/**
 * A key is sold once per entry: a `count` of 2 is rejected, as is an empty list.
 */
const sale = z.strictObject({
  keys: z
    .array(z.strictObject({ ssrKey: z.string(), count: z.literal(1), note: z.literal('') }))
    .min(1),
});

const overrides = z.strictObject({
  feeRequests: z
    .array(
      z.strictObject({
        feeKey: z.string(),
        amount: z.number().positive(),
        collectedCurrencyCode: z.string(),
      }),
    )
    .min(1),
});

export const extras: Endpoint[] = [
  endpoint('POST', 'v2/booking/ssrs/availability', call => {
    const { passengerKeys } = parseBody(call, availabilityRequest);
    const booking = bookingInState(getSession(call));
    const flights = booking.journeys
      .flatMap(({ segments }) => segments)
      .map(({ segmentKey, flightKey }) => ({
        segmentKey,
        flight: getFlight(call.world.schedule, flightKey),
      }));
    // Services are offered for whole journeys only. The segment and leg lists still hold one entry
    // per segment, with no services in them.
    return data({
      journeySsrs: booking.journeys.map(journey =>
        buildJourneySsrs(call.world, booking, journey, passengerKeys),
      ),
      segmentSsrs: flights.map(({ segmentKey, flight }) => ({
        segmentKey,
        segmentDetails: buildMarket([flight]),
        ssrs: [],
      })),
      legSsrs: flights.map(({ flight }) => ({
        legKey: getLegKey(flight),
        legDetails: buildMarket([flight]),
        ssrs: [],
      })),
    });
  }),

  endpoint('POST', 'v2/booking/ssrs', call => {
    const booking = bookingInState(getSession(call));
    // The body is parsed once, before the loop starts, so a malformed request sells nothing.
    for (const { ssrKey } of parseBody(call, sale).keys) sellSsr(call.world, booking, ssrKey);
    return EMPTY_RESPONSE;
  }),

  endpoint('PUT', 'v1/booking/fees', call => {
    const booking = bookingInState(getSession(call));
    for (const { feeKey, amount } of parseBody(call, overrides).feeRequests) {
      overrideFee(booking, feeKey, amount);
    }
    return EMPTY_RESPONSE;
  }),

  endpoint(
    'POST',
    'v2/booking/fareRules/category50/journeys/:journeyKey/segments/:segmentKey',
    call => {
      const { segments } = getJourney(bookingInState(getSession(call)), call.param('journeyKey'));
      // An unknown segment key gives `undefined` here, which `requireFound` below reports as a
      // missing fare.
      const segment = segments.find(({ segmentKey }) => segmentKey === call.param('segmentKey'));
      const cultureCode = getQueryParameter(call, 'cultureCode');
      if (getQueryParameter(call, 'convertToHtml') !== 'true') {
        throw new InvalidRequest(400, 'The app shows HTML: ask with "convertToHtml=true".');
      }
      return data(buildFareRulesResponse(requireFound(segment?.fares[0], 'Fare'), cultureCode));
    },
  ),
];

/**
 * Lists each service once, with its key and price for each passenger. If `passengerKeys` is empty, all passengers are included.
 */
function buildJourneySsrs(
  world: World,
  { passengers }: Booking,
  journey: Journey,
  passengerKeys: readonly string[],
) {
  const offers = passengers
    .map(({ passengerKey }) => passengerKey)
    .filter(key => passengerKeys.length === 0 || passengerKeys.includes(key))
    .flatMap(key => getSsrOffers(world, journey, key));
  // The map keeps one entry per service code. If P-1 and P-2 are both offered the same code,
  // `offers` has two elements but `ssrs` has one, and `passengersAvailability` then lists both
  // passengers under it.
  const ssrs = new Map(offers.map(({ code, feeCode }) => [code, feeCode]));
  const flights = getJourneyFlights(world.schedule, journey);
  // One flight without space for bags is enough to block the whole journey, since a service is
  // sold for all its flights together.
  const isSoldOut = flights.some(({ areBagsSoldOut }) => areBagsSoldOut);
  return {
    journeyKey: journey.journeyKey,
    journeyDetails: buildMarket(flights),
    ssrs: [...ssrs].map(([ssrCode, feeCode]) => ({
      ssrCode,
      feeCode,
      ssrType: BAGGAGE,
      inventoryControlled: isSoldOut,
      available: isSoldOut ? 0 : LEFT_FOR_SALE,
      limitPerPassenger: 1,
      passengersAvailability: Object.fromEntries(
        offers
          .filter(({ code }) => code === ssrCode)
          .map(({ passengerKey, ssrKey, price }) => [passengerKey, { ssrKey, price }]),
      ),
    })),
  };
}
