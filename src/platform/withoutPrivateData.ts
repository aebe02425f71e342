const PRIVATE_DATA: readonly [name: string, pattern: RegExp][] = [
  // Of an answer's fields only these three never speak of a traveller.
  ['field', /"(?!(?:code|status|type)")\w+":\s*(?:"(?:\\.|[^"\\])*"|\["[^\]]*\]|-?\d[\d.]*)/g],
  ['query', /\?\w+=[\w%&=.+*-]*/g],
  ['address', /\b[\w.+-]+@[\w-]+\.\w[\w.-]*/g],
  // Of cards, phones, members. Places in the app's bundle have fewer digits.
  ['number', /\d(?:[ -]?\d){8,}/g],
  // The names of functions may be as long, but have no digits.
  ['token', /\b(?=[\w+=-]*\d)[\w+=-]{32,}/g],
];

/** The texts of errors quote answers and addresses. Use it before such a text is logged or leaves the phone. */
export function withoutPrivateData(text: string): string {
  return PRIVATE_DATA.reduce((told, [name, pattern]) => told.replace(pattern, `<${name}>`), text);
}
