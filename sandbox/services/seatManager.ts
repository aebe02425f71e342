/*
 * Seats the passengers of a booking on the requested flights, as a separate service that works
 * beside the app's own session. After a pause, it opens a guest session, retrieves the booking,
 * assigns seats without a fee and commits. Because the commit goes through another session, a copy
 * that the app retrieved before it can no longer be committed.
 */
import { setTimeout as pause } from 'node:timers/promises';

import { z } from 'zod';

import { requireFound } from '../airline/find';
import { getJourneyFlights } from '../airline/journeys';
import { assignSeatsTogether } from '../airline/seating';
import { commitBooking, openSession, retrieveBooking } from '../airline/session';
import type { World } from '../airline/world';
import { type Endpoint, endpoint, json, parseBody } from '../http/call';
import { withClient } from './access';

/** The delay before seats are assigned. A booking that the app retrieves in the meantime is outdated afterwards. */
const SEATING_MS = 2000;

const seatingRequest = z.strictObject({
  recordLocator: z.string(),
  flightDetails: z
    .array(
      z.strictObject({
        flightNumber: z.string(),
        deptDate: z.iso.datetime({ local: true }),
        origin: z.string(),
        destination: z.string(),
      }),
    )
    .min(1),
  commitBooking: z.literal(true),
});

type SeatingRequest = z.infer<typeof seatingRequest>;

export const seatManager: Endpoint[] = withClient('identity', [
  endpoint('POST', 'v1/SeatAssignPaxByPNR', async call => {
    const request = parseBody(call, seatingRequest);
    // Checked before the pause, so that an unknown record locator is refused at once.
    // `seatPassengers` looks the booking up again, since it may have changed during the pause.
    requireFound(call.world.bookings.get(request.recordLocator), 'Booking');
    // With `ref: false`, a pending pause does not keep the Node.js process running.
    await pause(SEATING_MS, undefined, { ref: false });
    return json({ success: true, returnedObject: seatPassengers(call.world, request) });
  }),
]);

function seatPassengers(world: World, { recordLocator, flightDetails }: SeatingRequest) {
  const session = openSession(world, null);
  world.sessions.delete(session.token); // otherwise, this session would hold seats if the function failed
  const booking = retrieveBooking(
    session,
    requireFound(world.bookings.get(recordLocator), 'Booking'),
  );
  const passengerKeys = booking.passengers.map(({ passengerKey }) => passengerKey);
  // Number and departure must match in the same requested flight. One matching flight selects the
  // whole journey, so a connecting flight is seated too, even if the request does not name it.
  const journeys = booking.journeys.filter(journey =>
    getJourneyFlights(world.schedule, journey).some(({ number, departure }) =>
      flightDetails.some(it => it.flightNumber === number && it.deptDate === departure),
    ),
  );
  // Without a matching journey, the request is refused here instead of succeeding with an empty
  // list.
  requireFound(journeys[0], 'Flight');
  for (const { journeyKey } of journeys) {
    assignSeatsTogether(world, session, journeyKey, passengerKeys, { waiveFee: true });
  }
  // Reads the same journey objects that were filtered above, so it relies on `assignSeatsTogether`
  // changing them in place. Seats that were saved earlier are left out.
  const seated = journeys
    .flatMap(({ segments }) => segments)
    .flatMap(({ flightKey, passengers }) =>
      passengers.flatMap(({ passengerKey, seat }) =>
        seat && !seat.isSaved
          ? {
              recordLocator,
              passengerID: passengerKey,
              inventoryLegKey: flightKey,
              seat: seat.designator,
              seatAction: 'Assigned',
            }
          : [],
      ),
    );
  // Without new seats, a commit would change nothing, but still outdate the copies of the booking in other sessions.
  if (seated.length > 0) commitBooking(world, session);
  return seated;
}
