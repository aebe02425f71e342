import { z } from 'zod';

import type { Booking } from '../airline/booking';
import { cancelJourney, changeJourney } from '../airline/changes';
import { flightsOf } from '../airline/journeys';
import { flightsOfSellKey, productOfFareKey, sellKeyOf } from '../airline/sellKeys';
import { bookingInState } from '../airline/session';
import { termsOf } from '../airline/terms';
import type { Session, World } from '../airline/world';
import { type Endpoint, endpoint, json, readBody, readQuery } from '../http/call';
import { Mistake } from '../refusals';
import { sessionOf, withClient } from './access';

const NO_CHANGE = 0;
const CHANGE = 1;
const CANCEL = 2;

const common = {
  /** As the business rules name the journey, followed by "_outbound_FI" or the like. */
  flightJourneySellKeyToCancel: z.string().regex(/_(outbound|inbound)_\w*$/),
  changeFlightFareKeyToCancel: z.null(),
  newFlightJourneySTD: z.iso.datetime({ local: true }),
  newFlightJourneySTA: z.iso.datetime({ local: true }),
  direction: z.literal([1, 2]),
  restoreClassOfService: z.boolean(),
};

const change = z.discriminatedUnion('modifyType', [
  z.strictObject({
    ...common,
    modifyType: z.literal(CHANGE),
    newFlightJourneySellKey: z.string(),
    newFlightFareKey: z.string(),
  }),
  z.strictObject({
    ...common,
    modifyType: z.literal([NO_CHANGE, CANCEL]),
    newFlightJourneySellKey: z.string().nullable(),
    newFlightFareKey: z.string().nullable(),
  }),
]);

const changeRequest = z.strictObject({
  changeFlightViewModel: z.array(change),
  recordlocator: z.string(),
  authorization: z.string(),
});

export const flightChange: Endpoint[] = withClient('flightChange', [
  endpoint('POST', 'FlightChange', call => {
    const request = readBody(call, changeRequest);
    const session = sessionOf(call);
    const booking = structuredClone(bookingInState(session));
    const locators = [readQuery(call, 'recordLocator'), request.recordlocator];
    if (locators.some(it => it !== booking.recordLocator)) {
      throw new Mistake(
        400,
        `The session of this token holds the booking ${booking.recordLocator}.`,
      );
    }
    if (request.authorization !== session.token) {
      throw new Mistake(400, 'The token in the body is not the one in the header.');
    }
    const isDone = applyChanges(call.world, session, booking, request.changeFlightViewModel);
    if (!isDone) return json({ success: false, errors: [{ code: 'ChangeNotAllowed' }] });
    session.booking = booking;
    return json({ success: true, errors: [] });
  }),
]);

/** Tells whether all of them could be made. */
function applyChanges(
  world: World,
  session: Session,
  booking: Booking,
  changes: readonly z.infer<typeof change>[],
): boolean {
  const wanted = changes.filter(({ modifyType }) => modifyType !== NO_CHANGE);
  for (const it of wanted) {
    const [sellKey] = it.flightJourneySellKeyToCancel.split('_');
    const journey = booking.journeys.find(
      candidate => sellKeyOf(flightsOf(world.schedule, candidate)) === sellKey,
    );
    if (!journey || !termsOf(world, booking, journey).canChange) return false;
    if (it.modifyType !== CHANGE) {
      cancelJourney(world, booking, journey);
      continue;
    }
    changeJourney(world, session, booking, journey, {
      flights: flightsOfSellKey(world.schedule, it.newFlightJourneySellKey),
      productClass: productOfFareKey(it.newFlightFareKey),
      restoresCabin: it.restoreClassOfService,
    });
  }
  return wanted.length > 0 && isInOrder(world, booking);
}

/** Nobody can leave before having arrived. */
function isInOrder({ schedule }: World, { journeys }: Booking): boolean {
  const flights = journeys.flatMap(journey => flightsOf(schedule, journey));
  return flights.every((flight, index) => {
    const previous = flights[index - 1];
    return !previous || previous.arrivesAt < flight.departsAt;
  });
}
