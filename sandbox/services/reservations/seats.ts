import { z } from 'zod';

import { getJourney } from '../../airline/find';
import { assignSeatsTogether } from '../../airline/seating';
import { bookingInState } from '../../airline/session';
import { data, EMPTY_RESPONSE, type Endpoint, endpoint, parseBody } from '../../http/call';
import { getSession } from '../access';
import { buildSeatMapResponse } from './seatMapResponse';

const automaticSeats = z.strictObject({
  /** How the seats are assigned. 0: determined by the system, 1: chosen before check-in, 2: chosen at check-in. */
  seatAssignmentMode: z.int().min(0).max(2),
  seatedNearPrimary: z.array(z.string()),
  waiveFee: z.boolean(),
});

export const seats: Endpoint[] = [
  // During the check-in, the app offers seats only from this time on: one day before the departure.
  endpoint('GET', 'v1/settings/booking/reserveflights', () =>
    data({ seatAssignmentTimeLimit: '-1.00:00:00' }),
  ),

  endpoint('GET', 'v4/booking/seatmaps/journey/:journeyKey', call => {
    const session = getSession(call);
    const { segments } = getJourney(bookingInState(session), call.param('journeyKey'));
    return data(segments.flatMap(segment => buildSeatMapResponse(call.world, session, segment)));
  }),

  endpoint('POST', 'v1/booking/seats/auto/:passengerKey/journey/:journeyKey', call => {
    const { seatedNearPrimary, waiveFee } = parseBody(call, automaticSeats);
    const passengerKeys = new Set([call.param('passengerKey'), ...seatedNearPrimary]);
    assignSeatsTogether(
      call.world,
      getSession(call),
      call.param('journeyKey'),
      [...passengerKeys],
      {
        waiveFee,
      },
    );
    return EMPTY_RESPONSE;
  }),
];
