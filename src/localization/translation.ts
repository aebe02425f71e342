/** The French for a table of English texts. */
export type Translation<English> = Record<keyof English, string>;
