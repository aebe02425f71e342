import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { reduxStore } from './store';

export function StateProvider({ children }: { children: ReactNode }) {
  return <Provider store={reduxStore}>{children}</Provider>;
}
