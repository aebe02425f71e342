import { z } from 'zod';

import { findBooking, found } from '../../airline/find';
import { bookingInState, commitBooking, loadBooking } from '../../airline/session';
import { findFlight } from '../../airline/schedule';
import type { Member } from '../../airline/member';
import type { World } from '../../airline/world';
import { data, DONE, type Endpoint, endpoint, readBody, readQuery } from '../../http/call';
import { Refusal } from '../../refusals';
import { memberOf, sessionOf } from '../access';
import { describeBooking, describeDesignator, describeIdentifier } from './describeBooking';
import { REST } from './form';

/** A payment's outcome takes a moment; until then the status of the booking cannot be had. */
const PAYMENT_SETTLES_MS = 2000;

const NONE = z.tuple([]);

const newCommit = z.strictObject({
  receivedBy: z.string().optional(),
  restrictionOverride: z.boolean().optional(),
  hold: z.strictObject({ expiration: z.string() }).optional(),
  notifyContacts: z.boolean().optional(),
  comments: NONE.optional(),
  contactTypesToNotify: NONE.optional(),
});

const commit = z.strictObject({
  ReceivedBy: z.string().optional(),
  RestrictionOverride: z.boolean().optional(),
  Hold: z.strictObject({ Expiration: z.string() }).optional(),
  NotifyContacts: z.boolean().optional(),
  Comments: NONE.optional(),
  ContactTypesToNotify: NONE.optional(),
});

export const bookings: Endpoint[] = [
  endpoint('GET', 'v2/booking/retrieve', call => {
    const booking = findBooking(
      call.world,
      readQuery(call, 'recordlocator'),
      readQuery(call, 'lastname'),
      call.query.get('firstname'),
    );
    const copy = loadBooking(sessionOf(call), found(booking, 'Booking'));
    return data(describeBooking(call.world, copy, REST));
  }),

  endpoint('GET', 'v1/booking', call =>
    data(describeBooking(call.world, bookingInState(sessionOf(call)), REST)),
  ),

  endpoint('GET', 'v2/booking/status', call => {
    const session = sessionOf(call);
    const sincePayment = call.world.clock.now().getTime() - (session.paidAt?.getTime() ?? 0);
    if (sincePayment < PAYMENT_SETTLES_MS) throw new Refusal(404, 'nsk:Booking:StatusPending');
    return data(describeBooking(call.world, bookingInState(session), REST));
  }),

  endpoint('POST', 'v3/booking', call => {
    readBody(call, newCommit);
    commitBooking(call.world, sessionOf(call));
    return DONE;
  }),

  endpoint('PUT', 'v3/booking', call => {
    readBody(call, commit);
    const allowsConcurrentChanges = call.query.get('allowConcurrentChanges') === 'true';
    commitBooking(call.world, sessionOf(call), { allowsConcurrentChanges });
    return DONE;
  }),

  endpoint('GET', 'v1/user/bookingsbypassenger', call => {
    const member = memberOf(call);
    const from = readQuery(call, 'startDate');
    const to = readQuery(call, 'endDate');
    return data(memberBookings(call.world, member, from, to));
  }),
];

/** Those in which the member flies, with a departure between the two times. */
function memberBookings(world: World, member: Member, from: string, to: string) {
  return [...world.bookings.values()].flatMap(({ recordLocator, passengers, journeys }) => {
    const passenger = passengers.find(it => it.customerNumber === member.customerNumber);
    const flights = journeys
      .flatMap(({ segments }) => segments)
      .map(({ flightKey }) => findFlight(world.schedule, flightKey));
    const isInRange = flights.some(({ departure }) => departure >= from && departure <= to);
    if (!passenger || !isInRange) return [];
    return {
      recordLocator,
      firstName: passenger.name.first,
      lastName: passenger.name.last,
      segments: flights.map(flight => ({
        designator: describeDesignator(flight),
        identifier: describeIdentifier(flight),
        externalIdentifier: null,
        legs: [{ designator: describeDesignator(flight) }],
      })),
    };
  });
}
