import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { useEffectOnceWhenMet, useError, useLatestCallback } from '@/domain/common';
import { type FlightSearch, persistStatusQuery, useFlightStatusQueryCache } from '@/domain/device';
import { searchJourneys } from '@/domain/flights';
import { useNotifications } from '@/domain/notifications';
import { AirportSelectionIntent } from '@/model/enumerations';
import { createError } from '@/model/errors';
import type { RouteSearchCriteria } from '@/model/records';
import { clock } from '@/platform/clock';
import { logger, type LoggerEvent } from '@/services/logger';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { FlightStatusDepartureDate, getDateFrom } from './departureDate';
import { isCompleteFlightNumber, isValidFlightNumber } from './flightNumber';
import { FlightStatusModal } from './flightStatusModal';
import { getFoundFlights } from './foundFlights';
import { useWatchChecks } from './useWatchChecks';

const SCREEN = NavigationIdentifier.FlightStatusScreen;

export enum FlightStatusSearchType {
  Route,
  FlightNumber,
}

const NO_FLIGHTS_FOUND = {
  ByRoute: createError({
    title: 'flightStatus.routeSearch.noFlightsScheduled.modal.title',
    message: 'flightStatus.routeSearch.noFlightsScheduled.modal.body',
  }),
  ByNumber: createError({
    title: 'flightStatus.flightNumberSearch.noFlightFound.modal.title',
    message: 'flightStatus.flightNumberSearch.noFlightFound.modal.body',
  }),
};

interface Airports {
  flyingFrom?: RouteSearchCriteria;
  flyingTo?: RouteSearchCriteria;
}

export function useFlightStatus() {
  const params = useRouteParams(SCREEN);
  const watchChecks = useWatchChecks(params);
  const { hasUnreadNotifications } = useNotifications();

  const { byRouteQuery, byNumberQuery } = useFlightStatusQueryCache();
  const [{ flyingFrom, flyingTo }, setAirports] = useState<Airports>({
    flyingFrom: byRouteQuery?.departure,
    flyingTo: byRouteQuery?.arrival,
  });
  const [flightNumber, setFlightNumber] = useState(byNumberQuery?.carrierIdentifier ?? '');
  const [searchType, setSearchBy] = useState(FlightStatusSearchType.Route);
  const [departureDate, setDepartureDate] = useState(FlightStatusDepartureDate.Today);

  // Apply a selected airport only once, when the traveller returns from the airport selection.
  const [arrivedParams, setArrivedParams] = useState<object>();
  if (params !== arrivedParams) {
    const { destinationAirport, arrivalAirport } = params;
    setArrivedParams(params);
    if (destinationAirport) setAirports({ flyingFrom: destinationAirport });
    if (arrivalAirport) setAirports(chosen => ({ ...chosen, flyingTo: arrivalAirport }));
  }

  const [currentModal, setModal] = useState<FlightStatusModal | null>(null);
  const { error, setError, onFetchError, onErrorClose } = useError(SCREEN);
  const runWithLoading = useRunWithLoading(setModal, onFetchError);

  const isByRouteSearch = searchType === FlightStatusSearchType.Route;
  const search = isByRouteSearch
    ? getRouteSearch({ flyingFrom, flyingTo })
    : getNumberSearch(flightNumber);

  const logSearch = (event: Pick<LoggerEvent['attributes'], 'eventType' | 'actionType'>) =>
    logger.log({
      level: 'info',
      attributes: { pageName: SCREEN, ...event },
      context: {
        ArrivalCode: flyingTo?.code,
        DepartureCode: flyingFrom?.code,
        FlightNumber: flightNumber,
        SelectedDate: String(departureDate),
      },
    });
  const logFirstRoute = useLatestCallback(() => logSearch({ eventType: 'initialize' }));
  useEffectOnceWhenMet(logFirstRoute, flyingFrom !== undefined && flyingTo !== undefined);

  const checkStatus = async (wanted: FlightSearch) => {
    const now = clock.now();
    const date = getDateFrom(departureDate, now);
    const actionType = isByRouteSearch ? 'searchByRouteAsync' : 'searchByFlightNumberAsync';
    logSearch({ eventType: 'action', actionType });
    const journeys = await searchJourneys(wanted, date);
    await persistStatusQuery(wanted);
    const found = getFoundFlights({ search: wanted, date, journeys, now });
    if (found) openScreen(NavigationIdentifier.FlightStatusResultsScreen, found);
    else setError(NO_FLIGHTS_FOUND[wanted.type]);
  };

  return {
    watchChecks,
    hasUnreadNotifications,
    setSearchBy,
    isByRouteSearch,
    flyingFrom,
    onFlyingFromPress: () =>
      openScreen(NavigationIdentifier.AirportSelectionScreen, {
        selectionIntent: AirportSelectionIntent.Departure,
      }),
    flyingTo,
    onFlyingToPress: () =>
      openScreen(NavigationIdentifier.AirportSelectionScreen, {
        selectionIntent: AirportSelectionIntent.Arrival,
        fromAirportCode: flyingFrom?.code,
      }),
    flightNumber,
    onChangeFlightNumber: (digits: string) => {
      setFlightNumber(digits);
      return isValidFlightNumber(digits);
    },
    departureDate,
    setDepartureDate,
    isCheckStatusEnabled: search !== undefined,
    onCheckStatus: () =>
      search && runWithLoading(FlightStatusModal.Loading, () => checkStatus(search)),
    currentModal,
    error,
    onErrorClose,
  };
}

const getRouteSearch = ({ flyingFrom, flyingTo }: Airports): FlightSearch | undefined =>
  flyingFrom && flyingTo && { type: 'ByRoute', departure: flyingFrom, arrival: flyingTo };

const getNumberSearch = (flightNumber: string): FlightSearch | undefined =>
  isCompleteFlightNumber(flightNumber)
    ? { type: 'ByNumber', carrierIdentifier: flightNumber }
    : undefined;
