import { randomBytes } from 'node:crypto';

/** The app puts keys into paths as they are, so they hold nothing that a path could misread. */
export function createKey(kind: string): string {
  return `${kind}-${randomBytes(6).toString('hex')}`;
}
