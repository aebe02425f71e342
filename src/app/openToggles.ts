/** Phones show what is released. */
export function openToggles() {}
