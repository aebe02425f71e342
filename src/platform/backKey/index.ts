import { BackHandler } from 'react-native';

import type { Unsubscribe } from '../listeners';

export interface BackKey {
  /** The newest handler is asked first; one that returns true keeps the press from the others and from the phone. */
  subscribe(handler: () => boolean): Unsubscribe;
  /** Until it is let go, the key does nothing, whoever subscribes meanwhile. */
  hold(): Unsubscribe;
}

let holds = 0;

export const backKey: BackKey = {
  subscribe(handler) {
    const subscription = BackHandler.addEventListener(
      'hardwareBackPress',
      () => holds > 0 || handler(),
    );
    return () => subscription.remove();
  },
  hold() {
    holds++;
    const unsubscribe = backKey.subscribe(() => true);
    return () => {
      holds--;
      unsubscribe();
    };
  },
};
