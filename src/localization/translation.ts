/** The French for a table of English texts, all but those that stay English. */
export type Translation<English, Untranslated extends keyof English = never> = Record<
  Exclude<keyof English, Untranslated>,
  string
>;
