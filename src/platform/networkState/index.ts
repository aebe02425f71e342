import { addEventListener, configure, fetch } from '@react-native-community/netinfo';

import { createListeners, type Unsubscribe } from '../listeners';
import { operatingSystem } from '../operatingSystem';
import { settings } from '../settings';
import { type AirlineTries, keepTryingAirline } from './airlineTries';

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

function tell(isOnline: boolean | undefined) {
  latest = isOnline;
  listeners.tell(isOnline);
}

/**
 * Android knows, but its no may be wrong: some VPNs and networks stop nothing but its own check. So the airline is tried
 * before anybody hears of it. With `useNativeReachability: false` the package would try, too, and still repeat the no.
 */
let tries: AirlineTries | undefined;

addEventListener(({ isConnected, isInternetReachable }) => {
  const isDoubtful = operatingSystem === 'android' && isConnected && isInternetReachable === false;
  if (!isDoubtful) {
    tries?.stop();
    tries = undefined;
    tell(isInternetReachable ?? undefined);
  } else if (!tries) {
    const begun = keepTryingAirline(tell);
    tries = begun;
    // Home waits for the first word before it offers a pass. An open page is covered only when a try has failed.
    void begun.firstNews.then(() => {
      if (tries === begun && latest === undefined) tell(false);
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
    if (!latest) await tries?.firstNews;
    return latest ?? isConnected ?? undefined;
  },
};
