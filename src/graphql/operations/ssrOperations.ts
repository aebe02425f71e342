import type { TypedDocumentNode } from '@apollo/client';
import { parse } from 'graphql';

interface SsrDeletion {
  document: TypedDocumentNode<unknown, Record<string, string>>;
  variables: Record<string, string>;
}

/** Builds one mutation that removes SSRs from the session's booking. It needs at least one key. */
export function generateDeleteBookingSsrMutation(ssrKeys: readonly string[]): SsrDeletion {
  const definitions = ssrKeys.map((_key, index) => `$opt${index}: String!`);
  const fields = ssrKeys.map((_key, index) => `q${index}: ssrsDelete(ssrKey: $opt${index})`);
  return {
    document: parse(`mutation DeleteSSRs(
        ${definitions.join('\n')}
    ) {
        ${fields.join('\n')}
    }`),
    variables: Object.fromEntries(ssrKeys.map((key, index) => [`opt${index}`, key])),
  };
}
