import { localize } from './localize';

const localization = { localize };

/** Always returns the same `localize`, so that it never restarts an effect or a memoized value. */
export function useLocalization() {
  return localization;
}
