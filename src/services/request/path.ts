/**
 * Builds the path of a request, for example path`v1/users/${email}`. Values are encoded, so that each stays one part of the path.
 */
export function path(texts: TemplateStringsArray, ...values: string[]): string {
  return String.raw({ raw: texts }, ...values.map(encodePart));
}

/** Does not encode `@`, `+` and `:`, because some services compare the raw text. */
function encodePart(value: string): string {
  return encodeURIComponent(value).replace(/%(40|2B|3A)/g, decodeURIComponent);
}
