import { getTravellerId } from '@/services/session';

/** Answers as the request does. */
export type TravellerGuard = <Result>(request: Promise<Result>) => Promise<Result>;

/**
 * For a save of several requests: each goes through the step that this answers with. Once the traveller has signed in or out,
 * the save fails there. Its other requests would change the account of whoever is signed in by then.
 */
export function createTravellerGuard(): TravellerGuard {
  const traveller = getTravellerId();
  return async request => {
    const result = await request;
    if (getTravellerId() !== traveller) {
      throw new Error('Whoever began the save has signed in or out');
    }
    return result;
  };
}

/**
 * Remembers what was entered at each press of a form, which is known by the list that it was opened with. If the answer to
 * an earlier press was lost, this tells the entry that it has added from one that was added elsewhere.
 */
export function createPressHistory<Entered>() {
  const presses = new WeakMap<readonly unknown[], Entered[]>();
  return (known: readonly unknown[], entered: Entered): Entered[] => {
    const all = [...(presses.get(known) ?? []), entered];
    presses.set(known, all);
    return all;
  };
}
