import type { Property, RecordOf, RecordShape } from '@/model/records';
import { clock } from '@/platform/clock';

import { CacheConfiguration } from './cacheConfiguration';
import { completeRecord } from './completeRecord';

type Classes = typeof CacheConfiguration.classes;

/** The classes whose objects are stored separately, not inside other objects. */
export type ClassName = keyof Classes;

type ClassNamed<Name extends ClassName> = ReturnType<Classes[Name]>;

export type StoredObject<Name extends ClassName = ClassName> = InstanceType<ClassNamed<Name>>;

type Fields<Name extends ClassName> = ClassNamed<Name>['schema']['properties'];
type FullRecord<Name extends ClassName> = RecordOf<RecordShape<string, Fields<Name>>>;
type FieldsWithDefault<Name extends ClassName> = {
  [Field in keyof Fields<Name>]: Fields<Name>[Field] extends { default: unknown } ? Field : never;
}[keyof Fields<Name>];

/** The values from which an object is created. Fields with a default are optional. The store adds the time of the write. */
export type RecordInput<Name extends ClassName> = Omit<
  FullRecord<Name>,
  FieldsWithDefault<Name> | 'lastModified'
> &
  Partial<Omit<FullRecord<Name>, 'lastModified'>>;

const getClass = (name: ClassName) => CacheConfiguration.classes[name]();

export function getClassName(object: object): ClassName {
  const names = Object.keys(CacheConfiguration.classes) as ClassName[];
  const found = names.find(name => object instanceof getClass(name));
  if (!found) throw new Error('Only what was read from the store can be deleted from it');
  return found;
}

/** The primary key as text, or the object's position in a class without one. */
export type Key = string | number;

/** The key of a record. Undefined if its class has no keys. */
export function getKey(className: ClassName, record: object): string | undefined {
  const { primaryKey, properties } = getClass(className).schema;
  if (!primaryKey) return undefined;
  const property: Property | undefined = Reflect.get(properties, primaryKey);
  const byDefault = typeof property === 'object' && 'default' in property ? property.default : '';
  return String(Reflect.get(record, primaryKey) ?? byDefault);
}

/** The time of the write, for classes that store it. Empty for other classes. */
export function getWriteTime(className: ClassName): object {
  const hasWriteTime = 'lastModified' in getClass(className).schema.properties;
  return hasWriteTime ? { lastModified: clock.now().getTime() } : {};
}

/**
 * Creates an object from parsed JSON, both when it is written and when it is read from the file. So the object is the same before
 * and after a restart, and the caller of a write can change the written record afterwards.
 */
export function makeObject(className: ClassName, values: unknown): object {
  const stored = getClass(className);
  const record = completeRecord(className, stored.schema.properties, values);
  const object = Object.assign(new stored(), record);
  return __DEV__ ? freezeDeeply(object) : object;
}

/** All readers share the same object. During development, it is frozen, so that code that tries to change it fails. */
function freezeDeeply<Value extends object>(value: Value): Value {
  for (const nested of Object.values(value)) {
    if (typeof nested === 'object' && nested !== null) freezeDeeply(nested);
  }
  return Object.freeze(value);
}
