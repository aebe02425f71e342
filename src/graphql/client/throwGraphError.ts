import { CombinedGraphQLErrors } from '@apollo/client';

/** The airline has responded, and has refused the operation. */
export class GraphRefusal extends Error {
  override name = 'GraphRefusal';
}

/** Throws the error of a failed operation. All errors that a response lists become one `GraphRefusal`. */
export function throwGraphError(error: Error): never {
  if (!CombinedGraphQLErrors.is(error)) throw error;
  const texts = error.errors.map(({ message, locations = [], path = [] }) => {
    const places = locations.map(({ line, column }) => `${line}:${column}`);
    return `[GraphQL error]: Message: ${message}, Location: ${places}, Path: ${path}`;
  });
  throw new GraphRefusal(texts.join(''));
}
