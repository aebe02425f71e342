import { addEventListener, fetch } from '@react-native-community/netinfo';

import type { Unsubscribe } from '../listeners';

export interface NetworkState {
  /** Tells at once and at every change whether the internet can be reached; undefined: not known yet. */
  subscribe(listener: (isOnline: boolean | undefined) => void): Unsubscribe;
  /** The same now. While the internet is still being tried, being in a network counts. */
  isOnline(): Promise<boolean | undefined>;
}

export const networkState: NetworkState = {
  subscribe: listener =>
    addEventListener(state => listener(state.isInternetReachable ?? undefined)),
  async isOnline() {
    const state = await fetch();
    return state.isInternetReachable ?? state.isConnected ?? undefined;
  },
};
