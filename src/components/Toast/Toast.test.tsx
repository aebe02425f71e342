import { act, fireEvent, render, screen } from '@testing-library/react';

import { Toast } from './Toast';

const phone = globalThis.brevanPhone!;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a toast is announced and closed only once, although its parent renders every second', () => {
  const closings: number[] = [];
  const toast = (second: number) => (
    <Toast
      message={`Second ${second}`}
      accessibilityAnnouncementMessage="Trip added"
      onClose={() => closings.push(second)}
    />
  );
  const { rerender } = render(toast(0));
  for (let second = 1; second <= 6; second++) {
    act(() => jest.advanceTimersByTime(1000));
    rerender(toast(second));
  }
  expect(closings).toEqual([3]);
  expect(phone.announcements).toEqual(['Trip added']);
});

test('pressing "Dismiss" twice closes the toast only once', () => {
  const onClose = jest.fn();
  render(<Toast message="Copied" onClose={onClose} />);
  fireEvent.click(screen.getByText('Dismiss'));
  fireEvent.click(screen.getByText('Dismiss'));
  act(() => jest.advanceTimersByTime(5000));
  expect(onClose).toHaveBeenCalledTimes(1);
});
