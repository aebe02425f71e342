/**
 * Returns the edited text of a field without its fixed prefix, even if the edit has changed the prefix. With the prefix "QB", it
 * returns "8135" if "8135" was pasted over everything, and if the Q of "QB8135" was deleted.
 */
export function removePrefix(edited: string, before: string, prefix: string): string {
  if (edited.startsWith(prefix)) return edited.slice(prefix.length);

  const shorter = Math.min(edited.length, before.length);
  let tail = 0;
  while (tail < shorter && edited.at(-1 - tail) === before.at(-1 - tail)) tail++;
  let head = 0;
  while (head < shorter - tail && edited[head] === before[head]) head++;

  const added = edited.slice(head, edited.length - tail);
  return added + before.slice(Math.max(prefix.length, before.length - tail));
}
