/** Screen readers skip a view with these props and, in the browser, the keyboard cannot reach it. */
export const INERT_PROPS = { 'aria-hidden': true, inert: true };
