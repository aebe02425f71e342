import { addEventListener, configure, fetch } from '@react-native-community/netinfo';

import { createListeners, type Unsubscribe } from '../listeners';
import { operatingSystem } from '../operatingSystem';
import { settings } from '../settings';
import { type AirlinePolling, pollAirline } from './airlinePolling';

export interface NetworkState {
  /** Tells at once and at every change whether the internet can be reached; undefined: not known yet. */
  subscribe(listener: (isOnline: boolean | undefined) => void): Unsubscribe;
  /** The same now, within a second. While an iPhone still tries to reach the internet, being in a network counts. */
  isOnline(): Promise<boolean | undefined>;
}

// An iPhone does not know by itself whether it reaches the internet. The package tries the airline, and any answer will do.
configure({
  reachabilityUrl: settings.services.reservations.url,
  reachabilityTest: async () => true,
});

const listeners = createListeners<boolean | undefined>();
let latest: boolean | undefined;

function updateNetworkState(isOnline: boolean | undefined) {
  latest = isOnline;
  listeners.notify(isOnline);
}

/**
 * Android knows, but its no may be wrong: some VPNs and networks stop nothing but its own check. So the airline is tried
 * before anybody hears of it. With `useNativeReachability: false` the package would try, too, and still repeat the no.
 */
let airlinePolling: AirlinePolling | undefined;

addEventListener(({ isConnected, isInternetReachable }) => {
  const isDoubtful = operatingSystem === 'android' && isConnected && isInternetReachable === false;
  if (!isDoubtful) {
    airlinePolling?.stop();
    airlinePolling = undefined;
    updateNetworkState(isInternetReachable ?? undefined);
  } else if (!airlinePolling) {
    const polling = pollAirline(updateNetworkState);
    airlinePolling = polling;
    // Home waits for the first word before it offers a pass. An open page is covered only when a try has failed.
    void polling.firstResult.then(() => {
      if (airlinePolling === polling && latest === undefined) updateNetworkState(false);
    });
  }
});

export const networkState: NetworkState = {
  subscribe(listener) {
    listener(latest);
    return listeners.add(listener);
  },
  async isOnline() {
    const { isConnected } = await fetch();
    if (!latest) await airlinePolling?.firstResult;
    return latest ?? isConnected ?? undefined;
  },
};
