import { useEffect, useMemo } from 'react';

import { useError } from '@/domain/common';
import { fetchAirports, useAirports } from '@/domain/reference';
import type { ShownFlight } from '@/model/bookings';

import { buildFlightDetailItems } from './flightDetailItems';

export function useFlightDetails({ flightDetails, journeyLegs, journey }: ShownFlight) {
  const airports = useAirports();
  const { error, onFetchError, onErrorClose } = useError('FlightDetails');

  const hasAirports = airports.length > 0;
  useEffect(() => {
    if (!hasAirports) fetchAirports().catch(onFetchError);
  }, [hasAirports, onFetchError]);

  const { status } = flightDetails;
  const { flightDetailItems, failure } = useMemo(() => {
    try {
      return { flightDetailItems: buildFlightDetailItems(journeyLegs, airports, journey, status) };
    } catch (failure) {
      return { flightDetailItems: [], failure };
    }
  }, [journeyLegs, airports, journey, status]);
  useEffect(() => {
    if (failure) void onFetchError(failure);
  }, [failure, onFetchError]);

  return { flightDetailItems, error, onErrorClose };
}
