/** The airline refuses a request, for a reason that the app may have to explain to the traveller. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    readonly type = 'Validation',
  ) {
    super(code);
  }
}

/** The app sent a request that it should never send. The message explains the mistake to the developer. */
export class InvalidRequest extends Error {
  constructor(
    readonly status: number,
    sentence: string,
  ) {
    super(sentence);
  }
}
