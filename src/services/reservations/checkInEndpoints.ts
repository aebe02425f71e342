import {
  mapBookingBoardingPassesResponseToMemory,
  mapBookingCheckInJourneyRequirementsResponseToMemory,
  mapBookingCheckInJourneyStatusResponseToMemory,
  mapBookingCheckinSettingsResponseToMemory,
} from '@/cache';
import type { TransitType } from '@/model/enumerations';
import type {
  BoardingPasses,
  BookingCheckInJourneyRequirements,
  BookingCheckInJourneyStatus,
  BookingCheckinSettings,
} from '@/model/records';
import {
  bookingBoardingPassesResponseSchema,
  bookingCheckInJourneyRequirementsResponseSchema,
  bookingCheckInJourneyStatusResponseSchema,
  bookingCheckinSettingsResponseSchema,
  checked,
} from '@/model/responses';

import { transformNavitaireEndpointErrorResponse } from '../request/failures';
import { path } from '../request/path';
import { navitaireApi } from './navitaireApi';

export interface JourneyReference {
  journeyKey: string;
}

export interface CheckInRequest extends JourneyReference {
  body: { passengers: { passengerKey: string; transitType?: TransitType }[] };
}

interface CheckOutRequest extends JourneyReference {
  body: { passengers: { passengerKey: string }[] };
}

interface BoardingPassRequest extends JourneyReference {
  body: {
    passengerKeys: string[];
    segmentKeys: string[];
    /** True for passes that are not shown. The booking's history then does not mention them. */
    skipLogHistory: boolean;
  };
}

export const { endpoints: checkInEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    getBookingCheckinSettings: build.query<BookingCheckinSettings, void>({
      query: () => ({ url: 'v1/settings/booking/checkin' }),
      transformResponse: checked(
        bookingCheckinSettingsResponseSchema,
        mapBookingCheckinSettingsResponseToMemory,
      ),
      keepUnusedDataFor: Infinity,
    }),

    getBookingCheckInJourneyRequirements: build.query<
      BookingCheckInJourneyRequirements,
      JourneyReference
    >({
      query: ({ journeyKey }) => ({
        url: path`v1/booking/checkin/journey/${journeyKey}/requirements`,
      }),
      transformResponse: checked(
        bookingCheckInJourneyRequirementsResponseSchema,
        mapBookingCheckInJourneyRequirementsResponseToMemory,
      ),
    }),

    getBookingCheckInJourneyStatus: build.query<BookingCheckInJourneyStatus, JourneyReference>({
      query: ({ journeyKey }) => ({ url: path`v1/booking/checkin/journey/${journeyKey}/status` }),
      transformResponse: checked(
        bookingCheckInJourneyStatusResponseSchema,
        mapBookingCheckInJourneyStatusResponseToMemory,
      ),
    }),

    /** Takes effect without a commit. Pass `throwNavitaireError` to `change`, because this fails with the airline's reasons. */
    postBookingCheckInJourney: build.mutation<unknown, CheckInRequest>({
      query: ({ journeyKey, body }) => ({
        url: path`v3/booking/checkin/journey/${journeyKey}`,
        method: 'POST',
        body,
      }),
      transformErrorResponse: transformNavitaireEndpointErrorResponse,
    }),

    /** Checks passengers out again. */
    deleteBookingCheckInJourney: build.mutation<unknown, CheckOutRequest>({
      query: ({ journeyKey, body }) => ({
        url: path`v1/booking/checkin/journey/${journeyKey}`,
        method: 'DELETE',
        body,
      }),
    }),

    /** A query although its method is `POST`, so that it is sent again after a failure. */
    postBoardingPassByJourneyKey: build.query<BoardingPasses, BoardingPassRequest>({
      query: ({ journeyKey, body }) => ({
        url: path`v3/booking/boardingpasses/journey/${journeyKey}`,
        method: 'POST',
        body,
      }),
      transformResponse: checked(
        bookingBoardingPassesResponseSchema,
        mapBookingBoardingPassesResponseToMemory,
      ),
    }),
  }),
});
