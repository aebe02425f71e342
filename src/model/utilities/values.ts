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

/** Whether a value is missing, or is a record or list with only such values. An empty text or a 0 is not a missing value. */
export function isNullOrUndefinedOrEmptyObject(value: unknown): boolean {
  if (value === null || value === undefined) return true;
  return typeof value === 'object' && Object.values(value).every(isNullOrUndefinedOrEmptyObject);
}

export function sleep(milliseconds: number): Promise<void> {
  return new Promise(resolve => setTimeout(resolve, milliseconds));
}

export function noop(): void {}
