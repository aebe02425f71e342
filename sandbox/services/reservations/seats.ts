import { z } from 'zod';

import { findJourney } from '../../airline/find';
import { seatTogether } from '../../airline/seating';
import { bookingInState } from '../../airline/session';
import { data, DONE, type Endpoint, endpoint, readBody } from '../../http/call';
import { sessionOf } from '../access';
import { describeSeatMap } from './describeSeatMap';

const automaticSeats = z.strictObject({
  /** Determined by the system, chosen before check-in, or at check-in. */
  seatAssignmentMode: z.int().min(0).max(2),
  seatedNearPrimary: z.array(z.string()),
  waiveFee: z.boolean(),
});

export const seats: Endpoint[] = [
  // Negative: the app offers seats while less time than the negated limit is left.
  endpoint('GET', 'v1/settings/booking/reserveflights', () =>
    data({ seatAssignmentTimeLimit: '-1.00:00:00' }),
  ),

  endpoint('GET', 'v4/booking/seatmaps/journey/:journeyKey', call => {
    const session = sessionOf(call);
    const { segments } = findJourney(bookingInState(session), call.param('journeyKey'));
    return data(segments.flatMap(segment => describeSeatMap(call.world, session, segment)));
  }),

  endpoint('POST', 'v1/booking/seats/auto/:passengerKey/journey/:journeyKey', call => {
    const { seatedNearPrimary, waiveFee } = readBody(call, automaticSeats);
    const passengerKeys = new Set([call.param('passengerKey'), ...seatedNearPrimary]);
    seatTogether(call.world, sessionOf(call), call.param('journeyKey'), [...passengerKeys], {
      waiveFee,
    });
    return DONE;
  }),
];
