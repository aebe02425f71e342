import { addEventListener, configure, fetch } from '@react-native-community/netinfo';

import type { Unsubscribe } from '../listeners';
import { settings } from '../settings';

export interface NetworkState {
  /** Tells at once and at every change whether the internet can be reached; undefined: not known yet. */
  subscribe(listener: (isOnline: boolean | undefined) => void): Unsubscribe;
  /** The same now. While the internet is still being tried, being in a network counts. */
  isOnline(): Promise<boolean | undefined>;
}

// Android knows by itself whether it reaches the internet. An iPhone has to try, and any answer of the airline will do.
configure({
  reachabilityUrl: settings.services.reservations.url,
  reachabilityTest: async () => true,
});

export const networkState: NetworkState = {
  subscribe: listener =>
    addEventListener(state => listener(state.isInternetReachable ?? undefined)),
  async isOnline() {
    const state = await fetch();
    return state.isInternetReachable ?? state.isConnected ?? undefined;
  },
};
