/*
 * Supplies a booked journey of four segments and the airports that they use. Each origin and
 * destination code of `journey` has an entry in `airports`, so add an airport along with a segment
 * that uses a new code.
 */
import type { Airport, BookingJourney } from '@/model/records';

/**
 * The object has no declared type of its own. It is checked where `journey` takes it as part of a
 * `BookingJourney`.
 */
const makeSegment = (segmentKey: string, origin: string, destination: string, flight: string) => ({
  segmentKey,
  identifier: { carrierCode: 'QB', identifier: flight },
  designator: { origin, destination },
  legs: [],
  fares: [],
  passengerSegment: [],
});

/**
 * Segments are told apart by key, since flight 987 occurs twice. The initial `currentSegmentKey`
 * of the playground is '12', so that key must stay in this list.
 */
export const journey: BookingJourney = {
  segments: [
    makeSegment('12', 'YYG', 'EWR', '456'),
    makeSegment('21', 'EWR', 'YYG', '123'),
    makeSegment('34', 'EWT', 'YYG', '987'),
    makeSegment('45', 'CGR', 'YYG', '987'),
  ],
};

/**
 * One name serves as both the short and the long English name.
 */
const makeAirport = (iataCode: string, name: string): Airport => ({
  iataCode,
  provinceStateCode: 'BC',
  active: true,
  activeOnWeb: true,
  countries: [],
  airportNames: [{ lang: 'en', name, longName: name }],
  carriers: [],
  terminals: [],
  securityGates: [],
});

/** Like some of the airline's airports, these have no French names. */
export const airports: Airport[] = [
  makeAirport('YYG', 'Charlottetown,'),
  makeAirport('EWR', 'New York-Newark,'),
  makeAirport('EWT', 'New York-Newark Loong,'),
  makeAirport('CGR', 'Calgary,'),
];
