import type { Properties, RecordOf, RecordShape } from '@/model/records';

interface ClassSchema<Fields extends Properties> {
  /** A class without a key keeps all objects, even equal ones. */
  readonly primaryKey?: string;
  readonly properties: Fields;
}

/** A class whose objects are created by the store. They never change: a write replaces them with new ones. */
interface StoredClass<Fields extends Properties = Properties> {
  new (): Readonly<RecordOf<RecordShape<string, Fields>>>;
  readonly schema: ClassSchema<Fields>;
}

/** Declares how a record is stored: its key, and the additional fields that only the store needs. */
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
