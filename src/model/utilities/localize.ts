export interface LocalizeOptions {
  /** Chooses between the singular and the plural text, and fills "{{count}}". */
  count?: number;
  /** Used if the language has no text for the key. */
  defaultValue?: string;
  /** The values of the text's other placeholders, by name. */
  [placeholder: string]: string | number | undefined;
}

/** Returns the text of a key, in the language of the app. Functions that build texts get it as a parameter. */
export type Localize = (key: string, options?: LocalizeOptions) => string;
