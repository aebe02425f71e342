export function mapIfDefined<T, Result>(
  value: T,
  map: (value: NonNullable<T>) => Result,
): Result | undefined {
  return value === null || value === undefined ? undefined : map(value);
}

export function mapRecordValues<T, Result>(
  record: Readonly<Record<string, T>>,
  map: (value: T) => Result,
): Record<string, Result> {
  return Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value)]));
}

/** Whether there is nothing in a value: missing, or a record or list of such values. A text or number is something. */
export function isNullOrUndefinedOrEmptyObject(value: unknown): boolean {
  if (value === null || value === undefined) return true;
  return typeof value === 'object' && Object.values(value).every(isNullOrUndefinedOrEmptyObject);
}

export function sleep(milliseconds: number): Promise<void> {
  return new Promise(resolve => setTimeout(resolve, milliseconds));
}

export function noop(): void {}
