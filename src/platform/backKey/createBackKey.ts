import type { Unsubscribe } from '../listeners';

interface BackKey {
  /** The newest handler is asked first; one that returns true keeps the press from the others and from the phone. */
  subscribe(handler: () => boolean): Unsubscribe;
  /** Until it is let go, the key does this or nothing, whoever subscribes meanwhile. */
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
