import { ApolloClient, InMemoryCache } from '@apollo/client';
import type { DocumentNode } from 'graphql';

import { reservationLink } from './reservationLink';

/** Sends documents as they are written: nothing here is told apart by the type names that would be added. */
class ResultCache extends InMemoryCache {
  override transformDocument(document: DocumentNode): DocumentNode {
    return document;
  }
}

export const graphClient = new ApolloClient({
  link: reservationLink,
  cache: new ResultCache(),
  // The link shares equal reads itself, since it knows what has changed meanwhile.
  queryDeduplication: false,
  devtools: { enabled: false },
});
