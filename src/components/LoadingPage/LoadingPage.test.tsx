import { render } from '@testing-library/react';

import { OfflineModal } from '../OfflineModal';
import { WindowView } from '../Overlay';
import { LoadingPage } from './LoadingPage';

test('losing the network offers no way out of running work, only after it', () => {
  // Reanimated's test mode hands the ring a prop that browsers do not know.
  jest.spyOn(console, 'error').mockImplementation();
  const goHome = jest.fn();
  const offline = <OfflineModal key="offline" onPrimaryButtonPress={goHome} />;
  const paying = <LoadingPage key="paying" title="Paying" />;
  const { getByText, rerender } = render(<WindowView>{[paying]}</WindowView>);
  rerender(<WindowView>{[paying, offline]}</WindowView>);
  expect(getByText('Got it').closest('[inert]')).not.toBeNull();
  expect(globalThis.brevanPhone?.pressBack()).toBe(true);
  expect(goHome).not.toHaveBeenCalled();

  rerender(<WindowView>{[offline]}</WindowView>);
  expect(getByText('Got it').closest('[inert]')).toBeNull();
  globalThis.brevanPhone?.pressBack();
  expect(goHome).toHaveBeenCalledTimes(1);
});
