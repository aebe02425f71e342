import { createContext } from 'react';
import type { HostInstance } from 'react-native';

import { createListeners } from '@/platform/listeners';

interface FormValidation {
  /** How many times a form was submitted with errors. */
  failureCount: number;
  /** The controls of all fields that currently show an error, in any order. */
  invalidFields: Set<HostInstance>;
}

export const FormValidationContext = createContext<FormValidation>({
  failureCount: 0,
  invalidFields: new Set(),
});

export const validationFailures = createListeners<void>();
