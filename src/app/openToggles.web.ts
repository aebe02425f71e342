import { ReleaseToggle, toggles } from '@/state';

/** The browser also shows what its address asks for: `/?playground`. */
export function openToggles() {
  const wishes = new URLSearchParams(location.search);
  for (const toggle of Object.values(ReleaseToggle)) toggles[toggle] ||= wishes.has(toggle);
}
