import * as z from 'zod/mini';

import { mapRecordValues } from '../utilities/values';

/**
 * How a body from outside must look. A format reads like a table: a field per line with its type, wrapped in
 * `nullable` or `optional` when it may be missing. It is built on its first use, so the app's start pays for none.
 */
export interface Format<Schema extends z.ZodMiniType = z.ZodMiniType> {
  getSchema(): Schema;
  /** Converts nothing and never throws. */
  accepts(body: unknown): body is z.infer<Schema>;
}

/** The bodies that a format accepts. */
export type Accepted<Of extends Format> = z.infer<SchemaOf<Of>>;

type SchemaOf<Of extends Format> = ReturnType<Of['getSchema']>;

function format<Schema extends z.ZodMiniType>(build: () => Schema): Format<Schema> {
  let schema: Schema | undefined;
  const getSchema = () => (schema ??= build());
  return {
    getSchema,
    // Hermes cannot run the code that zod generates.
    accepts: (body): body is z.infer<Schema> =>
      getSchema().safeParse(body, { jitless: true }).success,
  };
}

/** Not empty, unless it may be missing altogether. */
export const text = format(() => z.string().check(z.minLength(1)));
export const anyText = format(() => z.string());
export const emptyText = format(() => z.literal(''));
export const number = format(() => z.number());
export const flag = format(() => z.boolean());
export const anything = format(() => z.unknown());

export function either<First extends z.ZodMiniType, Second extends z.ZodMiniType>(
  first: Format<First>,
  second: Format<Second>,
) {
  return format(() => z.union([first.getSchema(), second.getSchema()]));
}

export function list<Schema extends z.ZodMiniType>(of: Format<Schema>) {
  return format(() => z.array(of.getSchema()));
}

/** Members under free names, such as passengers under their keys. */
export function map<Schema extends z.ZodMiniType>(of: Format<Schema>) {
  return format(() => z.record(z.string(), of.getSchema()));
}

type Fields = Readonly<Record<string, Format>>;

/** Further fields are allowed. */
export function object<Of extends Fields>(
  fields: Of,
): Format<z.ZodMiniObject<{ -readonly [Name in keyof Of]: SchemaOf<Of[Name]> }>>;
export function object(fields: Fields): Format {
  return format(() => z.object(mapRecordValues(fields, field => field.getSchema())));
}

/** May be absent, but not null. */
export function optional<Schema extends z.ZodMiniType>(
  of: Format<Schema>,
): Format<z.ZodMiniOptional<Schema>>;
export function optional(of: Format): Format {
  return format(() => z.optional((of === text ? anyText : of).getSchema()));
}

/** May be absent, as with `optional`, or null. */
export function nullable<Schema extends z.ZodMiniType>(
  of: Format<Schema>,
): Format<z.ZodMiniNullable<z.ZodMiniOptional<Schema>>>;
export function nullable(of: Format): Format {
  return format(() => z.nullable(optional(of).getSchema()));
}

/** An object of which any field may be absent or null. */
export function sparse<Of extends Fields>(
  fields: Of,
): Format<
  z.ZodMiniObject<{
    -readonly [Name in keyof Of]: z.ZodMiniNullable<z.ZodMiniOptional<SchemaOf<Of[Name]>>>;
  }>
>;
export function sparse(fields: Fields): Format {
  return object(mapRecordValues(fields, nullable));
}
