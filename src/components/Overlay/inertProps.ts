/** What stands behind an overlay is read by no screen reader, and in the browser no key leads there. */
export const INERT_PROPS = { 'aria-hidden': true, inert: true };
