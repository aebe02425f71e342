/*
 * Serves the endpoints that retrieve, show, commit and list bookings. A retrieve finds the booking
 * in the world, hands it to the session and answers with what comes back; the other single-booking
 * reads take the booking from the session through `bookingInState`. Both commits check the body
 * first and then leave the work to `commitBooking`, answering with an empty response. The list by
 * passenger does not use the session's booking and goes through `world.bookings` instead.
 */
import { z } from 'zod';

import { findBooking, requireFound } from '../../airline/find';
import type { Member } from '../../airline/member';
import { getFlight } from '../../airline/schedule';
import { bookingInState, commitBooking, retrieveBooking } from '../../airline/session';
import type { World } from '../../airline/world';
import {
  data,
  EMPTY_RESPONSE,
  type Endpoint,
  endpoint,
  getQueryParameter,
  parseBody,
} from '../../http/call';
import { Refusal } from '../../refusals';
import { getMember, getSession } from '../access';
import { buildBookingResponse, buildDesignator, buildFlightIdentifier } from './bookingResponse';
import { REST } from './responseFormat';

/** For this long after a payment or refund, the status of the booking is not available. */
const PAYMENT_SETTLES_MS = 2000;

/**
 * Accepts the empty array and nothing else, so a request that does carry comments or contact types
 * is refused while parsing.
 */
const NONE = z.tuple([]);

/**
 * Same fields as `commit` below but in camel case. Both are strict, so a key in the other one's
 * casing is refused as unknown.
 */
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
    // The first name is read straight from the query, so it is null when the caller leaves it out.
    const booking = findBooking(
      call.world,
      getQueryParameter(call, 'recordlocator'),
      getQueryParameter(call, 'lastname'),
      call.query.get('firstname'),
    );
    const copy = retrieveBooking(getSession(call), requireFound(booking, 'Booking'));
    return data(buildBookingResponse(call.world, copy, REST));
  }),

  endpoint('GET', 'v1/booking', call =>
    data(buildBookingResponse(call.world, bookingInState(getSession(call)), REST)),
  ),

  endpoint('GET', 'v2/booking/status', call => {
    const session = getSession(call);
    // Without a payment the epoch stands in, which makes the elapsed time huge and lets the
    // request through. After a payment, asking 1500 ms later is refused and asking exactly 2000 ms
    // later is answered.
    const sincePayment = call.world.clock.now().getTime() - (session.paidAt?.getTime() ?? 0);
    if (sincePayment < PAYMENT_SETTLES_MS) throw new Refusal(404, 'nsk:Booking:StatusPending');
    return data(buildBookingResponse(call.world, bookingInState(session), REST));
  }),

  endpoint('POST', 'v3/booking', call => {
    // Parsing comes first so that a malformed body is refused before anything is committed. The
    // parsed values go no further.
    parseBody(call, newCommit);
    commitBooking(call.world, getSession(call));
    return EMPTY_RESPONSE;
  }),

  endpoint('PUT', 'v3/booking', call => {
    parseBody(call, commit);
    // Only the exact text `true` switches this on; `True`, `1` or a missing parameter all count as
    // false.
    const allowsConcurrentChanges = call.query.get('allowConcurrentChanges') === 'true';
    commitBooking(call.world, getSession(call), { allowsConcurrentChanges });
    return EMPTY_RESPONSE;
  }),

  endpoint('GET', 'v1/user/bookingsbypassenger', call => {
    const member = getMember(call);
    const from = getQueryParameter(call, 'startDate');
    const to = getQueryParameter(call, 'endDate');
    return data(buildMemberBookings(call.world, member, from, to));
  }),
];

/** The bookings in which the member is a passenger, and in which a flight leaves between `from` and `to`. */
function buildMemberBookings(world: World, member: Member, from: string, to: string) {
  // Returning an empty array drops the booking from the result, while returning an object adds one
  // entry.
  return [...world.bookings.values()].flatMap(({ recordLocator, passengers, journeys }) => {
    const passenger = passengers.find(it => it.customerNumber === member.customerNumber);
    const flights = journeys
      .flatMap(({ segments }) => segments)
      .map(({ flightKey }) => getFlight(world.schedule, flightKey));
    // Compares text, with both ends included, so it follows time order only while all three values
    // share one sortable format. One flight in range is enough, and the entry then lists all
    // flights of the booking, including those outside the range.
    const isInRange = flights.some(({ departure }) => departure >= from && departure <= to);
    if (!passenger || !isInRange) return [];
    return {
      recordLocator,
      firstName: passenger.name.first,
      lastName: passenger.name.last,
      segments: flights.map(flight => ({
        designator: buildDesignator(flight),
        identifier: buildFlightIdentifier(flight),
        externalIdentifier: null,
        legs: [{ designator: buildDesignator(flight) }],
      })),
    };
  });
}
