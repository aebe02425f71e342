import { z } from 'zod';

import type { Booking, Journey } from '../../airline/booking';
import { overrideFee } from '../../airline/fees';
import { findJourney, found } from '../../airline/find';
import { flightsOf } from '../../airline/journeys';
import { findFlight } from '../../airline/schedule';
import { bookingInState } from '../../airline/session';
import { sellSsr, ssrOffers } from '../../airline/ssrs';
import type { World } from '../../airline/world';
import { data, DONE, type Endpoint, endpoint, readBody, readQuery } from '../../http/call';
import { Mistake } from '../../refusals';
import { sessionOf } from '../access';
import { describeMarket, legKeyOf } from './describeBooking';
import { describeFareRules } from './describeFareRules';

const BAGGAGE = 3;
const LEFT_FOR_SALE = 40;

const availabilityRequest = z.strictObject({
  trips: z.tuple([]),
  passengerKeys: z.array(z.string()),
});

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
    const { passengerKeys } = readBody(call, availabilityRequest);
    const booking = bookingInState(sessionOf(call));
    const flights = booking.journeys
      .flatMap(({ segments }) => segments)
      .map(({ segmentKey, flightKey }) => ({
        segmentKey,
        flight: findFlight(call.world.schedule, flightKey),
      }));
    return data({
      journeySsrs: booking.journeys.map(journey =>
        describeOffers(call.world, booking, journey, passengerKeys),
      ),
      segmentSsrs: flights.map(({ segmentKey, flight }) => ({
        segmentKey,
        segmentDetails: describeMarket([flight]),
        ssrs: [],
      })),
      legSsrs: flights.map(({ flight }) => ({
        legKey: legKeyOf(flight),
        legDetails: describeMarket([flight]),
        ssrs: [],
      })),
    });
  }),

  endpoint('POST', 'v2/booking/ssrs', call => {
    const booking = bookingInState(sessionOf(call));
    for (const { ssrKey } of readBody(call, sale).keys) sellSsr(call.world, booking, ssrKey);
    return DONE;
  }),

  endpoint('PUT', 'v1/booking/fees', call => {
    const booking = bookingInState(sessionOf(call));
    for (const { feeKey, amount } of readBody(call, overrides).feeRequests) {
      overrideFee(booking, feeKey, amount);
    }
    return DONE;
  }),

  endpoint(
    'POST',
    'v2/booking/fareRules/category50/journeys/:journeyKey/segments/:segmentKey',
    call => {
      const { segments } = findJourney(bookingInState(sessionOf(call)), call.param('journeyKey'));
      const segment = segments.find(({ segmentKey }) => segmentKey === call.param('segmentKey'));
      const cultureCode = readQuery(call, 'cultureCode');
      if (readQuery(call, 'convertToHtml') !== 'true') {
        throw new Mistake(400, 'The app shows HTML: ask with "convertToHtml=true".');
      }
      return data(describeFareRules(found(segment?.fares[0], 'Fare'), cultureCode));
    },
  ),
];

/** Every service once, with its key and price for each of the passengers; for all when none is named. */
function describeOffers(
  world: World,
  { passengers }: Booking,
  journey: Journey,
  passengerKeys: readonly string[],
) {
  const offers = passengers
    .map(({ passengerKey }) => passengerKey)
    .filter(key => passengerKeys.length === 0 || passengerKeys.includes(key))
    .flatMap(key => ssrOffers(world, journey, key));
  const ssrs = new Map(offers.map(({ code, feeCode }) => [code, feeCode]));
  const flights = flightsOf(world.schedule, journey);
  const isSoldOut = flights.some(({ areBagsSoldOut }) => areBagsSoldOut);
  return {
    journeyKey: journey.journeyKey,
    journeyDetails: describeMarket(flights),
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
