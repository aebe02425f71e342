import { createContext } from 'react';
import type { HostInstance } from 'react-native';

import { createListeners } from '@/platform/listeners';

interface FormValidation {
  /** How often a press was refused because of what was entered. */
  failureCount: number;
  /** The controls of the fields that are wrong now, in any order. */
  invalidFields: Set<HostInstance>;
}

export const FormValidationContext = createContext<FormValidation>({
  failureCount: 0,
  invalidFields: new Set(),
});

export const validationFailures = createListeners<void>();
