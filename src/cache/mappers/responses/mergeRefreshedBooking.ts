import type { Booking } from '@/model/records';
import { clock } from '@/platform/clock';

import type { BookingSource } from './bookingSource';

/** Fields that are soon outdated. If a refresh of the booking does not load them, their stored values are dropped. */
const SHORT_LIVED = ['pointsBalanceDue', 'authorizedBalanceDue', 'isConfirming'];

/**
 * Merges a refresh into the stored booking. The refresh selects only a part of the booking. Fields in its response replace the
 * stored ones, even with empty values. All other fields keep their stored values, except the short-lived ones. `refreshed` is the
 * response as a record.
 */
export function mergeRefreshedBooking(
  stored: Booking,
  refreshed: Booking,
  response: BookingSource,
): Booking {
  const merged = mergeRecord(stored, refreshed, response);
  const { breakdown, journeys } = merged;
  const pointsOfJourneys = Object.entries(breakdown?.journeys ?? {}).filter(([key]) =>
    journeys.some(({ journeyKey }) => journeyKey === key),
  );
  return {
    ...merged,
    breakdown: breakdown && { ...breakdown, journeys: Object.fromEntries(pointsOfJourneys) },
    timetableReadAt: clock.now().getTime(),
  };
}

function mergeRecord<Item extends object>(stored: Item, refreshed: Item, response: object): Item {
  const fields = Object.entries(refreshed).map(([name, value]) => [
    name,
    mergeField(name, Reflect.get(stored, name), value, Reflect.get(response, name)),
  ]);
  return { ...stored, ...refreshed, ...Object.fromEntries(fields) };
}

function mergeField(name: string, stored: unknown, refreshed: unknown, response: unknown): unknown {
  if (response === undefined)
    return SHORT_LIVED.includes(name) ? undefined : omitShortLived(stored);
  if (Array.isArray(refreshed) && Array.isArray(stored) && Array.isArray(response)) {
    return mergeList(stored, refreshed, response);
  }
  if (!isRecord(refreshed) || !isRecord(stored) || !isRecord(response)) return refreshed;
  // If another partner operates the flight now, the stored flight number belongs to the former partner and is dropped.
  const hasOtherPartner =
    name === 'externalIdentifier' && stored.carrierCode !== refreshed.carrierCode;
  return hasOtherPartner ? refreshed : mergeRecord(stored, refreshed, response);
}

function mergeList(stored: unknown[], refreshed: unknown[], responses: unknown[]): unknown[] {
  return refreshed.map((item, index) => {
    const response = unwrapEntry(responses[index]);
    if (!isRecord(item) || !isRecord(response)) return item;
    const storedItem = findSameItem(stored.filter(isRecord), item, response);
    return storedItem ? mergeRecord(storedItem, item, response) : item;
  });
}

/** GraphQL wraps each item that has a key in an entry, `{ key, value }`. */
const unwrapEntry = (item: unknown) => (isRecord(item) && 'value' in item ? item.value : item);

/** Finds the stored item with the same keys. Items without keys are compared by all simple values in the response. */
function findSameItem(
  stored: readonly Fields[],
  item: Fields,
  response: Fields,
): Fields | undefined {
  const valueNames = Object.keys(response).filter(
    name => item[name] !== undefined && typeof item[name] !== 'object',
  );
  const keys = valueNames.filter(name => name.endsWith('Key'));
  const names = keys.length > 0 ? keys : valueNames;
  if (names.length === 0) return undefined;
  return stored.find(other => names.every(name => other[name] === item[name]));
}

function omitShortLived(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(omitShortLived);
  if (!isRecord(value)) return value;
  const lasting = Object.entries(value).filter(([name]) => !SHORT_LIVED.includes(name));
  return Object.fromEntries(lasting.map(([name, field]) => [name, omitShortLived(field)]));
}

type Fields = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
