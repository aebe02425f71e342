import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

import { graphClient, throwGraphError } from '@/graphql';
import { type ClientName, getIdentityAccessTokenQuery } from '@/services/identity';
import { throwRestError } from '@/services/request';
import { reduxStore, type RootState } from '@/state';

type Request<Result> = ThunkAction<
  { unwrap(): Promise<Result> },
  RootState,
  unknown,
  UnknownAction
>;

interface Read<Argument, Result> {
  initiate(
    argument: Argument,
    options: { subscribe: false; forceRefetch: boolean },
  ): Request<Result>;
}

interface Change<Argument, Result> {
  initiate(argument: Argument, options: { track: false }): Request<Result>;
}

/** Sends a request even if there was a response before. Only concurrent calls with the same argument share one. */
export function read<Argument, Result>(
  endpoint: Read<Argument, Result>,
  argument: NoInfer<Argument>,
  throwFailure = throwRestError,
): Promise<Result> {
  const request = endpoint.initiate(argument, { subscribe: false, forceRefetch: true });
  return reduxStore.dispatch(request).unwrap().catch(throwFailure);
}

/** Sends a request only if no earlier response is kept. The endpoint's `keepUnusedDataFor` sets how long that is. */
export function readOnce<Argument, Result>(
  endpoint: Read<Argument, Result>,
  argument: NoInfer<Argument>,
): Promise<Result> {
  const request = endpoint.initiate(argument, { subscribe: false, forceRefetch: false });
  return reduxStore.dispatch(request).unwrap().catch(throwRestError);
}

/** Requests the token for one of the airline's services, so that the first request to the service need not wait for it. */
export function prefetchClientToken(client: ClientName): void {
  void reduxStore.dispatch(getIdentityAccessTokenQuery(client, { subscribe: false }));
}

/** Pass `throwNavitaireError` for endpoints that fail with the reservation system's own list of errors. */
export function change<Argument, Result>(
  endpoint: Change<Argument, Result>,
  argument: NoInfer<Argument>,
  throwFailure = throwRestError,
): Promise<Result> {
  const request = endpoint.initiate(argument, { track: false });
  return reduxStore.dispatch(request).unwrap().catch(throwFailure);
}

/** Like `read`, but for the reservation system's GraphQL operations. */
export async function readGraph<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
): Promise<Data | undefined> {
  const { data } = await graphClient
    .query<Data, Variables>({ query, variables, fetchPolicy: 'no-cache' })
    .catch(throwGraphError);
  return data;
}

export async function changeGraph<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Variables,
): Promise<Data | undefined> {
  const { data } = await graphClient
    .mutate<Data, Variables>({ mutation, variables, fetchPolicy: 'no-cache' })
    .catch(throwGraphError);
  return data;
}
