/** @sandbox */
import { renderHook, waitFor } from '@testing-library/react';

import { alerts } from '@/platform/alerts';
import { phone } from '@/platform/phone.web';
import { navigationContainer } from '@/state';

import { holdResponse, waitUntilIdle, waitUntilRequested } from '../../tests/support/airline';
import { useUpdateAppManager } from './useUpdateAppManager';

const getTitles = () => phone.alerts.map(({ title }) => title);

function returnToApp() {
  phone.appState = 'background';
  phone.appState = 'active';
}

test('the update alert comes back after Android has closed it for another alert, or the traveller has left the app too soon', async () => {
  phone.version = { name: '1.9.0' };
  const listen = jest.spyOn(navigationContainer, 'addListener');
  renderHook(useUpdateAppManager);
  const navigate = () => listen.mock.calls.forEach(([, listener]) => listener({} as never));
  const release = await holdResponse('ForceUpdateVersion');
  returnToApp();
  await waitUntilRequested('ForceUpdateVersion');
  phone.appState = 'background';
  await release();
  await waitUntilIdle();
  expect(getTitles()).toEqual([]);

  phone.appState = 'active';
  await waitFor(() => expect(getTitles()).toEqual(['Update Required']));
  alerts.show({ title: 'Signed out', message: 'Sign in again', buttons: [{ label: 'OK' }] });
  navigate();
  await waitUntilIdle();
  expect(getTitles()).toEqual(['Signed out']);

  returnToApp();
  await waitFor(() => expect(getTitles()).toEqual(['Update Required']));
});
