/*
 * Supplies three flight offers for the states of a fare choice: all fares on sale, just the
 * traveller's own fare left, and no fares at all. The second and third offers spread the first and
 * then replace what differs, so a change to `sampleOffer` also reaches them wherever they don't
 * override it. All three keep the `journeySellKey` 'evening', so it can't tell them apart in a
 * list.
 */
import { convertLocalToUtc } from '@/model/dates';
import type { AvailableFlight, ChangeFlightFare, LowestFare } from '@/model/records';

/**
 * Builds a fare with no charges. The caller can spread the result to add flags, as
 * `sampleOwnOffer` does with `isPurchasedFare`.
 */
const makeFare = (productIdentifier: string, productClass: string, totalAmount: number) => ({
  productIdentifier,
  productClass,
  totalAmount,
  availableFareCharges: [],
});

/**
 * Sorted by rising price. The first amount, 0, must agree with the `lowestClassicFare` of
 * `sampleOffer`, which is written by hand and not computed from this list.
 */
const CLASSIC_FARES: ChangeFlightFare[] = [
  makeFare('Basic', 'BS', 0),
  makeFare('Holdra', 'FI', 42.4),
  makeFare('Flexible', 'FL', 98),
  makeFare('Wendle', 'FR', 1234.4),
];
/**
 * The first amount, 410, is repeated by hand in the `lowestReserveFare` of `sampleOffer`. Change
 * both together.
 */
const RESERVE_FARES: ChangeFlightFare[] = [
  makeFare('Corvo', 'NV', 410),
  makeFare('Pinnar', 'UL', 655.6),
];

/**
 * Gives the plain case, in which the fare is neither bought nor unavailable. Callers spread the
 * result and set the flags afterwards: a flag that comes before the spread would be overwritten
 * with false.
 */
const makeLowestFare = (startingPrice: number): LowestFare => ({
  startingPrice,
  isPurchased: false,
  isRebooked: false,
  isUnavailable: false,
  fareUnavailableMessageId: 'changeFlightCard.modal.fareUnavailable.originalClass.message',
});

/**
 * Makes a segment with exactly one leg and puts the same carrier code on both. A connecting flight
 * therefore needs one call for each flight, as in `sampleOwnOffer` with QB and BA.
 */
const makeSegment = (carrierCode: string, equipmentType: string) => ({
  departureStationAmenity: {},
  flightDesignator: { carrierCode },
  duration: {},
  layover: {},
  legs: [
    {
      departureStationAmenity: {},
      flightDesignator: { carrierCode },
      legInfo: { legSSRs: [], equipmentType },
      duration: {},
      estimatedDuration: {},
      layover: {},
      estimatedLayover: {},
    },
  ],
});

/** An evening flight with all fares on sale. */
export const sampleOffer: AvailableFlight = {
  journeySellKey: 'evening',
  isConnecting: false,
  flightIds: ['QB124'],
  departureAirportId: 'YTZ',
  departureTimeScheduled: convertLocalToUtc('2030-03-05T20:30'),
  departureTimeActual: convertLocalToUtc('2030-03-05T20:30'),
  arrivalAirportId: 'YHZ',
  arrivalTimeScheduled: convertLocalToUtc('2030-03-05T23:40'),
  arrivalTimeActual: convertLocalToUtc('2030-03-05T23:40'),
  stopsCount: 0,
  duration: { days: 0, hours: 2, minutes: 10 },
  isPurchased: false,
  isRebooked: false,
  isMixedFares: false,
  isIROPDowngrade: false,
  lowestClassicFare: makeLowestFare(0),
  lowestReserveFare: makeLowestFare(410),
  classicFares: CLASSIC_FARES,
  reserveFares: RESERVE_FARES,
  currencyCode: 'CAD',
  availableJourney: {
    departureStationAmenity: {},
    fares: [],
    segments: [makeSegment('QB', '295')],
  },
};

/** `sampleOffer`, delayed until after midnight, with a connecting flight of a partner. Only the traveller's own fare is left. */
export const sampleOwnOffer: AvailableFlight = {
  ...sampleOffer,
  flightIds: ['QB124', 'BA6094'],
  isConnecting: true,
  departureTimeActual: convertLocalToUtc('2030-03-06T00:15'),
  arrivalAirportId: 'LHR',
  arrivalTimeScheduled: convertLocalToUtc('2030-03-06T11:40'),
  arrivalTimeActual: convertLocalToUtc('2030-03-06T15:25'),
  stopsCount: 1,
  duration: { days: 0, hours: 14, minutes: 10 },
  isPurchased: true,
  lowestClassicFare: { ...makeLowestFare(98), isPurchased: true },
  lowestReserveFare: { ...makeLowestFare(0), isUnavailable: true },
  classicFares: [{ ...makeFare('Flexible', 'FL', 0), isPurchasedFare: true }],
  reserveFares: [],
  availableJourney: {
    ...sampleOffer.availableJourney,
    segments: [makeSegment('QB', '295'), makeSegment('BA', '777')],
  },
};

/**
 * The order matters: `startingPrice` is replaced after the spread, so it ends as undefined and not
 * as 0, which is a real price in `sampleOffer`. `soldOutOffer` uses this same object for both
 * lowest fares, so it must not be mutated.
 */
const NO_FARE: LowestFare = {
  ...makeLowestFare(0),
  startingPrice: undefined,
  fareUnavailableMessageId: 'changeFlightCard.modal.fareUnavailable.message',
};

/** The flight to which the airline has moved the traveller after a disruption. It is late, and has no fares to choose from. */
export const soldOutOffer: AvailableFlight = {
  ...sampleOffer,
  flightIds: ['QB124', 'QB125'],
  departureTimeScheduled: convertLocalToUtc('2024-08-07T09:30'),
  departureTimeActual: convertLocalToUtc('2024-08-07T10:00'),
  arrivalAirportId: 'MDW',
  arrivalTimeScheduled: convertLocalToUtc('2024-08-07T11:30'),
  arrivalTimeActual: convertLocalToUtc('2024-08-07T12:30'),
  duration: { days: 0, hours: 2, minutes: 0 },
  isPurchased: true,
  isMixedFares: true,
  isIROPDowngrade: true,
  lowestClassicFare: NO_FARE,
  lowestReserveFare: NO_FARE,
  classicFares: [],
  reserveFares: [],
  availableJourney: { departureStationAmenity: {}, fares: [], segments: [] },
};
