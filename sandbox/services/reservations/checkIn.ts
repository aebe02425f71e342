/*
 * Serves the check-in settings, the requirements and status per passenger, checking in and out,
 * and boarding passes. All but the settings start from the booking in the caller's session and
 * pick a journey by the key in the path. Checking in and out hand a callback to
 * `changeWithoutCommit`, so neither needs a commit request afterwards. The rules on who may check
 * in live in the airline module; what is decided here is the acting role and the shape of the
 * answers.
 */
import { z } from 'zod';

import {
  CHECK_IN_HOURS,
  checkIn,
  checkOut,
  requireCheckInAllowed,
  RESTRICTED_SSR_CODES,
  restrictedSsrCodes,
} from '../../airline/checkIn';
import { LIFT_STATUSES } from '../../airline/codes';
import { getJourney } from '../../airline/find';
import { getFlight } from '../../airline/schedule';
import { bookingInState, changeWithoutCommit } from '../../airline/session';
import { data, EMPTY_RESPONSE, type Endpoint, endpoint, parseBody } from '../../http/call';
import { Refusal } from '../../refusals';
import { getSession } from '../access';
import { buildBoardingPassesResponse } from './boardingPassesResponse';
import { buildFlightIdentifier } from './bookingResponse';

/**
 * Compared with the session's `actingRole` when passengers check in; another role gets a 403.
 */
const CHECK_IN_ROLE = 'MCHI';

const checkInRequest = z.strictObject({
  passengers: z
    .array(
      z.strictObject({
        passengerKey: z.string(),
        /** Where the passenger is in transit. 0: default, 1: origin, 2: destination, 3: both. */
        transitType: z.int().min(0).max(3).optional(),
      }),
    )
    .min(1),
});

/**
 * Strict as well, so a `transitType`, which checking in accepts, is refused here.
 */
const checkOutRequest = z.strictObject({
  passengers: z.array(z.strictObject({ passengerKey: z.string() })).min(1),
});

/**
 * Unlike the two requests above, the lists may be empty; no segment or no passenger is then
 * selected.
 */
const passesRequest = z.strictObject({
  passengerKeys: z.array(z.string()),
  segmentKeys: z.array(z.string()),
  skipLogHistory: z.boolean(),
});

export const checkInResources: Endpoint[] = [
  endpoint('GET', 'v1/settings/booking/checkin', () =>
    data({
      checkedInOpenOffset: serializeTimespan(CHECK_IN_HOURS.opens),
      checkedInCloseOffset: serializeTimespan(CHECK_IN_HOURS.closes),
      restrictedSsrCodes: RESTRICTED_SSR_CODES,
    }),
  ),

  endpoint('GET', 'v1/booking/checkin/journey/:journeyKey/requirements', call => {
    const booking = bookingInState(getSession(call));
    const requirements = booking.passengers.map(({ passengerKey, documents }) => {
      // Worked out per passenger, so one traveller's restricted extras do not make the others
      // invalid.
      const invalidSsrs = restrictedSsrCodes(booking, call.param('journeyKey'), passengerKey);
      // Passengers without travel documents are not valid either, but can still check in.
      const isValid = invalidSsrs.length === 0 && documents.length > 0;
      return [passengerKey, { passengerKey, isValid, invalidSsrs }];
    });
    // The pairs become an object keyed by passenger, each value repeating its own `passengerKey`.
    return data({ passengers: Object.fromEntries(requirements) });
  }),

  endpoint('GET', 'v1/booking/checkin/journey/:journeyKey/status', call => {
    const booking = bookingInState(getSession(call));
    const { segments } = getJourney(booking, call.param('journeyKey'));
    // Gives each passenger one entry per segment they are on, in the order of the segments. On a
    // journey of two flights that makes two entries, which may differ in status.
    const statuses = booking.passengers.map(({ passengerKey }) => [
      passengerKey,
      segments.flatMap(({ flightKey, passengers }) =>
        passengers
          .filter(it => it.passengerKey === passengerKey)
          .map(({ liftStatus }) => ({
            status: LIFT_STATUSES[liftStatus],
            identifier: buildFlightIdentifier(getFlight(call.world.schedule, flightKey)),
          })),
      ),
    ]);
    return data(Object.fromEntries(statuses));
  }),

  endpoint('POST', 'v3/booking/checkin/journey/:journeyKey', call => {
    const session = getSession(call);
    const journeyKey = call.param('journeyKey');
    const passengerKeys = getPassengerKeys(parseBody(call, checkInRequest));
    // Runs before the role check, so a passenger or journey that may not check in is reported
    // first, whatever the role. Both checks must pass before the booking is touched.
    requireCheckInAllowed(call.world, bookingInState(session), journeyKey, passengerKeys);
    if (session.actingRole !== CHECK_IN_ROLE) {
      throw new Refusal(403, 'nsk:CheckIn:RoleNotAllowed', 'Authorization');
    }
    changeWithoutCommit(call.world, session, booking =>
      checkIn(booking, journeyKey, passengerKeys),
    );
    return EMPTY_RESPONSE;
  }),

  endpoint('DELETE', 'v1/booking/checkin/journey/:journeyKey', call => {
    const passengerKeys = getPassengerKeys(parseBody(call, checkOutRequest));
    changeWithoutCommit(call.world, getSession(call), booking =>
      checkOut(booking, call.param('journeyKey'), passengerKeys),
    );
    return EMPTY_RESPONSE;
  }),

  endpoint('POST', 'v3/booking/boardingpasses/journey/:journeyKey', call => {
    const booking = bookingInState(getSession(call));
    const { passengerKeys, segmentKeys } = parseBody(call, passesRequest);
    // Keys that match no segment of this journey are dropped without an error, and the result
    // keeps the booking's order rather than the request's. The passengers below are selected the
    // same way.
    const segments = getJourney(booking, call.param('journeyKey')).segments.filter(
      ({ segmentKey }) => segmentKeys.includes(segmentKey),
    );
    const passengers = booking.passengers.filter(({ passengerKey }) =>
      passengerKeys.includes(passengerKey),
    );
    return data(buildBoardingPassesResponse(call.world, booking, segments, passengers));
  }),
];

/**
 * Order and duplicates are kept, and a `transitType` is left behind.
 */
function getPassengerKeys({ passengers }: { passengers: { passengerKey: string }[] }): string[] {
  return passengers.map(({ passengerKey }) => passengerKey);
}

/** Writes a duration like the reservation system, such as "1.02:00:00" for 26 hours. */
function serializeTimespan(hours: number): string {
  // Expects whole hours, since minutes and seconds are written as zeros. The day part appears from
  // 24 hours on: 1 gives "01:00:00" and 24 gives "1.00:00:00".
  const days = Math.floor(hours / 24);
  const time = `${String(hours % 24).padStart(2, '0')}:00:00`;
  return days > 0 ? `${days}.${time}` : time;
}
