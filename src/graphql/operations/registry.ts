import type { TypedDocumentNode } from '@apollo/client';
import { type DocumentNode, Kind, parse } from 'graphql';

/** Every operation whose text is fixed, by that text. */
export const documentsByText = new Map<string, DocumentNode>();

/**
 * Enters an operation of the reservation system's graph, which is parsed when it is first sent. `Data` names only what
 * the app reads of the answer, which holds more.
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

/** The operation with exactly this text, or a document without one. */
export function gql(text: string): DocumentNode {
  return documentsByText.get(text) ?? { kind: Kind.DOCUMENT, definitions: [] };
}
