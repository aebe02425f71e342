import { type RefObject, use, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { screenReader } from '@/platform/screenReader';

import { FormValidationContext } from './formValidation';

/**
 * Every kind of field must call this. The screen reader announces the error as soon as it is shown, for example when the
 * traveller leaves the field. Errors that appear because a form was submitted are not announced. Instead, `FormScrollView` moves
 * the screen reader to the first invalid field.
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
