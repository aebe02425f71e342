import { getTravellerId, travellerChanges } from '../session/traveller';
import { getHttpStatus } from './failures';
import { type Effect, getRetryDecision, isServerFailure, type Resends } from './retryDecision';
import type { Outcome } from './send';

/** Gives requests access to the traveller's token. */
export interface TravellerTokens {
  /** Throws if no token is available. */
  get(): Promise<string>;
  isStored(token: string): boolean;
  renew(): Promise<unknown>;
  /**
   * Call this if it is unknown whether a change of the session's booking was applied. The change may still take effect later, on
   * whatever booking the session has then.
   */
  markInDoubt(token: string): void;
}

interface RetryOptions {
  effect: Effect;
  resends: Resends;
  /** Left out for requests that do not use the traveller's current token. */
  tokens?: TravellerTokens;
}

/**
 * Sends a request, and sends it again if `getRetryDecision` allows it. Returns failures instead of throwing them. Used for both
 * REST requests and GraphQL operations.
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

/**
 * A sign-in or sign-out starts a new session without the former traveller's booking. So the new traveller must not have to wait for
 * a change of that booking.
 */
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

/**
 * There is no pause before the first retry. Later pauses get longer, and are random so that phones do not all retry at the same
 * time.
 */
function pause(repeats: number): Promise<void> {
  const milliseconds = repeats * PAUSE_MS * (1 + Math.random());
  return new Promise(resolve => setTimeout(resolve, milliseconds));
}
