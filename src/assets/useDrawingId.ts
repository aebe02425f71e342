import { useId } from 'react';

/**
 * An id for a gradient that no other picture on the page has: a browser takes the first one by that name, and draws
 * nothing if that picture is hidden.
 */
export function useDrawingId(): string {
  return useId().replace(/\W/g, '');
}
