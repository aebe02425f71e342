import { CachePropertyType as Type, type Properties, type Property } from '@/model/records';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const isMissing = (value: unknown) => value === undefined || value === null;

/**
 * Completes a result of `JSON.parse`, so that it is a record with the declared properties: dates are restored, and missing lists
 * and defaults are filled in. Throws if a required value is missing.
 */
export function completeRecord(name: string, properties: Properties, values: unknown): object {
  if (!isRecord(values)) throw new Error(`This is no ${name}`);
  for (const [field, property] of getCheckedFields(properties)) {
    const value = completeValue(property, values[field]);
    if (!isMissing(value)) values[field] = value;
    else if (isRequired(property)) throw new Error(`A ${name} lacks its ${field}`);
  }
  return values;
}

function completeValue(property: Property, value: unknown): unknown {
  if (typeof property === 'string') {
    return isDate(property) && typeof value === 'string' ? new Date(value) : value;
  }
  if (!('holds' in property)) return completeValue(property.type, value ?? property.default);
  if (property.holds === 'texts') return value ?? {};

  const { holds, of } = property;
  if (isMissing(value)) return holds === 'list' ? [] : holds === 'dictionary' ? {} : undefined;
  if (holds === 'one' || holds === 'optional') return completeRecord(of.name, of.fields, value);
  if (isRecord(value) && getCheckedFields(of.fields).length > 0) {
    Object.values(value).forEach(item => completeRecord(of.name, of.fields, item));
  }
  return value;
}

const isDate = (type: Type) => type === Type.Date || type === Type.OptionalDate;

function isRequired(property: Property): boolean {
  if (typeof property === 'string') return !property.endsWith('?');
  return 'holds' in property ? property.holds === 'one' : isRequired(property.type);
}

const checkedFields = new WeakMap<Properties, [string, Property][]>();

/**
 * The fields that `completeRecord` has to check or convert. Most fields of a booking are optional texts and numbers. Skipping
 * those makes reading the trips several times faster on a phone.
 */
function getCheckedFields(properties: Properties): [string, Property][] {
  const cached = checkedFields.get(properties);
  if (cached) return cached;
  const fields = Object.entries(properties).filter(needsCheck);
  checkedFields.set(properties, fields);
  return fields;
}

function needsCheck([, property]: [string, Property]): boolean {
  if (typeof property === 'string') return isRequired(property) || isDate(property);
  if (!('holds' in property) || property.holds === 'texts') return true;
  return !property.holds.startsWith('optional') || getCheckedFields(property.of.fields).length > 0;
}
