import { render } from '@testing-library/react';

import { FirstLaunchAnimation } from './FirstLaunchAnimation';
import { WelcomeBackAnimation } from './WelcomeBackAnimation';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['first launch', FirstLaunchAnimation, 4200],
  ['welcome back', WelcomeBackAnimation, 1500],
])('the %s animation reports its end once, to the newest callback', (_name, Animation, length) => {
  const [first, newest] = [jest.fn(), jest.fn()];
  const { rerender } = render(<Animation width={375} onEnd={first} />);
  rerender(<Animation width={375} onEnd={newest} />);

  jest.advanceTimersByTime(length - 1);
  expect(newest).not.toHaveBeenCalled();
  jest.advanceTimersByTime(length);
  expect(newest).toHaveBeenCalledTimes(1);
  expect(first).not.toHaveBeenCalled();
});

test('an animation that is unmounted early does not report its end', () => {
  const onEnd = jest.fn();
  render(<FirstLaunchAnimation width={375} onEnd={onEnd} />).unmount();
  jest.runAllTimers();
  expect(onEnd).not.toHaveBeenCalled();
});
