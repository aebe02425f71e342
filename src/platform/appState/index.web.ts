import { appStateChanges, phone } from '../phone.web';
import type { AppState } from '.';

export const appState: AppState = {
  current: () => phone.appState,
  subscribe: appStateChanges.add,
};
