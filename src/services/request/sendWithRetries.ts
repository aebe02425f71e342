import { getTravellerId, travellerChanges } from '../session/traveller';
import { getHttpStatus } from './failures';
import { type Effect, getRetryDecision, isServerFailure, type Resends } from './retryDecision';
import type { Outcome } from './send';

/** What a request must know of the traveller's session. */
export interface TravellerTokens {
  /** Fails when none can be had. */
  get(): Promise<string>;
  isStored(token: string): boolean;
  renew(): Promise<unknown>;
  /** For a change of the booking in state that has got no clear answer. It may still be made, on whatever is there by then. */
  markInDoubt(token: string): void;
}

interface RetryOptions {
  effect: Effect;
  resends: Resends;
  /** Left out for requests that carry no token of the traveller's. */
  tokens?: TravellerTokens;
}

/**
 * Sends a request as often as it is worth it, and never throws. REST requests and operations of the graph both go
 * this way.
 */
export async function sendWithRetries(
  { effect, resends, tokens }: RetryOptions,
  sendOnce: (token: string | undefined) => Promise<Outcome>,
): Promise<Outcome> {
  const traveller = getTravellerId();
  const statuses: (number | undefined)[] = [];
  let hasRenewedToken = false;

  for (;;) {
    let token: string | undefined;
    try {
      token = await tokens?.get();
    } catch (error) {
      return { error: { message: error instanceof Error ? error.message : String(error) } };
    }
    const isOnBooking = effect === 'changeOfBookingInState';
    const sending = sendOnce(token);
    const outcome = await (isOnBooking ? failIfTravellerChanges(sending) : sending);
    if (!outcome.error) return outcome;
    const status = getHttpStatus(outcome.error);
    statuses.push(status);
    const mayStillBeDone = status === undefined || isServerFailure(status);
    if (isOnBooking && mayStillBeDone && token) tokens?.markInDoubt(token);

    const decide = () =>
      getRetryDecision({
        effect,
        resends,
        statuses,
        token: compareTokens(token, tokens),
        hasRenewedToken,
        isSameTraveller: getTravellerId() === traveller,
      });
    let decision = decide();
    if (decision === 'renewToken') {
      try {
        await tokens?.renew();
      } catch {
        return outcome;
      }
      hasRenewedToken = true;
      decision = decide();
    }
    if (decision !== 'sendAgain') return outcome;
    await pause(statuses.length - 1);
  }
}

/** The booking of whoever has signed out is gone from the session. Nobody who comes next waits for it. */
function failIfTravellerChanges(sending: Promise<Outcome>): Promise<Outcome> {
  return new Promise(resolve => {
    const stopWaiting = travellerChanges.add(() =>
      resolve({ error: { message: 'The traveller has signed in or out' } }),
    );
    void sending.then(resolve).finally(stopWaiting);
  });
}

function compareTokens(token: string | undefined, tokens: TravellerTokens | undefined) {
  if (token === undefined) return 'none';
  return tokens?.isStored(token) ? 'current' : 'replaced';
}

const PAUSE_MS = 300;

/** None before the first repeat. Later ones wait longer each time, and not all phones equally long. */
function pause(repeats: number): Promise<void> {
  const milliseconds = repeats * PAUSE_MS * (1 + Math.random());
  return new Promise(resolve => setTimeout(resolve, milliseconds));
}
