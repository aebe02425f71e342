// A JSON text may be quoted within another JSON text. Its quotes then have backslashes before them: one, or three or seven if it is
// quoted repeatedly. Group 1 of `FIELD` matches these backslashes. The last value of a line may be cut off.
const TEXT = String.raw`\1"(?:\1\\(?:\1[\\"]|[^"\\])|[^"\\\n])*(?:\1"|\\*$)`;
const VALUE = String.raw`(?:${TEXT}|\[(?:${TEXT}[^"\\\]\n]*)+\]?|-?\d[\d.]*)`;
// The fields `code`, `status` and `type` never contain data of a traveller. All other fields with texts or numbers are removed.
const FIELD = String.raw`(?<!\\)(\\*)"(?!(?:code|status|type)\1")[^"\\]+\1":\s*${VALUE}`;

const PRIVATE_DATA: readonly [name: string, pattern: RegExp][] = [
  ['field', new RegExp(FIELD, 'gm')],
  ['query', /\?\w+=[\w%&=.+*-]*/g],
  ['address', /\b[\w.+-]{1,64}(?:@|%40)[\w-]+\.\w[\w.-]*/g],
  // Numbers of cards, phones and members. Line and column numbers in an error's stack have fewer digits.
  ['number', /\d(?:[ -]?\d){8,}/g],
  // The names of functions in an error's stack may be as long as a token, but contain no digits.
  ['token', /\b(?=[\w+=-]*\d)[\w+=-]{32,}/g],
];

/** Call this before the text of an error is logged or leaves the phone, because it may quote a response or a URL. */
export function redactPrivateData(text: string): string {
  return PRIVATE_DATA.reduce(
    (redacted, [name, pattern]) => redacted.replace(pattern, `<${name}>`),
    text,
  );
}
