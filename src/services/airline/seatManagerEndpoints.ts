import { mapSeatAssignmentResponseListToMemory } from '@/cache';
import type { SeatAssignmentList } from '@/model/records';
import { checked, seatAssignmentResponseListSchema } from '@/model/responses';

import { seatManagerApi } from './definitions';

export interface SeatAssignPaxByPNRRequest {
  recordLocator: string;
  flightDetails: SeatAssignmentFlight[];
  /** Whether the airline saves the booking with the new seats. */
  commitBooking: boolean;
}

interface SeatAssignmentFlight {
  /** Without the carrier's code. */
  flightNumber: string;
  /** The departure in local station time. */
  deptDate: string;
  origin: string;
  destination: string;
}

export const { endpoints: seatManagerEndpoints } = seatManagerApi.injectEndpoints({
  endpoints: build => ({
    /** Assigns seats on these flights to all passengers who have none yet. */
    seatAssignPaxByPNR: build.mutation<SeatAssignmentList, SeatAssignPaxByPNRRequest>({
      query: body => ({ url: 'v1/SeatAssignPaxByPNR', method: 'POST', body }),
      transformResponse: checked(
        seatAssignmentResponseListSchema,
        mapSeatAssignmentResponseListToMemory,
      ),
    }),
  }),
});
