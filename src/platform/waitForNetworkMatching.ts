import { networkState } from './networkState';

/** Waits until the state of the network is one that is wanted, which it may be already; undefined: not known. */
export const waitForNetworkMatching = <State extends boolean | undefined>(
  isWanted: (isOnline: boolean | undefined) => isOnline is State,
) =>
  new Promise<State>(resolve => {
    const unsubscribe = networkState.subscribe(isOnline => {
      if (!isWanted(isOnline)) return;
      resolve(isOnline);
      queueMicrotask(() => unsubscribe()); // the first call comes while it subscribes
    });
  });
