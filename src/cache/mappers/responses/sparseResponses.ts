import { parseAsUtc } from '@/model/dates';

/**
 * A response in which any field may be missing, at any depth, because no schema has checked it, or because a query selects only
 * some fields.
 */
export type Sparse<T> = T extends object ? { [Name in keyof T]?: Sparse<T[Name]> | null } : T;

type NullAsAbsent<T> = null extends T ? NonNullable<T> | undefined : T;

/** Copies the named fields. A value of null becomes undefined, as in our records. */
export function pick<Source extends object, Name extends keyof Source>(
  source: Source,
  ...names: Name[]
): { [Field in Name]: NullAsAbsent<Source[Field]> };
export function pick<Source extends object, Name extends keyof Source>(
  source: Source | null | undefined,
  ...names: Name[]
): { [Field in Name]?: NonNullable<Source[Field]> };
export function pick(source: Readonly<Record<string, unknown>> | null, ...names: string[]) {
  return Object.fromEntries(names.map(name => [name, source?.[name] ?? undefined]));
}

/** The items of a list. A missing list has no items, and a missing item becomes an empty object. */
export function itemsOf<Item extends object>(
  list: readonly (Item | null | undefined)[] | null | undefined,
): Partial<Item>[] {
  return (list ?? []).map(item => item ?? {});
}

const UNKNOWN_DATE = '0001-01-01';

/**
 * The airline writes unknown times in several ways, such as "--:--" and "0001-01-01T00:00:00". All of them become an empty text.
 */
export function normalizeTime(text: string | null | undefined): string {
  const isTime =
    text && !text.startsWith(UNKNOWN_DATE) && !Number.isNaN(parseAsUtc(text).getTime());
  return isTime ? text : '';
}
