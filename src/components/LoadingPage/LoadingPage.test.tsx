import { render } from '@testing-library/react';

import { OfflineModal } from '../OfflineModal';
import { WindowView } from '../Overlay';
import { LoadingPage } from './LoadingPage';

function isDrawn(element: Element | null): boolean {
  if (!element) return true;
  return getComputedStyle(element).display !== 'none' && isDrawn(element.parentElement);
}

test('losing the network offers no way out of running work, only after it', () => {
  // Reanimated's test mode hands the ring a prop that browsers do not know.
  jest.spyOn(console, 'error').mockImplementation();
  const goHome = jest.fn();
  const offline = <OfflineModal key="offline" onPrimaryButtonPress={goHome} />;
  const paying = <LoadingPage key="paying" title="Paying" />;
  const { getByText, rerender } = render(<WindowView>{[paying]}</WindowView>);
  rerender(<WindowView>{[paying, offline]}</WindowView>);
  expect(getByText('Got it').closest('[inert]')).not.toBeNull();
  expect(isDrawn(getByText('Got it'))).toBe(false);
  expect(globalThis.brevanPhone?.pressBack()).toBe(true);
  expect(goHome).not.toHaveBeenCalled();

  rerender(<WindowView>{[offline]}</WindowView>);
  expect(getByText('Got it').closest('[inert]')).toBeNull();
  expect(isDrawn(getByText('Got it'))).toBe(true);
  globalThis.brevanPhone?.pressBack();
  expect(goHome).toHaveBeenCalledTimes(1);
});
