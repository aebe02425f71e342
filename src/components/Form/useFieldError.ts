import { type RefObject, use, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { screenReader } from '@/platform/screenReader';

import { FormValidationContext } from './formValidation';

/**
 * For every kind of field: tells what is wrong as soon as it shows, such as when the field is left. After a refused press
 * the form leads to its first wrong field instead, and the others keep silent.
 */
export function useFieldError(control: RefObject<HostInstance | null>, error: string | undefined) {
  const { failureCount, invalidFields } = use(FormValidationContext);
  const previousFailureCount = useRef(failureCount);
  useEffect(() => {
    const hasValidationFailed = previousFailureCount.current !== failureCount;
    previousFailureCount.current = failureCount;
    const view = control.current;
    if (!error || !view) return;
    if (!hasValidationFailed) void announce(error);
    invalidFields.add(view);
    return () => void invalidFields.delete(view);
  }, [control, error, failureCount, invalidFields]);
}

async function announce(error: string) {
  if (await screenReader.isOn()) screenReader.announce(error);
}
