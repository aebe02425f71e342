/** What a request does at the airline. It decides whether the request may be sent again. */
export type Effect =
  | 'read'
  | 'change'
  /** The token holds that booking, so with another token the change would find none, or another one. */
  | 'changeOfBookingInState';

/** How often a read may be sent again, by what happened to it. */
export interface Resends {
  afterNewToken: number;
  afterServerFailure: number;
  /** The app's own token was refused, not the traveller's. */
  afterNewClientToken: number;
}

export interface FailedRequest {
  effect: Effect;
  resends: Resends;
  /** Of all its sends so far; undefined where no answer came. */
  statuses: readonly (number | undefined)[];
  /** The traveller's token that it carried last, beside the one that is stored now. */
  token: 'none' | 'current' | 'replaced';
  hasRenewedToken: boolean;
  /** Nobody has signed in or out since it began. */
  isSameTraveller: boolean;
}

/** After `renewToken` the request is judged once more, with the new token stored. */
export type RetryDecision = 'renewToken' | 'sendAgain' | 'giveUp';

export const TOKEN_TIMED_OUT = 440;
export const CLIENT_TOKEN_REFUSED = 401;

/** The one place that decides what happens to a failed request. A change is never sent twice on a guess. */
export function getRetryDecision(request: FailedRequest): RetryDecision {
  const { effect, statuses, token, hasRenewedToken, isSameTraveller } = request;
  const hasTimedOut = statuses.at(-1) === TOKEN_TIMED_OUT;
  if (hasTimedOut && token === 'current' && !hasRenewedToken) return 'renewToken';

  if (effect === 'read') return statuses.length <= countResends(request) ? 'sendAgain' : 'giveUp';

  // Only then is it certain that the airline has done nothing yet.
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
