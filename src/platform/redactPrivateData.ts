// A text that was quoted again has a backslash before each quote, or three, or seven. Group 1 of `FIELD` holds them.
// The last value of a line may have been cut off.
const TEXT = String.raw`\1"(?:\1\\(?:\1[\\"]|[^"\\])|[^"\\\n])*(?:\1"|\\*$)`;
const VALUE = String.raw`(?:${TEXT}|\[(?:${TEXT}[^"\\\]\n]*)+\]?|-?\d[\d.]*)`;
// Of the fields in requests and answers only these three never speak of a traveller.
const FIELD = String.raw`(?<!\\)(\\*)"(?!(?:code|status|type)\1")[^"\\]+\1":\s*${VALUE}`;

const PRIVATE_DATA: readonly [name: string, pattern: RegExp][] = [
  ['field', new RegExp(FIELD, 'gm')],
  ['query', /\?\w+=[\w%&=.+*-]*/g],
  ['address', /\b[\w.+-]{1,64}(?:@|%40)[\w-]+\.\w[\w.-]*/g],
  // Of cards, phones, members. Places in the app's bundle have fewer digits.
  ['number', /\d(?:[ -]?\d){8,}/g],
  // The names of functions may be as long, but have no digits.
  ['token', /\b(?=[\w+=-]*\d)[\w+=-]{32,}/g],
];

/** The texts of errors quote answers and addresses. Use it before such a text is logged or leaves the phone. */
export function redactPrivateData(text: string): string {
  return PRIVATE_DATA.reduce(
    (redacted, [name, pattern]) => redacted.replace(pattern, `<${name}>`),
    text,
  );
}
