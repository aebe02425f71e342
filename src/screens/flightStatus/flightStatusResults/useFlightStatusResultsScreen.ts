import { useState } from 'react';

import { useEffectOnce, useError, useLatestResult, useRefreshing } from '@/domain/common';
import { lookUpFlights } from '@/domain/flights';
import { fetchAirports, useAirports } from '@/domain/reference';
import { convertLocalToUtc } from '@/model/dates';
import { getCityName } from '@/model/flights';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { buildFlightDetails, buildFlightModel } from './flightModel';

const SCREEN = NavigationIdentifier.FlightStatusResultsScreen;

export function useFlightStatusResultsScreen() {
  const { statusInfo, journeys, isThrough } = useRouteParams(SCREEN);
  const { flyingFrom, flyingTo, date } = statusInfo;
  const { error, onFetchError, onErrorClose } = useError(SCREEN);
  const airports = useAirports();
  const [found, lookUp] = useLatestResult(lookUpFlights);
  const [hasFailed, setHasFailed] = useState(false);

  const load = async () => {
    setHasFailed(false);
    if (airports.length === 0) fetchAirports().catch(onFetchError);
    try {
      const { failure } = await lookUp({ date, journeys, isThrough, shown: found?.flights });
      if (failure) await onFetchError(failure);
    } catch (failure) {
      setHasFailed(true);
      await onFetchError(failure);
    }
  };
  useEffectOnce(() => void load());
  const { isRefreshing, onRefresh } = useRefreshing(load);

  return {
    isThrough,
    statusInfo: {
      departingLocation: { code: flyingFrom, city: getCityName(flyingFrom, airports) },
      arrivalLocation: { code: flyingTo, city: getCityName(flyingTo, airports) },
      departureDate: convertLocalToUtc(date),
    },
    /** How many flights are shown or still loading. */
    journeyCount: journeys.length,
    results: found?.flights.map(flight => buildFlightModel(flight, airports, isThrough)),
    hasFailed,
    isRefreshing,
    onRefresh,
    onFlightCardPress(index = 0) {
      const flight = found?.flights[index];
      if (!flight) return;
      openScreen(NavigationIdentifier.FlightDetailsScreen, buildFlightDetails(flight, airports));
    },
    error,
    onErrorClose,
  };
}
