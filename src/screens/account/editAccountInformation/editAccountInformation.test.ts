/** @sandbox */
import { act, renderHook, waitFor } from '@testing-library/react';

import {
  authenticateUser,
  createNavitaireUserPhoneNumber,
  fetchNavitaireUser,
  signOut,
} from '@/domain/account';
import { NavitairePhoneType } from '@/model/enumerations';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../../tests/support/airline';
import { Screen } from '../../../../tests/support/screen';
import { useEditAccountInformationScreen } from './useEditAccountInformationScreen';

// The session outlives a rendered hook, so each test signs out to leave none to the next.
afterEach(signOut);

test('entered fields stay as they are, and all others follow the profile and are neither checked nor saved', async () => {
  await authenticateUser('kim@brevan.test', 'Brevan123');
  const { result } = renderHook(useEditAccountInformationScreen, { wrapper: Screen });
  await waitFor(() => expect(result.current.information.form.phoneNumber).toBe('4165553333'));
  // Nothing is entered yet, so the form equals the profile and there is nothing to save.
  expect(result.current.isCtaEnabled).toBe(false);
  act(() => result.current.information.type({ middleName: 'Ann' }));

  const newer = {
    type: NavitairePhoneType.Home,
    number: '+45 12 34 56 78',
    default: true,
  } as const;
  // Changes the profile without going through the form, as if it had been edited elsewhere while
  // the form is open.
  await createNavitaireUserPhoneNumber(newer);
  await act(fetchNavitaireUser);
  // The entered name survives the refresh. The untouched number follows the profile, and its
  // spaces are gone: "+45 12 34 56 78" becomes "+4512345678".
  expect(result.current.information.form).toMatchObject({
    middleName: 'Ann',
    phoneNumber: '+4512345678',
  });

  // Drops the requests of the sign-in and of the new phone number, which would otherwise be
  // counted below.
  await clearFaultsAndRequests();
  act(result.current.onSaveChangesPress);
  await waitFor(() => expect(result.current.isCtaEnabled).toBe(false));
  const changes = (await fetchRecordedRequests()).filter(({ method }) => method !== 'GET');
  // An expected array must match in length as well, so this also proves that no second change was
  // sent, such as one for the phone number.
  expect(changes).toMatchObject([{ body: { name: { middle: 'Ann' } } }]);
});

test('a change can be undone even if the response to it was lost', async () => {
  await authenticateUser('kim@brevan.test', 'Brevan123');
  const { result } = renderHook(useEditAccountInformationScreen, { wrapper: Screen });
  await waitFor(() => expect(result.current.information.form.phoneNumber).not.toBe(''));
  const { middleName } = result.current.information.form;

  // The server applies the change, but its answer does not arrive.
  await injectFault({ path: 'v1/user/person', method: 'PATCH', kind: 'cutAfter' });
  act(() => result.current.information.type({ middleName: 'Bo' }));
  act(result.current.onSaveChangesPress);
  await waitFor(() => expect(result.current.error).toBeDefined());

  act(() => result.current.information.type({ middleName }));
  // If the stored profile still has the old name, the form no longer differs from it. The button
  // then depends on `isInDoubt` alone.
  expect(result.current.isCtaEnabled).toBe(true);
  await act(async () => result.current.onSaveChangesPress());
  await waitFor(() => expect(result.current.currentModal).toBeNull());
  // Asks the server again, because the local profile could not show whether "Bo" was really
  // undone.
  expect(await act(fetchNavitaireUser)).toMatchObject({ middleName });
});
