import { getTravellerId } from '@/services/session';

/** Resolves and rejects like the request, and also rejects if the traveller has changed. */
export type TravellerGuard = <Result>(request: Promise<Result>) => Promise<Result>;

/**
 * Protects a save that consists of several requests. Pass each of them to the returned function. If the traveller signs in or
 * out meanwhile, it throws, because the remaining requests would change another member's account.
 */
export function createTravellerGuard(): TravellerGuard {
  const traveller = getTravellerId();
  return async request => {
    const result = await request;
    if (getTravellerId() !== traveller) {
      throw new Error('The traveller has signed in or out during the save');
    }
    return result;
  };
}

/**
 * Remembers what the traveller has entered at each press in a form. Call the returned function at each press, with the list that
 * the form was opened with. It returns the entries of all presses so far. If the airline lists a new item, compare it with these
 * entries: a match comes from an earlier press whose response was lost, any other item from another device.
 */
export function createPressHistory<Entered>() {
  const presses = new WeakMap<readonly unknown[], Entered[]>();
  return (known: readonly unknown[], entered: Entered): Entered[] => {
    const all = [...(presses.get(known) ?? []), entered];
    presses.set(known, all);
    return all;
  };
}
