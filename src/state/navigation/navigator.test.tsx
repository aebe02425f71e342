import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';

import { makeBooking } from '../../../tests/support/bookings';
import { NavigationIdentifier } from './navigationIdentifier';
import { navigationContainer, openScreen } from './navigator';
import { useRouteParams } from './useRouteParams';

const Stack = createNativeStackNavigator();
const route = NavigationIdentifier.BoardingPassScreen;

test('a screen is given its parameters as they are, and the navigator has nothing to say about them', () => {
  const warn = jest.spyOn(console, 'warn');
  const given = jest.fn();
  const Screen = () => given(useRouteParams(route)) ?? null;
  render(
    <NavigationContainer ref={navigationContainer}>
      <Stack.Navigator>
        <Stack.Screen name="first">{() => null}</Stack.Screen>
        <Stack.Screen name={route} component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

  const params = { booking: makeBooking(), journeyKey: 'key', openedAt: new Date() };
  act(() => openScreen(route, params));
  expect(given.mock.lastCall?.[0]).toBe(params);
  expect(warn).not.toHaveBeenCalled();
});
