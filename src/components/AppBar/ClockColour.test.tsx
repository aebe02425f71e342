import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';

import { type AppBarMode, ScreenStatusBar, useStatusBarKey } from '.';

jest.mock('./ClockColour', () => jest.requireActual('./ClockColour.ios.tsx'));

const Stack = createNativeStackNavigator();

test('on an iPhone, the clock is white only while a dark screen is in front', () => {
  const container = createNavigationContainerRef<Record<string, undefined>>();
  const Page = ({ mode }: { mode: AppBarMode }) => (
    <ScreenStatusBar key={useStatusBarKey()} mode={mode} />
  );
  const renderApp = (homeMode: AppBarMode) => (
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="home">{() => <Page mode={homeMode} />}</Stack.Screen>
        <Stack.Screen name="terms">{() => <Page mode="light" />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  const isClockWhite = () => {
    const options: NativeStackNavigationOptions = container.getCurrentOptions() ?? {};
    return options.statusBarStyle === 'light';
  };
  const { rerender } = render(renderApp('dark'));
  expect(isClockWhite()).toBe(true);
  act(() => container.dispatch(StackActions.push('terms')));
  expect(isClockWhite()).toBe(false);
  act(() => container.goBack());
  expect(isClockWhite()).toBe(true);
  rerender(renderApp('light'));
  expect(isClockWhite()).toBe(false);
});
