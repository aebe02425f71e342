/*
 * Loads the airports for one direction of a flight, filters them by the typed text and sends the
 * chosen one back to the flight status screen. An effect starts the load once the network state is
 * known, then closes the loading modal or passes the failure to the error handling. Typing does
 * not load again: the filter runs over the loaded list on each render.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useError, useLatestResult } from '@/domain/common';
import { useConnectivity } from '@/domain/device';
import { getAirports, getMarkets } from '@/domain/reference';
import { getLocale } from '@/model/dates';
import { AirportSelectionIntent } from '@/model/enumerations';
import type { RouteSearchCriteria } from '@/model/records';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { AirportSelectionModal } from './airportSelectionModal';
import { filterAirports, getListedAirports } from './listedAirports';

const SCREEN = NavigationIdentifier.AirportSelectionScreen;

export function useAirportSelectionScreen() {
  const { selectionIntent, fromAirportCode } = useRouteParams(SCREEN);
  const isArrival = selectionIntent === AirportSelectionIntent.Arrival;
  const navigation = useNavigation();
  const { isNetworkConnected } = useConnectivity();

  const [airports, load] = useLatestResult(loadAirports);
  // Counts the retries. It is a dependency of the effect, so raising it starts a new load although
  // network and airport are unchanged.
  const [attempt, setAttempt] = useState(0);
  const [typed, setTyped] = useState('');
  const [currentModal, setModal] = useState<AirportSelectionModal | null>(
    AirportSelectionModal.Loading,
  );
  const { error, onFetchError, onErrorClose } = useError(SCREEN, setModal);

  // Loads again when the network returns, because the airports may not have loaded without it.
  useEffect(() => {
    // Undefined means the network state is not known yet. The loading modal is open from the start
    // and stays open until it is.
    if (isNetworkConnected === undefined) return;
    // A reload after a network change does not open the loading modal again; `retry` does that
    // itself.
    load(isNetworkConnected, fromAirportCode).then(() => setModal(null), onFetchError);
  }, [isNetworkConnected, fromAirportCode, attempt, load, onFetchError]);

  return {
    isArrival,
    airports: filterAirports(airports ?? [], typed),
    hasFailed: !airports && currentModal === null,
    retry() {
      setModal(AirportSelectionModal.Loading);
      setAttempt(attempt + 1);
    },
    filterAirportsByUserInput: setTyped,
    onAirportSelected(airport: RouteSearchCriteria) {
      if (!navigation.isFocused()) return; // ignores the second of two quick presses
      // The airport returns as a route parameter: `arrivalAirport` for an arrival,
      // `destinationAirport` for any other intent. Going back without a choice sends neither.
      openScreen(NavigationIdentifier.FlightStatusScreen, {
        shouldAnimateMascot: false,
        [isArrival ? 'arrivalAirport' : 'destinationAirport']: airport,
      });
    },
    onBackPressed: () =>
      openScreen(NavigationIdentifier.FlightStatusScreen, { shouldAnimateMascot: false }),
    currentModal,
    error,
    onErrorClose,
  };
}

async function loadAirports(isConnected: boolean, fromAirportCode: string | undefined) {
  // The two requests run side by side, and if either fails the whole load fails, as the list needs
  // both. City names are fixed here, in the language at load time.
  const [airports, markets] = await Promise.all([getAirports(), getMarkets(isConnected)]);
  const { languageCode } = getLocale();
  return getListedAirports({ airports, markets, fromAirportCode, languageCode });
}
