const MAX_CONCURRENT = 6;

/** Like `Promise.all`, but handles at most six items at a time. After a failure, no further items are started. */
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

/** Unlike `items.entries()`, a generator ends for all loops that share it as soon as one of them fails. */
function* enumerate<Item>(items: readonly Item[]) {
  yield* items.entries();
}
