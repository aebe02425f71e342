import type { TypedDocumentNode } from '@apollo/client';
import { parse } from 'graphql';

interface SsrDeletion {
  document: TypedDocumentNode<unknown, Record<string, string>>;
  variables: Record<string, string>;
}

/** One mutation that takes SSRs off the booking in state, at least one. */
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
