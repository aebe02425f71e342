import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';

import { makeBooking } from '../../../tests/support/bookings';
import { NavigationIdentifier } from './navigationIdentifier';
import { navigationContainer, openScreen, openTab } from './navigator';
import { useRouteParams } from './useRouteParams';

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const route = NavigationIdentifier.BoardingPassScreen;

test('a screen gets its parameters unchanged, and the navigator logs no warning about them', () => {
  const warn = jest.spyOn(console, 'warn');
  const given = jest.fn();
  const Screen = () => given(useRouteParams(route)) ?? null;
  render(
    <NavigationContainer ref={navigationContainer}>
      <Stack.Navigator>
        <Stack.Screen name="first" component={Nothing} />
        <Stack.Screen name={route} component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

  const params = { booking: makeBooking(), journeyKey: 'key', openedAt: new Date() };
  act(() => openScreen(route, params));
  expect(given.mock.lastCall?.[0]).toBe(params);
  expect(warn).not.toHaveBeenCalled();
});

test('the traveller cannot go back from the tabs to earlier screens, not even on a first launch', () => {
  const { BottomTabs, GatingScreen, SettingsScreen, QuiloraTabScreen } = NavigationIdentifier;
  render(
    <NavigationContainer ref={navigationContainer}>
      <Stack.Navigator>
        {[GatingScreen, BottomTabs, SettingsScreen].map(name => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const listRoutes = () => navigationContainer.getRootState()?.routes ?? [];

  act(() => openTab(QuiloraTabScreen));
  expect(listRoutes()).toMatchObject([{ name: BottomTabs, params: { screen: QuiloraTabScreen } }]);
  const key = listRoutes()[0]?.key;
  act(() => openScreen(SettingsScreen));
  act(() => openTab(QuiloraTabScreen));
  expect(listRoutes()).toMatchObject([{ key }]);
});
