/** @sandbox */
import type { NavitaireUserAddress } from '@/model/records';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
  resetSandbox,
} from '../../../tests/support/airline';
import { fetchNavitaireUserAddresses, saveUserAddress } from './addresses';
import { authenticateUser, signOut } from './authentication';
import { getSessionUser } from './memberSession';

/**
 * Saves an address for a member without one and for a member who has one, and checks that repeated
 * saves neither add a second address nor send a change twice. The list that `signIn` returns plays
 * the part of the addresses a form was opened with. Tests pass that same list to each press,
 * because `saveUserAddress` compares it with the airline's current list to recognise what an
 * earlier press has added.
 */
const ADDRESSES = 'v1/user/person/addresses';
const ENTERED = {
  lineOne: '1 Main Street',
  lineTwo: 'Unit 2',
  city: 'Halifax',
  countryCode: 'CA',
  provinceState: 'NS',
  postalCode: 'b3h1a1',
};

async function signIn(userName: string): Promise<NavitaireUserAddress[]> {
  await authenticateUser(userName, 'Brevan123');
  const known = await fetchNavitaireUserAddresses();
  await clearFaultsAndRequests();
  return known;
}

const listChanges = async () =>
  (await fetchRecordedRequests()).filter(
    ({ method, path }) => method !== 'GET' && path.includes(ADDRESSES),
  );

beforeEach(resetSandbox);
beforeEach(clearFaultsAndRequests);
afterEach(signOut);

describe.each([
  ['a first address is added', 'lee+travel@brevan.test'],
  ['an address is changed', 'kim@brevan.test'],
])('%s only once, and appears in the profile', (_what, userName) => {
  // The pattern ends with an asterisk because a new address is posted to the path itself, whereas
  // a change has the address's key after it.
  test.each([
    ['loading the addresses', { path: ADDRESSES, method: 'GET' }],
    [
      'saving the address',
      { path: `${ADDRESSES}*`, method: userName.startsWith('lee') ? 'POST' : 'PATCH' },
    ],
    ['loading the new profile', { path: 'v1/user/person' }],
  ])('even if the response to %s was lost', async (_which, lost) => {
    const known = await signIn(userName);
    await injectFault({ ...lost, kind: 'cutAfter' });
    await expect(saveUserAddress(known, ENTERED)).rejects.toThrow();
    // `known` is deliberately not reloaded. For the first address it is still empty, so the added
    // one is recognised by its content.
    const saved = await saveUserAddress(known, ENTERED);

    expect(saved).toEqual([{ ...ENTERED, default: true, key: expect.any(String) }]);
    expect((await getSessionUser())?.addresses).toEqual(saved);
    expect(await listChanges()).toHaveLength(1);
  });
});

test('a correction after a lost response changes the address that was added, instead of adding another', async () => {
  const known = await signIn('lee+travel@brevan.test');
  await injectFault({ path: ADDRESSES, method: 'POST', kind: 'cutAfter' });
  await expect(saveUserAddress(known, { ...ENTERED, city: 'Halifx' })).rejects.toThrow();
  // The saved "Halifx" equals the earlier press, not this one. Without the press history it would
  // look like a stranger's entry, and a second address would be added.
  expect(await saveUserAddress(known, ENTERED)).toMatchObject([{ city: 'Halifax' }]);
});

test('an address that was added on another device meanwhile is kept', async () => {
  const known = await signIn('lee+travel@brevan.test');
  // This save has its own empty list, so that its entry does not count as an earlier press of the
  // form under test.
  const elsewhere = await saveUserAddress([], { ...ENTERED, lineOne: '9 Elm Street' });
  const saved = await saveUserAddress(known, ENTERED);
  // The newly entered address becomes the default, and the other one loses only that mark.
  expect(saved).toMatchObject([{ ...elsewhere[0], default: false }, ENTERED]);
});

test('only what was changed is sent', async () => {
  const known = await signIn('kim@brevan.test');
  const { lineOne = '' } = known[0] ?? {};
  // The first line is copied from the saved address, so it does not count as changed.
  const address = { ...ENTERED, lineOne, lineTwo: '', provinceState: 'ON', postalCode: 'M5J2L7' };
  await saveUserAddress(known, { ...address, city: 'York' });
  expect(await listChanges()).toMatchObject([{ body: { default: true, city: 'York' } }]);
});
