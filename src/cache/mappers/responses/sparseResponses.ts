import { parseAsUtc } from '@/model/dates';

/** An answer in which anything may be missing, at any depth: no format has checked it, or a query selects only some. */
export type Sparse<T> = T extends object ? { [Name in keyof T]?: Sparse<T[Name]> | null } : T;

type NullAsAbsent<T> = null extends T ? NonNullable<T> | undefined : T;

/** The named fields for a record of ours, in which a missing value is absent and never null. */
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

/** The items of a list that may be missing. A missing item is one without fields. */
export function itemsOf<Item extends object>(
  list: readonly (Item | null | undefined)[] | null | undefined,
): Partial<Item>[] {
  return (list ?? []).map(item => item ?? {});
}

const UNKNOWN_DATE = '0001-01-01';

/** The airline has several ways to write a time that it does not know, "--:--" among them. All become an empty text. */
export function normalizeTime(text: string | null | undefined): string {
  const isTime =
    text && !text.startsWith(UNKNOWN_DATE) && !Number.isNaN(parseAsUtc(text).getTime());
  return isTime ? text : '';
}
