import { mapBookingPrimaryContactResponseToMemory } from '@/cache';
import type { BookingPrimaryContact, PassengerName } from '@/model/records';
import { bookingPrimaryContactResponseSchema, checked } from '@/model/responses';

import { navitaireApi } from './navitaireApi';

export interface PrimaryContactBody extends Partial<
  Omit<BookingPrimaryContact, 'contactTypeCode' | 'name'>
> {
  name?: Pick<PassengerName, 'first' | 'last'>;
}

export const { endpoints: primaryContactEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    getBookingPrimaryContact: build.query<BookingPrimaryContact, void>({
      query: () => ({ url: 'v1/booking/contacts/primary' }),
      transformResponse: checked(
        bookingPrimaryContactResponseSchema,
        mapBookingPrimaryContactResponseToMemory,
      ),
    }),

    /** Replaces the contact. Fields that are left out are deleted. */
    putBookingPrimaryContact: build.mutation<unknown, PrimaryContactBody>({
      query: body => ({ url: 'v1/booking/contacts/primary', method: 'PUT', body }),
    }),

    /** Changes the contact. Fields that are left out stay as they are. */
    patchBookingPrimaryContact: build.mutation<unknown, PrimaryContactBody>({
      query: body => ({ url: 'v1/booking/contacts/primary', method: 'PATCH', body }),
    }),
  }),
});
