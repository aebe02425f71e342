import { useState } from 'react';

import { useAnswer, useEffectOnce, useError } from '@/hooks/common';
import { lookUpFlights } from '@/hooks/flights';
import { fetchAirports, useAirports } from '@/hooks/reference';
import { convertLocalToUtc } from '@/model/dates';
import { getCityName } from '@/model/flights';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { buildFlightDetails, buildFlightModel } from './flightModel';

const PAGE_NAME = NavigationIdentifier.FlightStatusResultsScreen;

export function useFlightStatusResultsScreen() {
  const { statusInfo, journeys, isThrough } = useRouteParams(PAGE_NAME);
  const { flyingFrom, flyingTo, date } = statusInfo;
  const { error, onFetchError, onErrorClose } = useError(PAGE_NAME);
  const airports = useAirports();
  const [found, lookUp] = useAnswer(lookUpFlights);
  const [isRefreshing, setIsRefreshing] = useState(false);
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
  const onRefresh = async () => {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  };

  return {
    isThrough,
    statusInfo: {
      departingLocation: { code: flyingFrom, city: getCityName(flyingFrom, airports) },
      arrivalLocation: { code: flyingTo, city: getCityName(flyingTo, airports) },
      departureDate: convertLocalToUtc(date),
    },
    /** How many flights are shown, or awaited. */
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
