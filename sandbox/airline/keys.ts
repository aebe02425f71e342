import { randomBytes } from 'node:crypto';

/** A random key, such as "FEE-1f0c9ab24d7e". */
export function createKey(kind: string): string {
  return `${kind}-${randomBytes(6).toString('hex')}`;
}
