import { createContext } from 'react';
import type { HostInstance } from 'react-native';

import { createListeners } from '@/platform/listeners';

interface RefusedForm {
  /** How often a press was refused because of what was entered. */
  refusals: number;
  /** The controls of the fields that are wrong now, in any order. */
  wrongFields: Set<HostInstance>;
}

export const RefusedFormContext = createContext<RefusedForm>({
  refusals: 0,
  wrongFields: new Set(),
});

export const refusedPresses = createListeners<void>();
