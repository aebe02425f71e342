/*
 * Shows a list of flight cards that differ in how their two fares can be offered. Each sample is
 * spread from one delayed, sold-out base flight, and overrides then set the prices and flags of
 * that card. Taps do nothing, as the handlers are `noop`.
 */
import { convertLocalToUtc } from '@/model/dates';
import type { AvailableFlight, LowestFare } from '@/model/records';
import { noop } from '@/model/utilities';
import { ChangeFlightCardView } from '@/widgets/flights';

import { Block } from '../Block';
import { soldOutOffer } from '../sampleOffer';

const { lowestClassicFare: noFare } = soldOutOffer;
/**
 * Later keys win in a spread, so `from(100)` is `noFare` with just its price replaced. Reserve
 * fares are built from this classic fare, too.
 */
const from = (startingPrice: number): LowestFare => ({ ...noFare, startingPrice });

/**
 * Only the actual arrival is moved. The second sample undoes this by copying its scheduled times
 * over the actual ones.
 */
const DELAYED: AvailableFlight = {
  ...soldOutOffer,
  isPurchased: false,
  arrivalTimeActual: convertLocalToUtc('2024-08-07T12:00'),
};

const FLIGHTS: AvailableFlight[] = [
  { ...DELAYED, isPurchased: true, lowestClassicFare: from(100), lowestReserveFare: from(700) },
  {
    ...DELAYED,
    flightIds: ['QB124'],
    departureTimeActual: DELAYED.departureTimeScheduled,
    arrivalTimeActual: DELAYED.arrivalTimeScheduled,
    isRebooked: true,
    lowestClassicFare: { ...noFare, isPurchased: true },
    lowestReserveFare: from(700),
  },
  { ...DELAYED, lowestClassicFare: from(0), lowestReserveFare: from(0) },
  { ...DELAYED, lowestClassicFare: from(100), lowestReserveFare: noFare },
  {
    ...DELAYED,
    lowestClassicFare: from(100),
    lowestReserveFare: { ...from(700), isUnavailable: true },
  },
  {
    ...DELAYED,
    lowestClassicFare: { ...noFare, isUnavailable: true },
    lowestReserveFare: { ...noFare, isRebooked: true },
  },
];

export const ChangeFlightCards = () => (
  <Block title="Change Flight Cards">
    {FLIGHTS.map((flight, index) => (
      <ChangeFlightCardView key={index} flight={flight} viewFlightDetails={noop} onFareTap={noop} />
    ))}
  </Block>
);
