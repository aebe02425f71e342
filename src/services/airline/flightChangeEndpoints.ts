import { mapFlightChangeResponseToMemory } from '@/cache';
import type { ChangeOptionEnum, FlightDirection } from '@/model/enumerations';
import type { FlightChange } from '@/model/records';
import { checked, flightChangeResponseSchema } from '@/model/responses';

import { flightChangeApi } from './definitions';

export interface FlightChangeRequest {
  changeFlightViewModel: FlightChangeEntry[];
}

/** Keeps, changes or cancels one journey of the booking. */
export interface FlightChangeEntry {
  /** The journey's sell key, "_outbound_" or "_inbound_", and its product class. */
  flightJourneySellKeyToCancel: string;
  changeFlightFareKeyToCancel: null;
  newFlightJourneySellKey: string | null;
  newFlightFareKey: string | null;
  /** Local station times, or `MIN_DATE_VALUE` if no new flight was chosen. */
  newFlightJourneySTD: string;
  newFlightJourneySTA: string;
  direction: FlightDirection;
  modifyType: ChangeOptionEnum;
  /** Restores the cabin that the passengers lost when the airline moved them to another flight. */
  restoreClassOfService: boolean;
}

interface AuthorizedFlightChange extends FlightChangeRequest {
  recordLocator: string;
  /** The traveller's token. The service needs it in the body, as well as in the header. */
  authorization: string;
}

export const { endpoints: flightChangeEndpoints } = flightChangeApi.injectEndpoints({
  endpoints: build => ({
    /** Changes the session's booking. */
    postFlightChange: build.mutation<FlightChange, AuthorizedFlightChange>({
      query: ({ recordLocator, changeFlightViewModel, authorization }) => ({
        url: 'FlightChange',
        method: 'POST',
        params: { recordLocator },
        body: { changeFlightViewModel, recordlocator: recordLocator, authorization },
      }),
      transformResponse: checked(flightChangeResponseSchema, mapFlightChangeResponseToMemory),
    }),
  }),
});
