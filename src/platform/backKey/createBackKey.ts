import type { Unsubscribe } from '../listeners';

interface BackKey {
  /** The newest handler is called first. If a handler returns true, neither the older ones nor the phone get the press. */
  subscribe(handler: () => boolean): Unsubscribe;
  /**
   * Makes the key run only `action`, or nothing, until the returned function is called. This also applies to handlers that
   * subscribe later. If there are several holds, the latest one counts.
   */
  hold(action?: () => void): Unsubscribe;
}

export function createBackKey(listen: BackKey['subscribe']): BackKey {
  const holders: (() => void)[] = [];

  const subscribe: BackKey['subscribe'] = handler =>
    listen(() => {
      const holder = holders.at(-1);
      holder?.();
      return holder !== undefined || handler();
    });

  return {
    subscribe,
    hold(action) {
      const holder = () => action?.();
      holders.push(holder);
      const unsubscribe = subscribe(() => true);
      return () => {
        holders.splice(holders.indexOf(holder), 1);
        unsubscribe();
      };
    },
  };
}
