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

/** Asks the airline, whatever was answered before. Who asks the same at the same time shares the request. */
export function read<Argument, Result>(
  endpoint: Read<Argument, Result>,
  argument: NoInfer<Argument>,
  throwFailure = throwRestError,
): Promise<Result> {
  const request = endpoint.initiate(argument, { subscribe: false, forceRefetch: true });
  return reduxStore.dispatch(request).unwrap().catch(throwFailure);
}

/** Asks only when no answer is held. How long one is, the endpoint says with `keepUnusedDataFor`. */
export function readOnce<Argument, Result>(
  endpoint: Read<Argument, Result>,
  argument: NoInfer<Argument>,
): Promise<Result> {
  const request = endpoint.initiate(argument, { subscribe: false, forceRefetch: false });
  return reduxStore.dispatch(request).unwrap().catch(throwRestError);
}

/** So that the first request to a service of the airline need not wait for the token of its client. */
export function prefetchClientToken(client: ClientName): void {
  void reduxStore.dispatch(getIdentityAccessTokenQuery(client, { subscribe: false }));
}

/** Some changes fail with the airline's own reasons: then say `throwNavitaireError`. */
export function change<Argument, Result>(
  endpoint: Change<Argument, Result>,
  argument: NoInfer<Argument>,
  throwFailure = throwRestError,
): Promise<Result> {
  const request = endpoint.initiate(argument, { track: false });
  return reduxStore.dispatch(request).unwrap().catch(throwFailure);
}

/** Asks the reservation system's graph, whatever was answered before. */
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
