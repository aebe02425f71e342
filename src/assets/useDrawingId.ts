import { useId } from 'react';

/**
 * Returns an id for a gradient that is unique on the page. If two gradients had the same id, a browser would use the first one for
 * both pictures. While the first picture is hidden, the second one would then have no gradient.
 */
export function useDrawingId(): string {
  return useId().replace(/\W/g, '');
}
