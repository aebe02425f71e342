/*
 * Rebooks or cancels journeys of the session's booking. A request passes three stages: the schema
 * checks its shape, the handler compares its record locators and token with the session, and
 * `applyChanges` compares each item with the saved booking before it changes anything. The changes
 * are made to a clone, which replaces the session's booking only if all of them were possible and
 * the resulting flights are still in order. Details that contradict the booking or the schedule
 * throw a 400, while a change that the terms forbid gives a normal answer with `ChangeNotAllowed`.
 */
import { z } from 'zod';

import type { Booking } from '../airline/booking';
import { cancelJourney, changeJourney } from '../airline/changes';
import { FLIGHT_DIRECTIONS } from '../airline/codes';
import { requireFound } from '../airline/find';
import { getDirection, getJourneyFlights, getOwnJourneys, getRoute } from '../airline/journeys';
import {
  getFareKey,
  getFlightsOfSellKey,
  getProductOfFareKey,
  getSellKey,
} from '../airline/sellKeys';
import { bookingInState } from '../airline/session';
import { getJourneyTerms, getOfferedProducts } from '../airline/terms';
import type { Session, World } from '../airline/world';
import { type Endpoint, endpoint, getQueryParameter, json, parseBody } from '../http/call';
import { InvalidRequest } from '../refusals';
import { getSession, withClient } from './access';

const NO_CHANGE = 0;
const CHANGE = 1;
const CANCEL = 2;

/**
 * Items without new flights must send exactly this text in both time fields, whereas their two
 * keys must be null.
 */
const NO_DATE = '0001-01-01T00:00:00';

const common = {
  /** The journey's `sellKey` from the business rules, followed by its direction and product class, such as "_outbound_FI". */
  flightJourneySellKeyToCancel: z.string(),
  changeFlightFareKeyToCancel: z.null(),
  direction: z.literal([1, 2]),
  restoreClassOfService: z.boolean(),
};

/**
 * `modifyType` selects the shape. With 1, all four details of the new flights are required; with 0
 * or 2, they must be null or `NO_DATE`. This also lets TypeScript treat the new keys as strings
 * once `modifyType` is known to be `CHANGE`.
 */
const change = z.discriminatedUnion('modifyType', [
  z.strictObject({
    ...common,
    modifyType: z.literal(CHANGE),
    newFlightJourneySellKey: z.string(),
    newFlightFareKey: z.string(),
    newFlightJourneySTD: z.iso.datetime({ local: true }),
    newFlightJourneySTA: z.iso.datetime({ local: true }),
  }),
  z.strictObject({
    ...common,
    modifyType: z.literal([NO_CHANGE, CANCEL]),
    newFlightJourneySellKey: z.null(),
    newFlightFareKey: z.null(),
    newFlightJourneySTD: z.literal(NO_DATE),
    newFlightJourneySTA: z.literal(NO_DATE),
  }),
]);

type Change = z.infer<typeof change>;

const changeRequest = z.strictObject({
  changeFlightViewModel: z.array(change),
  recordlocator: z.string(),
  authorization: z.string(),
});

export const flightChange: Endpoint[] = withClient('flightChange', [
  endpoint('POST', 'FlightChange', call => {
    const request = parseBody(call, changeRequest);
    const session = getSession(call);
    // `applyChanges` can stop halfway, for example when the first of two journeys was cancelled
    // and the second cannot change. The clone keeps such a partial result out of the session.
    const booking = structuredClone(bookingInState(session));
    const locators = [getQueryParameter(call, 'recordLocator'), request.recordlocator];
    if (locators.some(it => it !== booking.recordLocator)) {
      throw new InvalidRequest(
        400,
        `The session of this token holds the booking ${booking.recordLocator}.`,
      );
    }
    if (request.authorization !== session.token) {
      throw new InvalidRequest(400, 'The token in the body is not the one in the header.');
    }
    const isDone = applyChanges(call.world, session, booking, request.changeFlightViewModel);
    if (!isDone) return json({ success: false, errors: [{ code: 'ChangeNotAllowed' }] });
    // Reached only after success, so after a refusal the session still refers to the booking it
    // had.
    session.booking = booking;
    return json({ success: true, errors: [] });
  }),
]);

/** Makes the changes, and returns whether they were possible. If not, some may have been made, so pass a copy of the booking. */
function applyChanges(
  world: World,
  session: Session,
  booking: Booking,
  changes: readonly Change[],
): boolean {
  // The details are checked against the booking in `world.bookings`, but the changes go to the
  // copy that was passed in. A journey can therefore pass the checks and still be missing below,
  // which returns false.
  const saved = requireFound(world.bookings.get(booking.recordLocator), 'Booking');
  // Checks the items with `NO_CHANGE` too, and finishes before the first change, so a wrong detail
  // in the last item throws while the copy is still untouched.
  for (const it of changes) requireConsistentChange(world, saved, it);
  const wanted = changes.filter(({ modifyType }) => modifyType !== NO_CHANGE);
  for (const it of wanted) {
    // Looked up in each round, because earlier rounds have altered `booking`.
    const journey = findJourneyBySellKey(world, booking, it);
    if (!journey || !getJourneyTerms(world, booking, journey).canChange) return false;
    // Only `CANCEL` can get here, because `NO_CHANGE` was filtered out above.
    if (it.modifyType !== CHANGE) {
      cancelJourney(world, booking, journey);
      continue;
    }
    changeJourney(world, session, booking, journey, {
      flights: getFlightsOfSellKey(world.schedule, it.newFlightJourneySellKey),
      productClass: getProductOfFareKey(it.newFlightFareKey),
      restoresCabin: it.restoreClassOfService,
    });
  }
  // An empty list, or one with only unchanged journeys, counts as not possible. The order is
  // tested once at the end, so that moving both directions to later dates does not fail on the
  // state in between.
  return wanted.length > 0 && isInOrder(world, booking);
}

function findJourneyBySellKey({ schedule }: World, booking: Booking, it: Change) {
  // Takes the text before the first underscore, so a sell key must not contain one. The journey's
  // own key is computed from its flights in the schedule.
  const [sellKey] = it.flightJourneySellKeyToCancel.split('_');
  return getOwnJourneys(booking).find(
    journey => getSellKey(getJourneyFlights(schedule, journey)) === sellKey,
  );
}

/** Rejects the request if its details of the journey or of the new flights are wrong. */
function requireConsistentChange(world: World, saved: Booking, it: Change): void {
  // A key that ends in "_outbound_FI" gives the way "outbound" and the product class "FI". A part
  // that is absent becomes undefined and is refused by the comparisons below.
  const [sellKey, way, productClass] = it.flightJourneySellKeyToCancel.split('_');
  const journey = findJourneyBySellKey(world, saved, it);
  if (!journey)
    throw new InvalidRequest(400, `${saved.recordLocator} has no journey "${sellKey}".`);
  const terms = getJourneyTerms(world, saved, journey);
  const direction = getDirection(saved, journey);
  requireSame('direction', it.direction, direction);
  requireSame('way', way, direction === FLIGHT_DIRECTIONS.Outbound ? 'outbound' : 'inbound');
  requireSame('product class', productClass, terms.productClass);
  if (it.modifyType !== CHANGE) return;

  const flights = getFlightsOfSellKey(world.schedule, it.newFlightJourneySellKey);
  // With no flights this is an empty text, which cannot equal a time that passed the schema.
  const departure = flights[0]?.departure ?? '';
  requireSame('new route', getRoute(flights), getRoute(getJourneyFlights(world.schedule, journey)));
  // Both times are compared as text, so another spelling of the same moment is refused.
  requireSame('newFlightJourneySTD', it.newFlightJourneySTD, departure);
  requireSame('newFlightJourneySTA', it.newFlightJourneySTA, flights.at(-1)?.arrival);
  // The offer depends on the departure date: "2030-05-02T09:15:00" is cut to "2030-05-02". Only
  // fare keys built from these very flights are accepted, so `applyChanges` can read the product
  // from the key.
  const fareKeys = getOfferedProducts(terms, departure.slice(0, 10)).map(it =>
    getFareKey(it, flights),
  );
  if (!fareKeys.includes(it.newFlightFareKey)) {
    throw new InvalidRequest(400, `"${it.newFlightFareKey}" is not on offer for these flights.`);
  }
}

/**
 * Compares strictly, without conversion: the number 1 and the text "1" are different.
 */
function requireSame(name: string, sent: unknown, expected: unknown): void {
  if (sent !== expected) throw new InvalidRequest(400, `The ${name} is ${expected}, not ${sent}.`);
}

/** Whether each flight leaves after the previous one has arrived. */
function isInOrder({ schedule }: World, { journeys }: Booking): boolean {
  // Joins the flights of all journeys into one list, so the gap between the last outbound flight
  // and the first return flight is tested as well. This needs the journeys in travel order. A
  // departure at the very moment of arrival is refused.
  const flights = journeys.flatMap(journey => getJourneyFlights(schedule, journey));
  return flights.every((flight, index) => {
    const previous = flights[index - 1];
    return !previous || previous.arrivesAt < flight.departsAt;
  });
}
