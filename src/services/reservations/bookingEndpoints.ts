import { mapBookingResponseToMemory, mapBookingsByPassengerResponseToMemory } from '@/cache';
import type { Booking, BookingByPassenger, BookingComment } from '@/model/records';
import {
  type BookingResponse,
  bookingsByPassengerResponseSchema,
  bookingSchema,
  checked,
} from '@/model/responses';

import { NoBooking } from '../request/failures';
import { navitaireApi } from './navitaireApi';

export interface BookingRetrieval {
  recordLocator: string;
  lastName?: string;
}

/** Times in UTC, like "2030-05-02T09:15:00". */
export interface BookingPeriod {
  startDate: string;
  endDate: string;
}

export interface BookingCommit {
  receivedBy?: string;
  restrictionOverride?: boolean;
  hold?: { expiration: string };
  notifyContacts?: boolean;
  comments?: BookingComment[];
  contactTypesToNotify?: string[];
}

interface BookingCommitRequest {
  params?: { allowConcurrentChanges?: boolean };
  body: BookingCommit;
}

export interface FeeOverrides {
  feeRequests: {
    /** A fee's `passengerFeeKey`. */
    feeKey: string;
    amount: number;
    collectedCurrencyCode: string;
  }[];
}

export const buildCommitRequest = (commit: BookingCommit) => ({
  ReceivedBy: commit.receivedBy,
  RestrictionOverride: commit.restrictionOverride,
  Hold: commit.hold && { Expiration: commit.hold.expiration },
  NotifyContacts: commit.notifyContacts,
  Comments: commit.comments,
  ContactTypesToNotify: commit.contactTypesToNotify,
});

/** The airline may also report a missing booking with a successful response that has no `data`. */
export const hasBooking = (response: unknown): response is BookingResponse =>
  !!(response as Partial<BookingResponse> | null)?.data;

function requireBooking(response: unknown): BookingResponse {
  if (!hasBooking(response)) throw new NoBooking('The answer holds no booking');
  return response;
}

const parseChecked = checked(bookingSchema, mapBookingResponseToMemory);

export const parseSavedBooking = (response: unknown, meta?: { endpoint: string }): Booking =>
  parseChecked(requireBooking(response), meta);

/** Includes unsaved changes. Does not check the format, because a booking lacks some of its fields until the first commit. */
export const parseBookingInState = (response: unknown): Booking =>
  mapBookingResponseToMemory(requireBooking(response));

export const { endpoints: bookingEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    /** The retrieved booking replaces the session's booking. Unsaved changes are lost. */
    getBookingRetrieve: build.query<Booking, BookingRetrieval>({
      query: ({ recordLocator, lastName }) => ({
        url: 'v2/booking/retrieve',
        params: { recordlocator: recordLocator, lastname: lastName },
      }),
      transformResponse: parseSavedBooking,
    }),

    /** The session's booking. */
    getBooking: build.query<Booking, void>({
      query: () => ({ url: 'v1/booking' }),
      transformResponse: parseBookingInState,
    }),

    /** The session's booking. Fails while its last payment is still being processed. */
    getBookingStatus: build.query<Booking, void>({
      query: () => ({ url: 'v2/booking/status' }),
      transformResponse: parseChecked,
    }),

    /** The bookings in which the member is a passenger. */
    getBookingsByPassenger: build.query<BookingByPassenger[], BookingPeriod>({
      query: ({ startDate, endDate }) => ({
        url: 'v1/user/bookingsbypassenger',
        params: { startDate, endDate },
      }),
      transformResponse: checked(
        bookingsByPassengerResponseSchema,
        mapBookingsByPassengerResponseToMemory,
      ),
    }),

    /** Saves the session's booking for the first time. */
    postBooking: build.mutation<unknown, BookingCommit>({
      query: body => ({ url: 'v3/booking', method: 'POST', body }),
    }),

    /** Saves what was changed in the session's booking. */
    putBooking: build.mutation<unknown, BookingCommitRequest>({
      query: ({ params, body }) => ({
        url: 'v3/booking',
        method: 'PUT',
        params,
        body: buildCommitRequest(body),
      }),
    }),

    /** Changes the amounts of fees in the session's booking. */
    putBookingFees: build.mutation<unknown, FeeOverrides>({
      query: body => ({ url: 'v1/booking/fees', method: 'PUT', body }),
    }),
  }),
});
