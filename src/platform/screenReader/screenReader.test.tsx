import { render } from '@testing-library/react';
import { createRef } from 'react';
import { AccessibilityInfo, View } from 'react-native';

import type { ScreenReader } from '.';

// Tests load the version for browsers unless they ask for this one.
const { screenReader } = jest.requireActual<{ screenReader: ScreenReader }>('./index.ts');

test('on phones, the screen reader moves once a new view can be seen, and announces afterwards', () => {
  const events: unknown[] = [];
  Object.assign(AccessibilityInfo, {
    sendAccessibilityEvent: (view: unknown) => events.push(view),
    announceForAccessibility: (text: string) => events.push(text),
  });
  jest.useFakeTimers();
  const title = createRef<View>();
  const button = createRef<View>();
  const { rerender } = render([
    <View key="title" ref={title} />,
    <View key="button" ref={button} />,
  ]);
  screenReader.focusOn(button.current!);
  screenReader.focusOn(title.current!);
  screenReader.announce('Seat 12A');
  expect(events).toEqual([]);

  // Android reports an error if a view that no longer exists is focused.
  rerender(<View key="title" ref={title} />);
  jest.runAllTimers();
  expect(events).toEqual([title.current, 'Seat 12A']);
});
