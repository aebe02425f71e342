import { AppState as NativeAppState, type AppStateStatus } from 'react-native';

import type { Unsubscribe } from '../listeners';

export type { AppStateStatus };

export interface AppState {
  current(): AppStateStatus;
  subscribe(listener: (state: AppStateStatus) => void): Unsubscribe;
}

export const appState: AppState = {
  current: () => NativeAppState.currentState,
  subscribe(listener) {
    const subscription = NativeAppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
