import { localize } from './localize';

const localization = { localize };

/** The same `localize` each time, so that it never makes an effect or a memoized value start over. */
export function useLocalization() {
  return localization;
}
