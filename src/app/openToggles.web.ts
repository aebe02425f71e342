import { toggles } from '@/state';

/** The browser also shows what its address asks for: `/?playground`, or `/?notifications`, which no release has yet. */
export function openToggles() {
  for (const wish of new URLSearchParams(location.search).keys()) {
    Object.assign(toggles, { [wish]: true });
  }
}
