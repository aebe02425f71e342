/** The reservation system refused a request, usually with a code. */
export class NavitaireApiError extends Error {
  override name = 'NavitaireApiError';

  constructor(
    /** Letters and digits only, so that it can be part of a text's key. */
    readonly code?: string,
    readonly type?: string,
  ) {
    super();
  }
}

/** The reservation system refused a request for several reasons. */
export class NavitaireAggregateApiError extends Error {
  override name = 'NavitaireAggregateApiError';

  constructor(readonly errors: readonly NavitaireApiError[]) {
    super();
  }
}
