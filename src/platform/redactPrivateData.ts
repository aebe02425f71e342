// Each time a JSON text is quoted again, the backslashes before its quotes increase, from none to one, three and seven. Group 1
// of `FIELD` matches them. The last value of a line may have been cut off.
const TEXT = String.raw`\1"(?:\1\\(?:\1[\\"]|[^"\\])|[^"\\\n])*(?:\1"|\\*$)`;
const VALUE = String.raw`(?:${TEXT}|\[(?:${TEXT}[^"\\\]\n]*)+\]?|-?\d[\d.]*)`;
// Only `code`, `status` and `type` never contain data of a traveller. All other fields of requests and responses are removed.
const FIELD = String.raw`(?<!\\)(\\*)"(?!(?:code|status|type)\1")[^"\\]+\1":\s*${VALUE}`;

const PRIVATE_DATA: readonly [name: string, pattern: RegExp][] = [
  ['field', new RegExp(FIELD, 'gm')],
  ['query', /\?\w+=[\w%&=.+*-]*/g],
  ['address', /\b[\w.+-]{1,64}(?:@|%40)[\w-]+\.\w[\w.-]*/g],
  // Numbers of cards, phones and members. Positions in the app's bundle have fewer digits.
  ['number', /\d(?:[ -]?\d){8,}/g],
  // Names of functions may be as long, but contain no digits.
  ['token', /\b(?=[\w+=-]*\d)[\w+=-]{32,}/g],
];

/** Call this before the text of an error is logged or leaves the phone. Such texts quote responses and addresses. */
export function redactPrivateData(text: string): string {
  return PRIVATE_DATA.reduce(
    (redacted, [name, pattern]) => redacted.replace(pattern, `<${name}>`),
    text,
  );
}
