import { networkState } from './networkState';

/** Waits until `isWanted` accepts the state of the network, which may be at once. The state is undefined while it is unknown. */
export const waitForNetworkMatching = <State extends boolean | undefined>(
  isWanted: (isOnline: boolean | undefined) => isOnline is State,
) =>
  new Promise<State>(resolve => {
    const unsubscribe = networkState.subscribe(isOnline => {
      if (!isWanted(isOnline)) return;
      resolve(isOnline);
      queueMicrotask(() => unsubscribe()); // `subscribe` calls the listener before it returns `unsubscribe`
    });
  });
