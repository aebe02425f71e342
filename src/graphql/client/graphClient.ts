import { ApolloClient, InMemoryCache } from '@apollo/client';
import type { DocumentNode } from 'graphql';

import { reservationLink } from './reservationLink';

/** Sends documents unchanged. By default, the cache would add type names to them, which the app does not need. */
class ResultCache extends InMemoryCache {
  override transformDocument(document: DocumentNode): DocumentNode {
    return document;
  }
}

export const graphClient = new ApolloClient({
  link: reservationLink,
  cache: new ResultCache(),
  // `reservationLink` already makes equal reads share one request, unless a change was sent between them.
  queryDeduplication: false,
  devtools: { enabled: false },
});
