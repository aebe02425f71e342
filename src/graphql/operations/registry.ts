import type { TypedDocumentNode } from '@apollo/client';
import { type DocumentNode, Kind, parse } from 'graphql';

/** All operations with a fixed text, by that text. */
export const documentsByText = new Map<string, DocumentNode>();

/**
 * Registers an operation of the reservation system's GraphQL service. Its text is parsed when it is first sent. `Data` declares
 * only those fields of the response that the app reads.
 */
export function operation<Data, Variables>(text: string): TypedDocumentNode<Data, Variables> {
  let definitions: DocumentNode['definitions'] | undefined;
  const document: DocumentNode = {
    kind: Kind.DOCUMENT,
    get definitions() {
      return (definitions ??= parse(text).definitions);
    },
  };
  documentsByText.set(text, document);
  return document;
}

/** The operation with exactly this text, or an empty document if there is none. */
export function gql(text: string): DocumentNode {
  return documentsByText.get(text) ?? { kind: Kind.DOCUMENT, definitions: [] };
}
