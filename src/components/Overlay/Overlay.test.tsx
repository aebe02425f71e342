import {
  createNavigationContainerRef,
  NavigationContainer,
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { backKey } from '@/platform/backKey';

import { PressArea } from '../PressArea';
import type * as KeyboardFocus from './keyboardFocus';
import { Overlay } from './Overlay';
import { WindowView } from './WindowView';

const phone = globalThis.brevanPhone!;
const Stack = createNativeStackNavigator();

const isReachable = (text: string) => screen.getByText(text).closest('[inert]') === null;

test('an overlay covers only its own screen, and is hidden while another screen is open', () => {
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  const payment = () => (
    <>
      <Text>Payment</Text>
      <Overlay>
        <Text>Paying</Text>
      </Overlay>
    </>
  );
  render(
    <WindowView>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="payment">{payment}</Stack.Screen>
          <Stack.Screen name="terms">{() => <Text>Terms</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </WindowView>,
  );
  expect([isReachable('Payment'), isReachable('Paying')]).toEqual([false, true]);
  expect(phone.pressBack()).toBe(true);

  act(() => navigation.navigate('terms'));
  expect([isReachable('Terms'), isReachable('Paying')]).toEqual([true, false]);
  expect(phone.pressBack()).toBe(false);

  act(() => navigation.goBack());
  expect([isReachable('Payment'), isReachable('Paying')]).toEqual([false, true]);
});

test('the back key never reaches the screen behind an overlay, even if the screen subscribes later', () => {
  const leave = jest.fn(() => true);
  const { unmount } = render(<Overlay>Paying</Overlay>, { wrapper: WindowView });
  const unsubscribe = backKey.subscribe(leave);
  phone.pressBack();
  expect(leave).not.toHaveBeenCalled();

  unmount();
  phone.pressBack();
  expect(leave).toHaveBeenCalledTimes(1);
  unsubscribe();
});

test.each([
  ['returns to the control that was pressed', true],
  ['does not move if the press has opened another screen', false],
])('after a dialog, the screen reader of a phone %s', (_place, isScreenInFront) => {
  // Tests load the version for browsers unless they ask for this one.
  const { useRestoreFocus } = jest.requireActual<typeof KeyboardFocus>('./keyboardFocus.ts');
  const navigation = { isFocused: () => isScreenInFront } as NavigationProp<ParamListBase>;
  const Page = ({ isCovered = false }) => {
    useRestoreFocus(isCovered);
    return (
      <NavigationContext value={navigation}>
        <PressArea label="Help" />
      </NavigationContext>
    );
  };
  phone.isScreenReaderOn = true;
  const { rerender } = render(<Page />);
  const help = screen.getByRole('button', { name: 'Help' });
  fireEvent.click(help);
  const focus = jest.spyOn(help, 'focus');
  rerender(<Page isCovered />);
  expect(focus).not.toHaveBeenCalled();
  rerender(<Page />);
  expect(focus).toHaveBeenCalledTimes(isScreenInFront ? 1 : 0);
  phone.isScreenReaderOn = false;
});
