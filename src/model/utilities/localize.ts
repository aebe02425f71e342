export interface LocalizeOptions {
  /** Chooses between the singular and the plural text, and fills "{{count}}". */
  count?: number;
  /** Stands in for a key that the language has no text for. */
  defaultValue?: string;
  /** The values of the text's other placeholders, by name. */
  [placeholder: string]: string | number | undefined;
}

/** Gives a key's text in the language of the app. Whoever calls a helper that writes texts passes it along. */
export type Localize = (key: string, options?: LocalizeOptions) => string;
