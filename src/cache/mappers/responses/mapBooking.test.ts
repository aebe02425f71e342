/*
 * Checks the booking mappers and the merge of a refreshed booking against fixtures of complete
 * responses. The first tests cover mapping alone: nothing may be lost, and only the balance is
 * required of the session's booking. The later ones map a refresh answer and merge it into a
 * stored booking, to pin down which stored fields survive. The helpers at the end walk the
 * declared record shapes, so that the check for lost fields follows the model.
 */
import {
  type Booking,
  booking as bookingRecord,
  type Property,
  type RecordShape,
} from '@/model/records';
import { isNullOrUndefinedOrEmptyObject } from '@/model/utilities';

import {
  GRAPHQL,
  makeBookingResponse,
  makeCompleteBooking,
  REFRESH,
} from '../../../../tests/support/completeBooking';
import type { BookingSource } from './bookingSource';
import { mapBookingGraphResponseToMemory, mapBookingResponseToMemory } from './mapBooking';
import { mergeRefreshedBooking } from './mergeRefreshedBooking';

test('REST and GraphQL responses map to the same booking, apart from its timestamps, and no field is lost', () => {
  const booking = makeCompleteBooking();

  // Guards the comparison below. A field that is empty in the fixture would compare equal even if
  // a mapper dropped it.
  expect(missingFields(bookingRecord, booking)).toEqual([]);
  expect(mapBookingGraphResponseToMemory(makeBookingResponse(GRAPHQL))).toEqual({
    ...booking,
    retrievedAt: undefined,
    timetableReadAt: undefined,
  });
});

test("the session's booking may lack every field except its balance", () => {
  // The round trip through JSON gives a value of type `any`, so the compiler accepts an answer
  // that lacks nearly everything.
  const answer = (breakdown: object) => JSON.parse(JSON.stringify({ data: { breakdown } }));
  expect(mapBookingResponseToMemory(answer({ balanceDue: 30 }))).toMatchObject({ journeys: [] });
  expect(() => mapBookingResponseToMemory(answer({}))).toThrow('no balance');
});

/**
 * The merge gets the answer twice, mapped and raw. In the mapped booking, a field that was not
 * selected looks the same as an empty one.
 */
const refresh = (stored: Booking, answer: BookingSource) =>
  mergeRefreshedBooking(stored, mapBookingGraphResponseToMemory(answer), answer);

test('a refresh keeps the stored fields that it does not select, except the short-lived ones', () => {
  const stored = makeCompleteBooking();

  // `isConfirming` is one of the short-lived fields, like the two balances below: the stored value
  // must vanish when the refresh does not select it. `toEqual` treats an undefined property like
  // an absent one.
  const forget = <Fee extends object>(fee: Fee) => ({ ...fee, isConfirming: undefined });
  expect(refresh(stored, makeBookingResponse(REFRESH))).toEqual({
    ...stored,
    timetableReadAt: expect.any(Number),
    breakdown: {
      ...stored.breakdown,
      pointsBalanceDue: undefined,
      authorizedBalanceDue: undefined,
    },
    passengers: stored.passengers.map(({ fees, infant, ...passenger }) => ({
      ...passenger,
      fees: fees.map(forget),
      infant: { ...infant, fees: infant?.fees.map(forget) },
    })),
  });
});

test('a refresh replaces the fields that it selects, even with empty values', () => {
  const stored = makeCompleteBooking();
  // A field set to null counts as selected and clears the stored value, whereas an omitted field
  // does not. So J1, which omits `flightType`, keeps 3 in the expectation below, and its null
  // `passengerSegment` becomes an empty list. J2 has nothing but its key and comes out without a
  // flight type or segments.
  const answer: BookingSource = {
    ...makeBookingResponse(REFRESH),
    comments: null,
    passengers: [{ value: { passengerKey: 'P1', fees: null, infant: null } }],
    journeys: [
      {
        journeyKey: 'J1',
        segments: [{ segmentKey: 'S1', externalIdentifier: null, passengerSegment: null }],
      },
      { journeyKey: 'J2' },
    ],
  };

  const { comments, passengers, journeys } = refresh(stored, answer);
  expect(comments).toEqual([]);
  expect(passengers).toMatchObject([{ fees: [], infant: { fees: [] } }]);
  expect(journeys).toMatchObject([
    {
      flightType: 3,
      segments: [{ passengerSegment: [], externalIdentifier: { identifier: undefined } }],
    },
    { flightType: undefined, segments: [] },
  ]);

  // When the answer has no journeys left, the points per journey in the breakdown must go too.
  const cancelled = refresh(stored, { ...answer, journeys: [] });
  expect(cancelled.breakdown?.journeys).toEqual({});
});

/** The declared fields that are empty in a record, at any depth. */
function missingFields(shape: RecordShape, record: object): string[] {
  // Goes through the declared fields instead of the record's own keys, so a key that is absent
  // altogether is reported as well. An empty value is reported once, as `shape.field`, and not
  // searched further.
  return Object.entries(shape.fields).flatMap(([name, property]) => {
    const value: unknown = Reflect.get(record, name);
    if (isNullOrUndefinedOrEmptyObject(value)) return `${shape.name}.${name}`;
    return recordsIn(property, value).flatMap(([of, nested]) => missingFields(of, nested));
  });
}

/**
 * Pairs the records inside a value with their shape, for `missingFields` to descend into. A single
 * record is wrapped in a list. Other holders go through `Object.values`, which serves lists and
 * keyed objects alike: { J1: a, J2: b } gives two pairs.
 */
function recordsIn(property: Property, value: unknown): [RecordShape, object][] {
  if (typeof property === 'string' || !('of' in property) || !value) return [];
  const isOne = property.holds === 'one' || property.holds === 'optional';
  const records = isOne ? [value] : Object.values(value);
  return records.map(nested => [property.of, nested]);
}
