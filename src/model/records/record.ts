/** The store's names for property types. A "?" at the end means that the value may be undefined. */
export enum CachePropertyType {
  String = 'string',
  Bool = 'bool',
  Double = 'double',
  Int = 'int',
  Date = 'date',
  OptionalString = 'string?',
  OptionalBool = 'bool?',
  OptionalDouble = 'double?',
  OptionalInt = 'int?',
  OptionalDate = 'date?',
}

interface ValueOfType {
  [CachePropertyType.String]: string;
  [CachePropertyType.Bool]: boolean;
  [CachePropertyType.Double]: number;
  [CachePropertyType.Int]: number;
  [CachePropertyType.Date]: Date;
  [CachePropertyType.OptionalString]: string | undefined;
  [CachePropertyType.OptionalBool]: boolean | undefined;
  [CachePropertyType.OptionalDouble]: number | undefined;
  [CachePropertyType.OptionalInt]: number | undefined;
  [CachePropertyType.OptionalDate]: Date | undefined;
}

/** A value of a fixed type. If a record lacks it, the default takes its place. */
interface ValueProperty<Type extends CachePropertyType = CachePropertyType> {
  readonly type: Type;
  readonly default?: ValueOfType[Type];
}

type Holding = 'one' | 'optional' | 'list' | 'optionalList' | 'dictionary';

/** One or several records of another shape, owned by the record that holds them. */
interface NestedProperty<How extends Holding = Holding, Of extends RecordShape = RecordShape> {
  readonly holds: How;
  readonly of: Of;
}

interface TextsProperty {
  readonly holds: 'texts';
}

export type Property = CachePropertyType | ValueProperty | NestedProperty | TextsProperty;

export type Properties = Readonly<Record<string, Property>>;

/** Declares a record. Its TypeScript type and the store's schema are both derived from this. */
export interface RecordShape<Name extends string = string, Fields extends Properties = Properties> {
  /** If the store has a class for the record, the name of that class is this one with the prefix "Cache". */
  readonly name: Name;
  readonly fields: Fields;
}

type ValueOf<P> = P extends CachePropertyType
  ? ValueOfType[P]
  : P extends ValueProperty<infer Type>
    ? ValueOfType[Type]
    : P extends NestedProperty<infer How, infer Of>
      ? {
          one: RecordOf<Of>;
          optional: RecordOf<Of> | undefined;
          list: RecordOf<Of>[];
          optionalList: RecordOf<Of>[] | undefined;
          dictionary: Record<string, RecordOf<Of>>;
        }[How]
      : Record<string, string>;

type OptionalKeys<Fields> = {
  [K in keyof Fields]: undefined extends ValueOf<Fields[K]> ? K : never;
}[keyof Fields];

// `Keys` is a parameter of its own so that editors find a field's comment and declaration.
type Present<Fields, Keys extends keyof Fields> = {
  -readonly [K in Keys]: ValueOf<Fields[K]>;
};
type Missable<Fields, Keys extends keyof Fields> = {
  -readonly [K in Keys]?: ValueOf<Fields[K]>;
};

/** The plain record that a shape declares. */
export type RecordOf<Shape extends RecordShape> = Present<
  Shape['fields'],
  Exclude<keyof Shape['fields'], OptionalKeys<Shape['fields']>>
> &
  Missable<Shape['fields'], OptionalKeys<Shape['fields']>>;

export function record<Name extends string, const Fields extends Properties>(
  name: Name,
  fields: Fields,
): RecordShape<Name, Fields> {
  return { name, fields };
}

export const one = <Of extends RecordShape>(of: Of): NestedProperty<'one', Of> => ({
  holds: 'one',
  of,
});

export const optional = <Of extends RecordShape>(of: Of): NestedProperty<'optional', Of> => ({
  holds: 'optional',
  of,
});

export const listOf = <Of extends RecordShape>(of: Of): NestedProperty<'list', Of> => ({
  holds: 'list',
  of,
});

export const optionalListOf = <Of extends RecordShape>(
  of: Of,
): NestedProperty<'optionalList', Of> => ({ holds: 'optionalList', of });

export const dictionaryOf = <Of extends RecordShape>(of: Of): NestedProperty<'dictionary', Of> => ({
  holds: 'dictionary',
  of,
});

export const texts: TextsProperty = { holds: 'texts' };
