/*
 * Checks what a traveller is offered when changing a flight, mostly by running
 * `createAvailableFlights` on a small booking. `offerFlights` builds that booking, with flights 7
 * and 8 at 50 each, and derives the current flight from it as the app's own code does. The offered
 * prices are therefore compared with 100. Two helpers turn the resulting fares into short texts,
 * so that a table row can state a whole outcome. The last tests call the functions for the current
 * fare, the calendar and the change fees directly.
 */
import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makeSegment,
  makeTimeZone,
} from '../../../tests/support/bookings';
import { makeBusinessRules } from '../../../tests/support/businessRules';
import { convertLocalToUtc } from '../dates/wallClock';
import { ChargeType } from '../enumerations/charges';
import type { JourneyRules } from '../records/businessRules';
import type {
  FlightAvailabilityFare,
  FlightAvailabilityJourney,
} from '../records/flightAvailability';
import type { AvailableFlight, LowestFare } from '../records/flightOffers';
import { convertLowFareAvailabilityToCalendarFare } from './calendarFares';
import { getCurrentFlight, getCurrentJourneyTotalAmount } from './currentFlight';
import { hasNewChangeFee } from './changeFees';
import { createAvailableFlights } from './dayOfFlights';

/**
 * The booked departure is on this day, and so are the offered flights unless a test overrides
 * their times.
 */
const DAY = '2030-05-02';
/**
 * A class of service that counts as a downgrade for the product class `NV`.
 */
const LOWER_CABIN = 'YD';

/**
 * The product class doubles as the sell key. Without an amount, the fare has no price and must be
 * left out of the offer.
 */
const makeFare = (productClass: string, totalAmount?: number): FlightAvailabilityFare => ({
  fareSellKey: productClass,
  productClass,
  totalAmount,
  availableFareCharges: [],
});

/** A flight from Toronto to Vancouver. The service pads flight numbers with blanks. */
const makeOffer = (
  flightNumber: string,
  parts: Partial<FlightAvailabilityJourney> = {},
): FlightAvailabilityJourney => ({
  journeySellKey: flightNumber,
  departureStation: 'YYZ',
  arrivalStation: 'YVR',
  scheduledTimeDeparture: `${DAY}T08:00:00`,
  scheduledTimeArrival: `${DAY}T10:00:00`,
  departureStationAmenity: {},
  segments: flightNumber.split('+').map(number => ({
    departureStationAmenity: {},
    flightDesignator: { carrierCode: 'QB', flightNumber: ` ${number}` },
    duration: {},
    layover: {},
    legs: [],
  })),
  fares: [makeFare('FI', 100), makeFare('FR', 190), makeFare('NV', 250), makeFare('UL', 300)],
  ...parts,
});

interface Situation {
  /** The fare of the booked flights 7 and 8, which cost 100 together. */
  productClass?: string;
  /**
   * The class of service on flight 7 and on flight 8. One segment is booked per entry.
   */
  cabins?: [string, string];
  /**
   * Overrides for the rules of the only journey in the booking.
   */
  rule?: Partial<JourneyRules>;
  /**
   * Makes `DAY` free of charge, not `day`. If the two differ, the flag has no effect on the move.
   */
  isFreeDay?: boolean;
  /** The day to which the traveller would move. By default, this is the booked day. */
  day?: string;
  offers: FlightAvailabilityJourney[];
  earliestDeparture?: Date;
  latestArrival?: Date;
}

function offerFlights({
  productClass = 'FI',
  cabins = ['', ''],
  rule = {},
  isFreeDay = false,
  day = DAY,
  offers,
  ...limits
}: Situation) {
  // These charges are repeated on both segments, which makes the current total 50 + 50 = 100.
  const serviceCharges = [{ type: ChargeType.FarePrice, amount: 50 }];
  const passengerFares = [{ passengerType: 'ADT', serviceCharges }];
  const journey = makeJourney({
    designator: { origin: 'YYZ', destination: 'YVR', departure: `${DAY}T08:00:00` },
    segments: cabins.map((classOfService, index) =>
      makeSegment({
        identifier: { carrierCode: 'QB', identifier: String(7 + index) },
        fares: [{ productClass, classOfService, passengerFares }],
      }),
    ),
  });
  // The rules are passed on twice: the single rule tells whether this journey is disrupted, the
  // whole set whether any journey of the booking is.
  const businessRules = makeBusinessRules([rule]);
  const [journeyRule] = businessRules.result.accessRules.journeys;
  // The offsets are in minutes. They place the default flight, 08:00 to 10:00 local time, at 13:00
  // to 18:00 UTC.
  return createAvailableFlights({
    date: convertLocalToUtc(day),
    current: getCurrentFlight({ journey, rule: journeyRule, businessRules }),
    currencyCode: 'CAD',
    timeZones: { departure: makeTimeZone(-300), arrival: makeTimeZone(-480) },
    ...limits,
    items: [
      {
        availableJourneys: offers,
        lowFareAvailability: [
          { departureDate: `${DAY}T00:00:00`, isIROPFreeMove: isFreeDay, fare: makeFare('FI') },
        ],
      },
    ],
  });
}

/**
 * Gives, for example, "0 purchased originalClass": the price, the flags that are set, and the
 * second to last part of the message id. A price of 0 is kept, and only a missing one becomes
 * "none". Only `false` is filtered out, so an undefined flag would leave an extra blank and fail
 * the comparison.
 */
const summarizeLowestFare = (tile: LowestFare | undefined) =>
  [
    tile?.startingPrice ?? 'none',
    tile?.isPurchased && 'purchased',
    tile?.isRebooked && 'rebooked',
    tile?.isUnavailable && 'unavailable',
    tile?.fareUnavailableMessageId.split('.').at(-2),
  ]
    .filter(part => part !== false)
    .join(' ');

/**
 * Permits a free change without marking a flight as disrupted, so the move is only complimentary
 * if the day is free as well.
 */
const stormy = { isSameDayComp: true };
/**
 * As the booking has one journey, this makes both `isDisrupted` and `isIROP` true for the current
 * flight.
 */
const disrupted = { isIROP: true };

// The last two columns are the lowest classic and the lowest reserve fare. On a paid move they are
// differences to the current 100: `FI` gives 100 - 100 = 0 and `NV` gives 250 - 100 = 150.
// Complimentary and same-day moves charge no difference, hence 0 in both cabins. Offer "7+8"
// equals the booked flights and "9" does not, which decides between "purchased" or "rebooked" and
// no flag.
test.each<[string, string, Omit<Situation, 'offers'>, string, string]>([
  ['7+8', 'with a standard fare', {}, '0 purchased originalClass', '150 fareUnavailable'],
  ['9', 'with a standard fare', {}, '0 originalClass', '150 fareUnavailable'],
  [
    '7+8',
    'with a fare in the front cabin',
    { productClass: 'NV' },
    'none unavailable originalClass',
    '150 purchased fareUnavailable',
  ],
  [
    '9',
    'who may change free of charge because of a storm',
    { rule: stormy, isFreeDay: true },
    '0 complimentaryMove',
    '0 unavailable complimentaryMove',
  ],
  [
    '9',
    'who may change because of a storm, but not to this day',
    { rule: stormy },
    '0 originalClass',
    '150 fareUnavailable',
  ],
  [
    '9',
    'who changes on the day of departure',
    { rule: { isSameDay: true } },
    '0 sameDayChange',
    '0 unavailable sameDayChange',
  ],
  [
    '7+8',
    'who changes on the day of departure, to the next day',
    { rule: { isSameDay: true }, day: '2030-05-03' },
    '0 originalClass',
    '150 fareUnavailable',
  ],
  [
    '7+8',
    'rebooked to a lower cabin',
    { productClass: 'NV', cabins: [LOWER_CABIN, LOWER_CABIN], rule: disrupted, isFreeDay: true },
    '0 rebooked complimentaryMove',
    '0 rebookedIROPDowngrade',
  ],
  [
    '9',
    'rebooked to a lower cabin',
    { productClass: 'NV', cabins: [LOWER_CABIN, LOWER_CABIN], rule: disrupted, isFreeDay: true },
    '0 complimentaryMove',
    '0 otherIROPDowngrade',
  ],
  [
    '7+8',
    'rebooked to a lower cabin on one flight',
    { productClass: 'NV', cabins: ['', LOWER_CABIN], rule: disrupted, isFreeDay: true },
    '0 rebooked complimentaryMove',
    '0 mixedIROPDowngrade',
  ],
])('fares on flight %s for a traveller %s', (flightNumber, _who, situation, classic, reserve) => {
  const { flights } = offerFlights({ ...situation, offers: [makeOffer(flightNumber)] });
  expect(summarizeLowestFare(flights[0]?.lowestClassicFare)).toBe(classic);
  expect(summarizeLowestFare(flights[0]?.lowestReserveFare)).toBe(reserve);
});

/**
 * Lists classic fares before reserve fares, for example "FI 20.1 own". Here only `undefined` is
 * filtered out, so a flag that is `false` would show up in the text.
 */
const summarizeFares = (flight: AvailableFlight | undefined) =>
  [...(flight?.classicFares ?? []), ...(flight?.reserveFares ?? [])].map(
    ({ productClass, totalAmount, isPurchasedFare, isRebookedFare }) =>
      [productClass, totalAmount, isPurchasedFare && 'own', isRebookedFare && 'rebooked']
        .filter(part => part !== undefined)
        .join(' '),
  );

// Each case offers the booked flights 7 and 8 with a different list of fares.
test('the booked fare is shown on its flight, even if it is sold out', () => {
  const getFares = (fares: FlightAvailabilityFare[], situation: Omit<Situation, 'offers'> = {}) =>
    summarizeFares(
      offerFlights({ ...situation, offers: [makeOffer('7+8', { fares })] }).flights[0],
    );

  // In floating point, 120.1 - 100 is slightly less than 20.1, so this also requires a rounded
  // difference.
  expect(getFares([makeFare('FI', 120.1), makeFare('FL', 150)])).toEqual(['FI 20.1 own', 'FL 50']);
  // `FI` is not on offer here. It is added after the fares for sale, at a difference of 0.
  expect(getFares([makeFare('FL', 150)])).toEqual(['FL 50', 'FI 0 own']);
  expect(getFares([])).toEqual(['FI 0 own']);
  // On a disrupted flight, the added fare is marked as rebooked instead of purchased.
  expect(getFares([], { rule: disrupted })).toEqual(['FI 0 rebooked']);
  // The booked fare is left out if a better one is free, too.
  const free = { rule: stormy, isFreeDay: true };
  // Both fares cost 0 on a free day, whatever their prices of 120 and 150. `FI` must not be added
  // back after the filter has dropped it.
  expect(getFares([makeFare('FI', 120), makeFare('FR', 150)], free)).toEqual(['FR 0']);
});

test('a flight or fare with missing data is left out, and the others are still shown', () => {
  // Offers 1 to 5 each lack one thing: the sell key, the arrival station, a usable departure time,
  // a usable arrival time, or the segments. The year 0001 counts as no time at all. Offer 6 is
  // complete, but only its fare `FR` has both a sell key and a price.
  const { flights } = offerFlights({
    offers: [
      makeOffer('1', { journeySellKey: undefined }),
      makeOffer('2', { arrivalStation: undefined }),
      makeOffer('3', { scheduledTimeDeparture: '0001-01-01T00:00:00' }),
      makeOffer('4', { scheduledTimeArrival: '--:--' }),
      makeOffer('5', { segments: [] }),
      makeOffer('6', {
        fares: [
          { ...makeFare('FI', 100), fareSellKey: undefined },
          makeFare('FL'),
          makeFare('FR', 190),
        ],
        estimatedTimeDeparture: '0001-01-01T00:00:00',
        estimatedTimeArrival: `${DAY}T11:30:00`,
      }),
    ],
  });
  // The unusable estimate of the departure falls back to the scheduled 08:00, while the estimated
  // arrival of 11:30 is taken over. The duration ignores estimates: 13:00 to 18:00 UTC is five
  // hours.
  expect(flights).toMatchObject([
    {
      flightIds: ['QB6'],
      departureTimeScheduled: convertLocalToUtc(`${DAY}T08:00`),
      departureTimeActual: convertLocalToUtc(`${DAY}T08:00`),
      arrivalTimeScheduled: convertLocalToUtc(`${DAY}T10:00`),
      arrivalTimeActual: convertLocalToUtc(`${DAY}T11:30`),
      duration: { days: 0, hours: 5, minutes: 0 },
    },
  ]);
  // The price is 190 - 100 = 90.
  expect(summarizeFares(flights[0])).toEqual(['FR 90']);
});

// The pairs lie one minute apart, on either side of each limit. An equal time is already too
// tight.
test.each([
  ['the previous flight has arrived', { earliestDeparture: '12:59' }, 1],
  ['the previous flight is still in the air', { earliestDeparture: '13:00' }, 0],
  ['the next flight leaves later', { latestArrival: '18:01' }, 1],
  ['the next flight has already left', { latestArrival: '18:00' }, 0],
])('whether a flight from 13:00 to 18:00 UTC is offered when %s', (_when, limits, count) => {
  // The suffix Z makes these real instants, unlike the local times of the offers. The names must
  // match the optional limits of `offerFlights`, because they are spread into its argument.
  const instants = Object.entries(limits).map(([name, time]) => [
    name,
    new Date(`${DAY}T${time}:00Z`),
  ]);
  const { flights } = offerFlights({ ...Object.fromEntries(instants), offers: [makeOffer('9')] });
  expect(flights).toHaveLength(count);
});

// The first flag is only true if a complimentary change is permitted but the day is not free. The
// second depends on the present fare and the kind of move: a flexible fare has a fee on the day of
// departure only, and a disruption or a free day removes the fee.
test.each<[string, Omit<Situation, 'offers'>, boolean, boolean]>([
  ['a standard fare', {}, false, true],
  ['a flexible fare', { productClass: 'FL' }, false, false],
  [
    'a flexible fare on the day of departure',
    { productClass: 'FL', rule: { isSameDay: true } },
    false,
    true,
  ],
  ['a fare without fees', { productClass: 'FR' }, false, false],
  ['a disrupted flight', { rule: disrupted }, false, false],
  ['a free day in a storm', { rule: stormy, isFreeDay: true }, false, false],
  ['another day in a storm', { rule: stormy }, true, true],
])('which notes about fees are shown for %s', (_what, situation, isOutsideFreeMove, hasFees) => {
  // No flights are needed, because both flags follow from the current flight and the day.
  expect(offerFlights({ ...situation, offers: [] })).toMatchObject({
    isOutsideFreeMove,
    isAdditionalChargesApplicable: hasFees,
  });
});

// One segment costs 100 + 13 - 20 = 93, and the journey has two, which makes 186. The included tax
// and the points add nothing, and the child's 70 is ignored because only the first passenger type
// counts.
test('the current fare is what one passenger has paid, without points', () => {
  const charge = (type: ChargeType, amount: number) => ({ type, amount });
  const passengerFares = [
    {
      passengerType: 'ADT',
      serviceCharges: [
        charge(ChargeType.FarePrice, 100),
        charge(ChargeType.Tax, 13),
        charge(ChargeType.IncludedTax, 5),
        charge(ChargeType.PromotionDiscount, 20),
        charge(ChargeType.FarePoints, 7500),
      ],
    },
    { passengerType: 'CHD', serviceCharges: [charge(ChargeType.FarePrice, 70)] },
  ];
  // The second fare has no passenger fares and must count as nothing instead of failing.
  const segment = makeSegment({ fares: [{ passengerFares }, {}] });
  expect(getCurrentJourneyTotalAmount(makeJourney({ segments: [segment, segment] }))).toBe(186);
});

test('the calendar shows the difference to the current fare in whole dollars', () => {
  const makeDay = (totalAmount?: number, departureDate = `${DAY}T00:00:00`) => ({
    departureDate,
    fare: totalAmount === undefined ? undefined : { totalAmount },
    isIROPFreeMove: false,
    inboundOutbound: 2,
    fareAvailability: 0,
  });
  // Against a current total of 100, the differences are 25.5, rounded to 26, and -10, raised to 0.
  // The third day has no fare but stays in the list. The fourth has no date and is dropped, so
  // four days give three results.
  const days = [makeDay(125.5), makeDay(90), makeDay(), makeDay(200, '')];
  const fares = convertLowFareAvailabilityToCalendarFare(days, 100);
  expect(fares.map(({ lowestPrice }) => lowestPrice)).toEqual([26, 0, undefined]);
});

test('a change fee is only reported if it was not already part of the saved booking', () => {
  const charge = (amount: number) => [{ type: ChargeType.ServiceCharge, amount }];
  // Books one passenger with a separate `CHG` fee for each amount.
  const book = (...amounts: number[]) => {
    const fees = amounts.map(amount =>
      makePassengerFee({ code: 'CHG', serviceCharges: charge(amount) }),
    );
    return makeBooking({ passengers: [makePassenger({ fees })] });
  };
  expect(hasNewChangeFee(book(100), book(100))).toBe(false);
  // The totals are compared, not the single fees: 200 against 100 is an increase, although both
  // fees are equal to the saved one.
  expect(hasNewChangeFee(book(100, 100), book(100))).toBe(true);
});
