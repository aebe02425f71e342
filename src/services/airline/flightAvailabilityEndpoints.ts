/*
 * Searches for flights for an existing booking, either as the lowest fares by day or as the
 * flights themselves. Both endpoints take the same request and build their query string with
 * `buildSearchParams`; they differ in path, schema and mapper. The record locator goes into the
 * path and the rest into the parameters.
 */
import {
  mapFlightAvailabilityResponseToMemory,
  mapLowFareAvailabilityResponseListToMemory,
} from '@/cache';
import type { FlightDirection } from '@/model/enumerations';
import type { FlightAvailability, LowFareAvailabilityList } from '@/model/records';
import {
  checked,
  flightAvailabilityResponseSchema,
  lowFareAvailabilityResponseListSchema,
} from '@/model/responses';

import { path } from '../request/path';
import { flightAvailabilityApi } from './definitions';

/** Whether the booking has one journey or more. */
export enum FlightAvailabilityFlightType {
  /**
   * The numbers themselves are sent to the service, so they must not change with the order of the
   * members.
   */
  OneWay = 0,
  RoundTrip = 1,
}

/** A search for flights to which one journey of a booking can be moved. */
export interface FlightAvailabilityRequest {
  recordLocator: string;
  departureStation: string;
  arrivalStation: string;
  departureDate: string;
  /**
   * Optional for the compiler whatever `flightType` says, so a caller that asks for `RoundTrip`
   * has to remember it.
   */
  returnDate?: string;
  flightType: FlightAvailabilityFlightType;
  getByDirection: FlightDirection;
  passengerCountAdult: number;
}

/**
 * The same request given to both endpoints makes two cache entries, because RTK Query keys them by
 * endpoint name and argument. A change to any field, such as the departure date, starts a new
 * entry.
 */
export const { endpoints: flightAvailabilityEndpoints } = flightAvailabilityApi.injectEndpoints({
  endpoints: build => ({
    /** The lowest fares of the days around the requested one. */
    lowfareAvailability: build.query<LowFareAvailabilityList, FlightAvailabilityRequest>({
      // For the locator "ABC123" the path becomes "FlightAvailability/lowfare/ABC123"; the other
      // endpoint leaves out "lowfare".
      query: request => ({
        url: path`FlightAvailability/lowfare/${request.recordLocator}`,
        params: buildSearchParams(request),
      }),
      transformResponse: checked(
        lowFareAvailabilityResponseListSchema,
        mapLowFareAvailabilityResponseListToMemory,
      ),
    }),

    getFlightAvailability: build.query<FlightAvailability, FlightAvailabilityRequest>({
      query: request => ({
        url: path`FlightAvailability/${request.recordLocator}`,
        params: buildSearchParams(request),
      }),
      transformResponse: checked(
        flightAvailabilityResponseSchema,
        mapFlightAvailabilityResponseToMemory,
      ),
    }),
  }),
});

/**
 * Lists the fields one by one instead of spreading the request. This keeps `recordLocator` out of
 * the query string and gives two fields the capitalized names that are sent: `getByDirection`
 * becomes `GetByDirection`, and `passengerCountAdult` becomes `PassengerCountAdult`. A new field
 * of the request is not sent until it is added here.
 */
function buildSearchParams(request: FlightAvailabilityRequest) {
  const { departureStation, arrivalStation, departureDate, returnDate, flightType } = request;
  return {
    departureStation,
    arrivalStation,
    departureDate,
    returnDate,
    flightType,
    GetByDirection: request.getByDirection,
    PassengerCountAdult: request.passengerCountAdult,
  };
}
