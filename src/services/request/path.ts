/**
 * Writes the path of a request: path`v1/users/${email}`. Whatever a value holds, it stays one part of the path.
 */
export function path(texts: TemplateStringsArray, ...values: string[]): string {
  return String.raw({ raw: texts }, ...values.map(encodePart));
}

/** Nothing that has a meaning only elsewhere in an address is encoded: some services compare the raw text. */
function encodePart(value: string): string {
  return encodeURIComponent(value).replace(/%(40|2B|3A)/g, decodeURIComponent);
}
