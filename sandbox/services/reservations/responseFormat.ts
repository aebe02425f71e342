/**
 * REST and GraphQL return the same data in two formats: codes as numbers or as names, and keyed records as objects or
 * as lists of entries.
 */
export interface ResponseFormat {
  code<Name extends string>(codes: Readonly<Record<Name, number>>, name: Name): number | Name;
  keyed(entries: readonly (readonly [key: string, value: unknown])[]): unknown;
}

export const REST: ResponseFormat = {
  code: (codes, name) => codes[name],
  keyed: entries => Object.fromEntries(entries),
};

export const GRAPH: ResponseFormat = {
  code: (_codes, name) => name,
  keyed: entries => entries.map(([key, value]) => ({ key, value })),
};
