import { CombinedGraphQLErrors } from '@apollo/client';

/** The airline has answered, and says no. */
export class GraphRefusal extends Error {
  override name = 'GraphRefusal';
}

/** Ends a failed operation with one error, whether no answer came or one that says what went wrong. */
export function throwGraphError(error: Error): never {
  if (!CombinedGraphQLErrors.is(error)) throw error;
  const texts = error.errors.map(({ message, locations = [], path = [] }) => {
    const places = locations.map(({ line, column }) => `${line}:${column}`);
    return `[GraphQL error]: Message: ${message}, Location: ${places}, Path: ${path}`;
  });
  throw new GraphRefusal(texts.join(''));
}
