import { mapSeatAssignmentResponseListToMemory } from '@/cache';
import type { SeatAssignmentList } from '@/model/records';
import { checked, seatAssignmentResponseListSchema } from '@/model/responses';

import { seatManagerApi } from './definitions';

export interface SeatAssignPaxByPNRRequest {
  recordLocator: string;
  flightDetails: SeatAssignmentFlight[];
  /** Whether the seats are saved at once. */
  commitBooking: boolean;
}

interface SeatAssignmentFlight {
  /** Without the carrier's code. */
  flightNumber: string;
  /** The station's clock at departure. */
  deptDate: string;
  origin: string;
  destination: string;
}

export const { endpoints: seatManagerEndpoints } = seatManagerApi.injectEndpoints({
  endpoints: build => ({
    /** Seats everybody who has no seat yet. */
    seatAssignPaxByPNR: build.mutation<SeatAssignmentList, SeatAssignPaxByPNRRequest>({
      query: body => ({ url: 'v1/SeatAssignPaxByPNR', method: 'POST', body }),
      transformResponse: checked(
        seatAssignmentResponseListSchema,
        mapSeatAssignmentResponseListToMemory,
      ),
    }),
  }),
});
