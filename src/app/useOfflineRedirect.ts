import { useEffect, useState } from 'react';

import { markInStateBookingOutdated } from '@/domain/bookings';
import { useConnectivity } from '@/domain/device';
import { getPreviousRoute } from '@/model/utilities';
import { navigationContainer, NavigationIdentifier, openScreen } from '@/state';

const SCREENS_USABLE_OFFLINE: readonly (string | undefined)[] = [
  NavigationIdentifier.HomeScreen,
  NavigationIdentifier.GatingScreen,
  NavigationIdentifier.WelcomeScreen,
  NavigationIdentifier.BoardingPassScreen,
];

/** Whether the app is offline on a screen that needs a network. */
export function useOfflineRedirect() {
  const { isNetworkConnected } = useConnectivity();
  const [needsNetwork, setNeedsNetwork] = useState(false);
  useEffect(
    () => navigationContainer.addListener('state', () => setNeedsNetwork(!isScreenUsableOffline())),
    [],
  );
  return {
    isOfflineMode: needsNetwork && !isNetworkConnected,
    onOfflineModalCTATap() {
      // A screen may stay open to report the outcome of a payment. The offline message must not cover it.
      setNeedsNetwork(false);
      leaveForHome();
    },
  };
}

/** Leaves the current flow for Home, because the network is lost. */
export function leaveForHome(): void {
  openScreen(NavigationIdentifier.HomeScreen);
  // If no screen stays open for a payment, the unsaved changes in the session are of no more use. They would only keep the app
  // from prefetching boarding passes.
  if (navigationContainer.getRootState()?.routes.length === 1) markInStateBookingOutdated();
}

/** Whether the current screen works without a network. */
export function isScreenUsableOffline(): boolean {
  const current = navigationContainer.getCurrentRoute()?.name;
  if (current !== NavigationIdentifier.SignInScreen)
    return SCREENS_USABLE_OFFLINE.includes(current);
  // If the traveller has just launched the app, the sign-in screen has a button for guests. It leads to the stored trips, which
  // need no network.
  const previous = getPreviousRoute({ getState: navigationContainer.getRootState });
  return previous === NavigationIdentifier.GatingScreen;
}
