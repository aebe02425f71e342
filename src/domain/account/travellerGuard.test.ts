/** @sandbox */
import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  holdResponse,
  resetSandbox,
} from '../../../tests/support/airline';
import { saveAccountInformation } from './accountInformation';
import { saveUserAddress } from './addresses';
import { authenticateUser, signOut } from './authentication';
import { saveTravelIdentification } from './saveTravelIdentification';

const PASSWORD = 'Brevan123';
const PERSON = 'v1/user/person';
const ADDRESS = { lineOne: '1 Elm St', lineTwo: '', city: 'Paris', countryCode: 'FR' };

beforeEach(resetSandbox);
beforeEach(clearFaultsAndRequests);
afterEach(signOut);

test.each<[string, string, () => Promise<unknown>]>([
  [
    'travel documents',
    PERSON,
    () => saveTravelIdentification([], { nationality: 'FR', knownTravellerNumber: 'TT1234567' }),
  ],
  [
    'a telephone number',
    PERSON,
    () => saveAccountInformation({ middleName: 'Ann', phoneNumber: '9025550123' }),
  ],
  [
    'an e-mail address',
    'v1/users/*',
    () => saveAccountInformation({ email: 'new@brevan.test', phoneNumber: '9025550123' }),
  ],
  [
    'an address',
    `${PERSON}/addresses`,
    () => saveUserAddress([], { ...ADDRESS, provinceState: '', postalCode: '75001' }),
  ],
])('a save of %s stops if another member signs in meanwhile', async (_what, path, save) => {
  await authenticateUser('kim@brevan.test', PASSWORD);
  await clearFaultsAndRequests();
  const method = path.endsWith('addresses') ? 'POST' : 'PATCH';
  const release = await holdResponse(path, { method });
  const outcome = expect(save()).rejects.toThrow('signed in or out');
  const listChanges = async () =>
    (await fetchRecordedRequests()).filter(
      it => it.method !== 'GET' && /user\/person|users/.test(it.path),
    );
  while ((await listChanges()).length === 0);
  await signOut();
  await authenticateUser('tom@brevan.test', PASSWORD);
  await release();
  await outcome;
  expect(await listChanges()).toHaveLength(1);
});
