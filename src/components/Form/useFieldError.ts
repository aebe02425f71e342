import { type RefObject, use, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { screenReader } from '@/platform/screenReader';

import { RefusedFormContext } from './refusedForm';

/**
 * For every kind of field: tells what is wrong as soon as it shows, such as when the field is left. After a refused press
 * the form leads to its first wrong field instead, and the others keep silent.
 */
export function useFieldError(control: RefObject<HostInstance | null>, error: string | undefined) {
  const { refusals, wrongFields } = use(RefusedFormContext);
  const knownRefusals = useRef(refusals);
  useEffect(() => {
    const isPressRefused = knownRefusals.current !== refusals;
    knownRefusals.current = refusals;
    const view = control.current;
    if (!error || !view) return;
    if (!isPressRefused) void announce(error);
    wrongFields.add(view);
    return () => void wrongFields.delete(view);
  }, [control, error, refusals, wrongFields]);
}

async function announce(error: string) {
  if (await screenReader.isOn()) screenReader.announce(error);
}
