/** For views behind an overlay: screen readers skip them and, in the browser, the keyboard cannot reach them. */
export const INERT_PROPS = { 'aria-hidden': true, inert: true };
