import { ApolloLink } from '@apollo/client';
import { print } from 'graphql';
import { defer } from 'rxjs';

import { settings } from '@/platform/settings';
import {
  getChangeCount,
  getHttpStatus,
  getRestErrorMessage,
  markReadsOutdated,
  send,
  sendWithRetries,
} from '@/services/request';
import { travellerTokens } from '@/services/session';

/** An operation got no response, or none that the app can use. */
export class GraphNetworkError extends Error {
  override name = 'GraphNetworkError';

  constructor(
    message: string,
    /** The HTTP status, if there was one. */
    readonly statusCode?: number,
  ) {
    super(message);
  }
}

const { url, apiKey } = settings.services.reservations;
const RESENDS = { afterNewToken: 1, afterServerFailure: 1, afterNewClientToken: 0 };

const pendingReads = new Map<string, Promise<ApolloLink.Result>>();

/** Sends every operation to the airline's gateway, with the same rules for retries as REST requests. */
export const reservationLink = new ApolloLink(operation =>
  defer(async () => {
    if (operation.operationType !== 'query') {
      return sendOperation(operation).finally(markReadsOutdated);
    }
    // A read must not share the response of an equal read from before a change.
    const key = JSON.stringify([getChangeCount(), operation.operationName, operation.variables]);
    const result =
      pendingReads.get(key) ?? sendOperation(operation).finally(() => pendingReads.delete(key));
    pendingReads.set(key, result);
    return result;
  }),
);

async function sendOperation({
  operationName,
  operationType,
  variables,
  query,
}: ApolloLink.Operation): Promise<ApolloLink.Result> {
  const effect = operationType === 'query' ? 'read' : 'changeOfBookingInState';
  let firstToken: string | undefined;

  const outcome = await sendWithRetries(
    { effect, resends: RESENDS, tokens: travellerTokens },
    token => {
      firstToken ??= token;
      return send({
        url: `${url}/api/v2/graph/${operationName}`,
        method: 'POST',
        headers: {
          'x-api-key': apiKey,
          // The gateway expects the token of the first attempt without a prefix, but a renewed one with "Bearer".
          authorization: token === firstToken ? `${token}` : `Bearer ${token}`,
        },
        body: { operationName, variables, query: print(query) },
      });
    },
  );
  if (outcome.error) {
    throw new GraphNetworkError(getRestErrorMessage(outcome.error), getHttpStatus(outcome.error));
  }
  if (isResult(outcome.data)) return outcome.data;
  throw new GraphNetworkError(`${operationName} response is malformed`);
}

function isResult(body: unknown): body is ApolloLink.Result {
  return typeof body === 'object' && body !== null && ('data' in body || 'errors' in body);
}
