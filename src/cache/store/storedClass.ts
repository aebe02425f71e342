import type { Properties, RecordOf, RecordShape } from '@/model/records';

interface ClassSchema<Fields extends Properties> {
  /** A class without a key keeps every object, equal ones too. */
  readonly primaryKey?: string;
  readonly properties: Fields;
}

/** A class whose objects only the store makes. They never change: a write puts others in their place. */
interface StoredClass<Fields extends Properties = Properties> {
  new (): Readonly<RecordOf<RecordShape<string, Fields>>>;
  readonly schema: ClassSchema<Fields>;
}

/** Declares how the store keeps a record: under which key, and with which fields of the store's own. */
export function storedClass<
  Fields extends Properties,
  const StoreFields extends Properties = Record<never, never>,
>(
  shape: RecordShape<string, Fields>,
  options: {
    primaryKey?: keyof (Fields & NoInfer<StoreFields>) & string;
    storeFields?: StoreFields;
  },
) {
  const declared = class {
    static readonly schema = {
      primaryKey: options.primaryKey,
      properties: { ...shape.fields, ...options.storeFields },
    };
  };
  // The compiler cannot see the fields, since the store fills them in.
  return declared as unknown as StoredClass<Fields & StoreFields>;
}
