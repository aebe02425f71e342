import { RoleCode } from '@/model/enumerations';
import type { Booking, SeatMap } from '@/model/records';

import { withExtrasBooking } from '../extras/changeExtras';
import { fetchSeatMapByJourney } from './seatRequests';

/**
 * The seat maps of journeys of the booking in state, which show its own seats as such. One journey without an answer does not
 * hold up the others: the screen asks again when its turn comes. Without any answer, this fails.
 */
export function loadSeatMaps(booking: Booking, journeyKeys: readonly string[]): Promise<SeatMap[]> {
  return withExtrasBooking(
    booking,
    async () => {
      const loads = await Promise.allSettled(
        journeyKeys.map(journeyKey => fetchSeatMapByJourney({ journeyKey })),
      );
      const seatMaps = loads.flatMap(load => (load.status === 'fulfilled' ? load.value : []));
      const failure = loads.find(load => load.status === 'rejected');
      if (failure && seatMaps.length === 0) throw failure.reason;
      return seatMaps;
    },
    RoleCode.Pnrmod,
  );
}
