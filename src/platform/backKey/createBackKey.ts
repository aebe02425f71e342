import type { Unsubscribe } from '../listeners';

interface BackKey {
  /** A press calls the newest handler first. If it returns true, the older handlers are not called, and the phone does nothing. */
  subscribe(handler: () => boolean): Unsubscribe;
  /**
   * Until the returned function is called, a press only runs `action`, if there is one. It calls no handlers, not even those that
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
