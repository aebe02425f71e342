/*
 * Fetches flight information for a range of days from a service that answers in XML. The response
 * is requested as text, converted to JSON, and then checked and mapped like the JSON responses of
 * other services.
 */
import { mapFlightInformationResponseToMemory } from '@/cache';
import type { FlightInformation } from '@/model/records';
import { checked, flightInformationSchema } from '@/model/responses';
import { xmlToJSON } from '@/model/utilities';

import { radarApi } from './definitions';

interface FlightInformationRequest {
  /** If left out, the response contains the flights from all airports. */
  departureAirport?: string;
  /** `startDate` and `endDate` are days, like "2030-05-02". */
  startDate: string;
  endDate: string;
}

/**
 * Built once and called from `transformResponse`, because the schema describes the converted
 * object, not the XML text.
 */
const parseFlights = checked(flightInformationSchema, mapFlightInformationResponseToMemory);

export const { endpoints: flightInformationEndpoints } = radarApi.injectEndpoints({
  endpoints: build => ({
    getFlightInformation: build.query<FlightInformation, FlightInformationRequest>({
      query: ({ departureAirport, startDate, endDate }) => ({
        url: 'flightinformation',
        params: {
          vendor: 'Mobile',
          depairport: departureAirport,
          startdate: startDate,
          enddate: endDate,
        },
        responseType: 'text',
      }),
      // Repeated XML elements become an array, but a single one would become a plain object.
      // Forcing `item` to an array gives a feed with one flight the same shape as a feed with two.
      transformResponse: (feed: string, meta) =>
        parseFlights(xmlToJSON(feed, { isArray: name => name === 'item' }), meta),
    }),
  }),
});
