import { useId } from 'react';

/**
 * Returns an id for a gradient that is unique on the page. If two gradients had one id, a browser would use the first, and draw
 * nothing if the picture with the first one is hidden.
 */
export function useDrawingId(): string {
  return useId().replace(/\W/g, '');
}
