export function arrayDifference<T>(list: readonly T[], excluded: readonly T[]): T[] {
  const dropped = new Set(excluded);
  return list.filter(item => !dropped.has(item));
}

/** The largest number, or 0 for an empty list. Texts are converted to numbers, and count as 0 if that is impossible. */
export function arrayMax(list: readonly (number | string)[]): number {
  return list.length === 0 ? 0 : Math.max(...list.map(item => Number(item) || 0));
}

export function arraySum<T>(list: readonly T[], toNumber: (item: T) => number): number {
  return list.reduce((sum, item) => sum + toNumber(item), 0);
}

export function chunks<T>(list: readonly T[], size: number): T[][] {
  if (size <= 0) return [];
  const count = Math.ceil(list.length / size);
  return Array.from({ length: count }, (_, index) => list.slice(index * size, (index + 1) * size));
}

/** For `list.filter(filterOptionals)`: drops the missing items, from the type as well. */
export function filterOptionals<T>(item: T): item is NonNullable<T> {
  return item !== null && item !== undefined;
}

/** Groups items by key. The groups are in the order in which their keys first occur. */
export function groupBy<T>(items: readonly T[], getKey: (item: T) => string): Map<string, T[]> {
  const groups = new Map<string, T[]>();
  for (const item of items) {
    const key = getKey(item);
    const group = groups.get(key);
    if (group) group.push(item);
    else groups.set(key, [item]);
  }
  return groups;
}
