/** What a request does at the airline. This decides whether it may be sent again. */
export type Effect =
  | 'read'
  | 'change'
  /** Belongs to the session of one token. With another token, the change would find another booking or none. */
  | 'changeOfBookingInState';

/** How often a read may be sent again, depending on why it failed. */
export interface Resends {
  afterNewToken: number;
  afterServerFailure: number;
  /** After the token of the app itself was refused, not the traveller's. */
  afterNewClientToken: number;
}

export interface FailedRequest {
  effect: Effect;
  resends: Resends;
  /** The statuses of all attempts so far. Undefined for an attempt without a response. */
  statuses: readonly (number | undefined)[];
  /** Whether the traveller's token of the last attempt is still the stored one. */
  token: 'none' | 'current' | 'replaced';
  hasRenewedToken: boolean;
  /** False if the traveller has signed in or out since the request began. */
  isSameTraveller: boolean;
}

/** After `renewToken`, the caller stores a new token and calls `getRetryDecision` again. */
export type RetryDecision = 'renewToken' | 'sendAgain' | 'giveUp';

export const TOKEN_TIMED_OUT = 440;
export const CLIENT_TOKEN_REFUSED = 401;

/** Decides what happens to a failed request. A change is sent again only if the airline has certainly not applied it. */
export function getRetryDecision(request: FailedRequest): RetryDecision {
  const { effect, statuses, token, hasRenewedToken, isSameTraveller } = request;
  const hasTimedOut = statuses.at(-1) === TOKEN_TIMED_OUT;
  if (hasTimedOut && token === 'current' && !hasRenewedToken) return 'renewToken';

  if (effect === 'read') return statuses.length <= countResends(request) ? 'sendAgain' : 'giveUp';

  // The only attempt failed because its token had timed out, so the airline has certainly not applied the change.
  const isUndone = hasTimedOut && token === 'replaced' && statuses.length === 1;
  return effect === 'change' && isUndone && isSameTraveller ? 'sendAgain' : 'giveUp';
}

function countResends({ statuses, token, resends }: FailedRequest): number {
  const allowed = statuses.map(status => {
    if (status === TOKEN_TIMED_OUT && token !== 'none') return resends.afterNewToken;
    if (status === CLIENT_TOKEN_REFUSED) return resends.afterNewClientToken;
    return isServerFailure(status) ? resends.afterServerFailure : 0;
  });
  return Math.max(...allowed);
}

export function isServerFailure(status: number | undefined): boolean {
  return status !== undefined && status >= 500 && status <= 599;
}
