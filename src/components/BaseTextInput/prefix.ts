/**
 * What a traveller typed into a field that shows a fixed prefix. An edit that reaches into the prefix leaves it whole:
 * pasted over everything, "8135" is 8135, and without its Q, "B8135" still is.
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
