/*
 * Checks the texts that `getPassengerDetails` produces for seats, bags, services and titles. Each
 * case describes its flights in a short form, a route such as "YYZ-YUL" mapped to a few
 * properties, from which the helpers build a full booking. The results are then flattened to
 * strings such as "YYZ-YUL 12B", so that the expected values stay readable.
 */
import { SegmentType } from '@/model/enumerations';
import type { BookingSegment } from '@/model/records';

import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerSegment,
  makeSegment,
} from '../../../../tests/support/bookings';
import { getPassengerDetails, type StationsLine } from './passengerDetails';

/**
 * What a case can say about a flight. Everything left out gets a default in `makeFlight`, so `{}`
 * is a flight of the own carrier without stops, seat or services.
 */
interface Flight {
  carrierCode?: string;
  segmentType?: SegmentType;
  stops?: readonly string[];
  seat?: string;
  seatProperty?: string;
  ssrs?: readonly string[];
}

/**
 * The hour is put into the time as it is, so it needs two digits, and it must stay below 23
 * because the arrival is one hour later.
 */
const getDesignator = (origin: string, destination: string, hour: number) => ({
  origin,
  destination,
  departure: `2030-05-02T${hour}:00:00`,
  arrival: `2030-05-02T${hour + 1}:00:00`,
});

/**
 * The route is split at the hyphen, and the seat and services go to passenger P-2 alone.
 */
function makeFlight(route: string, hour: number, flight: Flight): BookingSegment {
  const {
    carrierCode = 'QB',
    segmentType,
    stops = [],
    seat,
    seatProperty = '',
    ssrs = [],
  } = flight;
  const [origin = '', destination = ''] = route.split('-');
  // With the route "YYZ-YHZ" and the stop YUL this is YYZ, YUL, YHZ, which gives the legs YYZ-YUL
  // and YUL-YHZ below.
  const stations = [origin, ...stops, destination];
  const seatInformation = { propertyList: { [seatProperty]: 'TRUE' } };
  // The seat is recorded only for the first station. On a flight with a stop, the second leg
  // therefore has no seat of its own, which exercises the fallback to the first listed one.
  const seats = seat
    ? [{ unitDesignator: seat, departureStation: origin, isPending: false, seatInformation }]
    : [];
  // A flight without stops gets no legs at all, so the code under test has to use the segment
  // itself.
  return makeSegment({
    segmentType,
    designator: getDesignator(origin, destination, hour),
    identifier: { carrierCode },
    legs: stops.length
      ? stations.slice(1).map((to, index) => ({
          designator: getDesignator(stations[index] ?? '', to, hour),
        }))
      : [],
    passengerSegment: [
      makePassengerSegment({
        passengerKey: 'P-2',
        seats,
        ssrs: ssrs.map(ssrCode => ({ ssrCode })),
      }),
    ],
  });
}

/** The details of the second of two passengers. */
function getJourneys(journeys: readonly Record<string, Flight>[], isAgencyBooking = false) {
  // The hours keep the flights in order: the first journey departs at 10 and 12, the second at 14.
  // P-1 holds nothing, so picking the wrong passenger would make the seat cases fail.
  const booking = makeBooking({
    passengers: [makePassenger({ passengerKey: 'P-1' }), makePassenger({ passengerKey: 'P-2' })],
    journeys: journeys.map((flights, index) =>
      makeJourney({
        journeyKey: String(index),
        segments: Object.entries(flights).map(([route, flight], place) =>
          makeFlight(route, 10 + 4 * index + 2 * place, flight),
        ),
      }),
    ),
  });
  const write = ({ departureStation, arrivalStation, text }: StationsLine) =>
    `${departureStation}-${arrivalStation} ${text}`;
  return getPassengerDetails(booking, isAgencyBooking)[1]!.journeys.map(journey => ({
    ...journey,
    seats: journey.seats.map(write),
    checkedBags: write(journey.checkedBags),
  }));
}

test.each<[string, Record<string, Flight>, string[]]>([
  [
    'at the window',
    { 'YYZ-YUL': { seat: '12A', seatProperty: 'WINDOW' } },
    ['YYZ-YUL 12A | Window'],
  ],
  ['at the aisle', { 'YYZ-YUL': { seat: '12C', seatProperty: 'AISLE' } }, ['YYZ-YUL 12C | Aisle']],
  ['in the middle', { 'YYZ-YUL': { seat: '12B' } }, ['YYZ-YUL 12B']],
  ['that is not chosen yet', { 'YYZ-YUL': {} }, ['YYZ-YUL No seat selected']],
  [
    'that is kept at a stop',
    { 'YYZ-YHZ': { stops: ['YUL'], seat: '12B' } },
    ['YYZ-YUL 12B', 'YUL-YHZ 12B'],
  ],
  [
    "on another carrier's flight",
    { 'YOW-YYZ': { seat: '7C' }, 'YYZ-LHR': { carrierCode: 'BA', seat: '30K' } },
    ['YOW-YYZ 7C', 'YYZ-LHR Unavailable'],
  ],
])('the details list a seat %s', (_where, flights, expected) => {
  expect(getJourneys([flights])[0]?.seats).toEqual(expected);
});

test.each<[string, Flight[], boolean, string, string]>([
  ['two bags', [{ ssrs: ['1BAG', '2BAG'] }], false, 'YYZ-YUL 2', ''],
  [
    'no bag, but two services and one without a name',
    [{ ssrs: ['LANG', 'WCHC', 'EXST'] }],
    false,
    'YYZ-YUL No checked bags',
    'Does not speak English or French, mobility and wheelchair assistance, EXST',
  ],
  [
    'a bag in a booking from a travel agency',
    [{ ssrs: ['1BAG'] }],
    true,
    'YYZ-YUL Unavailable',
    '',
  ],
  ["another carrier's flight", [{ carrierCode: 'BA' }], false, 'YYZ-YUL Unavailable', ''],
])(
  'the details list the bags and services of a passenger with %s',
  (_what, [flight = {}], isAgencyBooking, checkedBags, specialServices) => {
    expect(getJourneys([{ 'YYZ-YUL': flight }], isAgencyBooking)).toMatchObject([
      { checkedBags, specialServices },
    ]);
  },
);

test('each direction has its own section, which includes the connecting flights of partners', () => {
  const passive = { carrierCode: 'BA', segmentType: SegmentType.Passive };
  // `toMatchObject` also compares the array length, so this proves that the partner's journey has
  // no section of its own. Its flight appears in the first section, and the bag line stretches to
  // LHR.
  expect(getJourneys([{ 'YOW-YYZ': { seat: '7C' } }, { 'YYZ-LHR': passive }])).toMatchObject([
    { seats: ['YOW-YYZ 7C', 'YYZ-LHR Unavailable'], checkedBags: 'YOW-LHR Unavailable' },
  ]);
  expect(getJourneys([{ 'YYZ-YUL': {} }, { 'YUL-YYZ': {} }])).toMatchObject([
    { title: 'Depart | Thursday, May 2, 2030' },
    { title: 'Return | Thursday, May 2, 2030' },
  ]);
});
