const MOST_AT_ONCE = 6;

/** Asks about every item, like `Promise.all`, but about no more than six at the same time. */
export async function fanOut<Item, Result>(
  items: readonly Item[],
  ask: (item: Item) => Promise<Result>,
): Promise<Result[]> {
  const results: Result[] = [];
  const waiting = number(items);
  const askOneByOne = async () => {
    for (const [index, item] of waiting) results[index] = await ask(item);
  };
  await Promise.all(Array.from({ length: MOST_AT_ONCE }, askOneByOne));
  return results;
}

/** Unlike `items.entries()` it ends for all who take from it as soon as one of them fails. */
function* number<Item>(items: readonly Item[]) {
  yield* items.entries();
}
