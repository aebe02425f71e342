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

const DAY = '2030-05-02';
const LOWER_CABIN = 'YD';

const makeFare = (productClass: string, totalAmount?: number): FlightAvailabilityFare => ({
  fareSellKey: productClass,
  productClass,
  totalAmount,
  availableFareCharges: [],
});

/** From Toronto to Vancouver. The service fills up flight numbers with blanks. */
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
  /** Of the booked flights, 7 and 8, which cost 100 together. */
  productClass?: string;
  cabins?: [string, string];
  rule?: Partial<JourneyRules>;
  isFreeDay?: boolean;
  /** To which the traveller would move; otherwise it is the booked one. */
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
  const businessRules = makeBusinessRules([rule]);
  const [journeyRule] = businessRules.result.accessRules.journeys;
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

const stormy = { isSameDayComp: true };
const disrupted = { isIROP: true };

test.each<[string, string, Omit<Situation, 'offers'>, string, string]>([
  ['7+8', 'bought', {}, '0 purchased originalClass', '150 fareUnavailable'],
  ['9', 'bought', {}, '0 originalClass', '150 fareUnavailable'],
  [
    '7+8',
    'bought in the front cabin',
    { productClass: 'NV' },
    'none unavailable originalClass',
    '150 purchased fareUnavailable',
  ],
  [
    '9',
    'warned of a storm',
    { rule: stormy, isFreeDay: true },
    '0 complimentaryMove',
    '0 unavailable complimentaryMove',
  ],
  ['9', 'warned of a storm, later', { rule: stormy }, '0 originalClass', '150 fareUnavailable'],
  [
    '9',
    'changed on the day itself',
    { rule: { isSameDay: true } },
    '0 sameDayChange',
    '0 unavailable sameDayChange',
  ],
  [
    '7+8',
    'changed on the day itself, to the next',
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
])('flight %s for somebody %s', (flightNumber, _who, situation, classic, reserve) => {
  const { flights } = offerFlights({ ...situation, offers: [makeOffer(flightNumber)] });
  expect(summarizeLowestFare(flights[0]?.lowestClassicFare)).toBe(classic);
  expect(summarizeLowestFare(flights[0]?.lowestReserveFare)).toBe(reserve);
});

const summarizeFares = (flight: AvailableFlight | undefined) =>
  [...(flight?.classicFares ?? []), ...(flight?.reserveFares ?? [])].map(
    ({ productClass, totalAmount, isPurchasedFare, isRebookedFare }) =>
      [productClass, totalAmount, isPurchasedFare && 'own', isRebookedFare && 'rebooked']
        .filter(part => part !== undefined)
        .join(' '),
  );

test('the booked fare is shown on its flight, also when it is sold out', () => {
  const getFares = (fares: FlightAvailabilityFare[], situation: Omit<Situation, 'offers'> = {}) =>
    summarizeFares(
      offerFlights({ ...situation, offers: [makeOffer('7+8', { fares })] }).flights[0],
    );

  expect(getFares([makeFare('FI', 120.1), makeFare('FL', 150)])).toEqual(['FI 20.1 own', 'FL 50']);
  expect(getFares([makeFare('FL', 150)])).toEqual(['FL 50', 'FI 0 own']);
  expect(getFares([])).toEqual(['FI 0 own']);
  expect(getFares([], { rule: disrupted })).toEqual(['FI 0 rebooked']);
  // A better one is just as free.
  const free = { rule: stormy, isFreeDay: true };
  expect(getFares([makeFare('FI', 120), makeFare('FR', 150)], free)).toEqual(['FR 0']);
});

test('a flight or fare that lacks something costs only itself', () => {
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
  expect(summarizeFares(flights[0])).toEqual(['FR 90']);
});

test.each([
  ['after the flight before it arrives', { earliestDeparture: '12:59' }, 1],
  ['while that one is in the air', { earliestDeparture: '13:00' }, 0],
  ['before the flight after it departs', { latestArrival: '18:01' }, 1],
  ['when that one has left', { latestArrival: '18:00' }, 0],
])('a flight from 13 to 18 o’clock in Greenwich, %s: %o', (_when, limits, count) => {
  const instants = Object.entries(limits).map(([name, time]) => [
    name,
    new Date(`${DAY}T${time}:00Z`),
  ]);
  const { flights } = offerFlights({ ...Object.fromEntries(instants), offers: [makeOffer('9')] });
  expect(flights).toHaveLength(count);
});

test.each<[string, Omit<Situation, 'offers'>, boolean, boolean]>([
  ['a standard fare', {}, false, true],
  ['a flexible fare', { productClass: 'FL' }, false, false],
  [
    'a flexible fare on the day itself',
    { productClass: 'FL', rule: { isSameDay: true } },
    false,
    true,
  ],
  ['a fare without fees', { productClass: 'FR' }, false, false],
  ['a disrupted flight', { rule: disrupted }, false, false],
  ['a free day in a storm', { rule: stormy, isFreeDay: true }, false, false],
  ['another day in a storm', { rule: stormy }, true, true],
])('what to say about fees: %s', (_what, situation, isOutsideFreeMove, hasFees) => {
  expect(offerFlights({ ...situation, offers: [] })).toMatchObject({
    isOutsideFreeMove,
    isAdditionalChargesApplicable: hasFees,
  });
});

test('the current fare is what one passenger has paid in money', () => {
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
  const segment = makeSegment({ fares: [{ passengerFares }, {}] });
  expect(getCurrentJourneyTotalAmount(makeJourney({ segments: [segment, segment] }))).toBe(186);
});

test('the calendar tells whole dollars beyond the current fare', () => {
  const makeDay = (totalAmount?: number, departureDate = `${DAY}T00:00:00`) => ({
    departureDate,
    fare: totalAmount === undefined ? undefined : { totalAmount },
    isIROPFreeMove: false,
    inboundOutbound: 2,
    fareAvailability: 0,
  });
  const days = [makeDay(125.5), makeDay(90), makeDay(), makeDay(200, '')];
  const fares = convertLowFareAvailabilityToCalendarFare(days, 100);
  expect(fares.map(({ lowestPrice }) => lowestPrice)).toEqual([26, 0, undefined]);
});

test('only a fee beyond that of an earlier change is told', () => {
  const charge = (amount: number) => [{ type: ChargeType.ServiceCharge, amount }];
  const book = (...amounts: number[]) => {
    const fees = amounts.map(amount =>
      makePassengerFee({ code: 'CHG', serviceCharges: charge(amount) }),
    );
    return makeBooking({ passengers: [makePassenger({ fees })] });
  };
  expect(hasNewChangeFee(book(100), book(100))).toBe(false);
  expect(hasNewChangeFee(book(100, 100), book(100))).toBe(true);
});
