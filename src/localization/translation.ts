/** The French texts for a table of English ones. */
export type Translation<English> = Record<keyof English, string>;
