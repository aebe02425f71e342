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

/** Whether the traveller stands without a network on a screen that cannot do without. */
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
      // A screen may stay to tell what became of a payment. Nothing must cover that.
      setNeedsNetwork(false);
      leaveForHome();
    },
  };
}

/** Where the loss of the network leads. */
export function leaveForHome(): void {
  openScreen(NavigationIdentifier.HomeScreen);
  // Unless a payment stays open, what is in state would only keep the passes of all trips off the phone.
  if (navigationContainer.getRootState()?.routes.length === 1) markInStateBookingOutdated();
}

/** Whether the screen on show does. */
export function isScreenUsableOffline(): boolean {
  const current = navigationContainer.getCurrentRoute()?.name;
  if (current !== NavigationIdentifier.SignInScreen)
    return SCREENS_USABLE_OFFLINE.includes(current);
  // On the way into the app, signing in leads on without the network too: to the stored trips.
  const previous = getPreviousRoute({ getState: navigationContainer.getRootState });
  return previous === NavigationIdentifier.GatingScreen;
}
