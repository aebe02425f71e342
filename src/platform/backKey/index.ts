import { BackHandler } from 'react-native';

import type { Unsubscribe } from '../listeners';

export interface BackKey {
  /** The newest handler is asked first; one that returns true keeps the press from the others and from the phone. */
  subscribe(handler: () => boolean): Unsubscribe;
}

export const backKey: BackKey = {
  subscribe(handler) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
};
