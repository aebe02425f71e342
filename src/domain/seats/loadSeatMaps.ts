import { RoleCode } from '@/model/enumerations';
import type { Booking, SeatMap } from '@/model/records';

import { withExtrasBooking } from '../extras/changeExtras';
import { fetchSeatMapByJourney } from './seatRequests';

/**
 * Loads the seat maps for journeys of the session's booking. They mark the seats that the booking already has. If some maps
 * cannot be loaded, the others are returned, and the screen loads the missing ones when it gets to their journey. Throws if none
 * can be loaded.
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
