import * as z from 'zod/mini';

import { mapRecordValues } from '../utilities/values';

/**
 * The expected format of data from outside the app. It reads like a table: one field per line with its type, wrapped in
 * `nullable` or `optional` if it may be missing. The schema is built at its first use, so that it does not delay the start of the
 * app.
 */
export interface Format<Schema extends z.ZodMiniType = z.ZodMiniType> {
  getSchema(): Schema;
  /** Checks the body without converting it. Never throws. */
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

/** Must not be empty. Within `optional`, `nullable` and `sparse`, an empty text is accepted, too. */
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

/** An object with any keys, such as passengers by their keys. */
export function map<Schema extends z.ZodMiniType>(of: Format<Schema>) {
  return format(() => z.record(z.string(), of.getSchema()));
}

type Fields = Readonly<Record<string, Format>>;

/** Additional fields are allowed. */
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

/** An object in which every field may be absent or null. */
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
