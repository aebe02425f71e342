const MAX_CONCURRENT = 6;

/** Asks about every item, like `Promise.all`, but about no more than six at the same time. */
export async function mapConcurrently<Item, Result>(
  items: readonly Item[],
  mapItem: (item: Item) => Promise<Result>,
): Promise<Result[]> {
  const results: Result[] = [];
  const waiting = enumerate(items);
  const processNext = async () => {
    for (const [index, item] of waiting) results[index] = await mapItem(item);
  };
  await Promise.all(Array.from({ length: MAX_CONCURRENT }, processNext));
  return results;
}

/** Unlike `items.entries()` it ends for all who take from it as soon as one of them fails. */
function* enumerate<Item>(items: readonly Item[]) {
  yield* items.entries();
}
