import type { Properties, RecordOf, RecordShape } from '@/model/records';

export interface ClassSchema<Name extends string = string, Fields extends Properties = Properties> {
  readonly name: Name;
  /** A class without a key keeps every object, equal ones too. */
  readonly primaryKey?: string;
  /** Embedded records live and die with the object that holds them. */
  readonly embedded: boolean;
  readonly properties: Fields;
}

/** A class whose objects only the store makes. They never change: a write puts others in their place. */
export interface StoredClass<Name extends string = string, Fields extends Properties = Properties> {
  new (): Readonly<RecordOf<RecordShape<Name, Fields>>>;
  readonly cacheType: Name;
  readonly schema: ClassSchema<Name, Fields>;
}

/** Declares how the store keeps a record: under which key, and with which fields of the store's own. */
export function storedClass<
  Name extends string,
  Fields extends Properties,
  const StoreFields extends Properties = Record<never, never>,
>(
  shape: RecordShape<Name, Fields>,
  options: {
    primaryKey?: keyof (Fields & NoInfer<StoreFields>) & string;
    storeFields?: StoreFields;
  },
) {
  const schema = {
    name: `Cache${shape.name}`,
    primaryKey: options.primaryKey,
    embedded: false,
    properties: { ...shape.fields, ...options.storeFields },
  };
  const declared = class {
    static readonly cacheType = schema.name;
    static readonly schema = schema;
  };
  // The compiler cannot see the fields, since the store fills them in.
  return declared as unknown as StoredClass<`Cache${Name}`, Fields & StoreFields>;
}

export function embeddedClass(shape: RecordShape): { readonly schema: ClassSchema } {
  return { schema: { name: `Cache${shape.name}`, embedded: true, properties: shape.fields } };
}
