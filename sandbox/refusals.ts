/** The airline says no, for a reason that the traveller may have to hear. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    readonly type = 'Validation',
  ) {
    super(code);
  }
}

/** The app asked for something that it should never ask for. The developer is told in a sentence. */
export class InvalidRequest extends Error {
  constructor(
    readonly status: number,
    sentence: string,
  ) {
    super(sentence);
  }
}
