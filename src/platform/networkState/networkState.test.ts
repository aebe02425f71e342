/** @sandbox */
import { waitFor } from '@testing-library/react';

import type { NetworkState } from '.';

const { networkState } = jest.requireActual<{ networkState: NetworkState }>('./index.ts');

test('a phone with a network does not count as offline while it checks whether the airline responds', async () => {
  const received = new Set<boolean | undefined>();
  networkState.subscribe(isOnline => received.add(isOnline));
  expect(await networkState.isOnline()).toBe(true);
  await waitFor(() => expect([...received]).toEqual([undefined, true]));

  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  window.dispatchEvent(new Event('offline'));
  expect([...received]).toEqual([undefined, true, false]);
  expect(await networkState.isOnline()).toBe(false);
});
