import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import type { StatusBarProps } from 'react-native';

import { WindowView } from '../Overlay';
import { AppBar, type AppBarProps } from './AppBar';

// In the browser, there is no status bar. This one shows its style as a text.
jest.mock(
  'react-native-web/dist/exports/StatusBar',
  () =>
    ({ barStyle }: StatusBarProps) =>
      barStyle,
);

const phone = globalThis.brevanPhone!;
const Stack = createNativeStackNavigator();

function renderBar(props: AppBarProps) {
  const page = (shown: AppBarProps) => (
    <WindowView>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="page">{() => <AppBar {...shown} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </WindowView>
  );
  const { rerender } = render(page(props));
  return (changed: AppBarProps) => rerender(page(changed));
}

const settings = { icon: 'settings', localizableAccessibilityLabelKey: 'Settings' } as const;

test.each<[string, AppBarProps, string[]]>([
  ['in English', {}, ['Menu', 'Chat', 'Notifications']],
  [
    'with a custom icon in place of the notifications',
    { rightIcons: [settings] },
    ['Menu', 'Chat', 'Settings'],
  ],
  ['of a step', { iconVariant: 'BackClose' }, ['Back', 'Close']],
  ['of a step that cannot be closed', { iconVariant: 'BackClose', rightIcons: null }, ['Back']],
  [
    'with an additional icon',
    { iconVariant: 'BackClose', rightIcons: [{}, settings] },
    ['Back', 'Settings', 'Close'],
  ],
  [
    'whose empty side ignores a custom icon',
    { iconVariant: 'NotificationsOnly', leftIcons: [settings] },
    ['Notifications'],
  ],
])('a bar %s shows its icons in the expected order', (_which, props, expected) => {
  renderBar(props);
  const icons = screen.getAllByLabelText(/./);
  expect(icons.map(icon => icon.getAttribute('aria-label'))).toEqual(expected);
});

test('in French there is no chat', () => {
  Object.assign(phone, { locale: 'fr_CA', appState: 'active' });
  renderBar({});
  expect(screen.getAllByRole('button')).toHaveLength(2);
  expect(screen.queryByRole('link')).toBeNull();
  Object.assign(phone, { locale: 'en_CA', appState: 'active' });
});

test('the back key does what the arrow currently does, and is left to the phone if there is no arrow', () => {
  const first = jest.fn();
  const second = jest.fn();
  const rerender = renderBar({ iconVariant: 'BackClose', leftIcons: [{ onPress: first }] });
  rerender({ iconVariant: 'BackClose', disableIcons: true, onDisableIcons: second });
  expect(phone.pressBack()).toBe(true);
  expect([first, second].map(press => press.mock.calls.length)).toEqual([0, 1]);

  rerender({ iconVariant: 'Home' });
  expect(phone.pressBack()).toBe(false);
});

test('two quick taps on the arrow close only one screen', () => {
  const container = createNavigationContainerRef<ParamListBase>();
  const Page = () => (
    <AppBar iconVariant="BackClose" leftIcons={[{ onPress: () => container.goBack() }]} />
  );
  const names = ['first', 'second', 'third'];
  render(
    <WindowView>
      <NavigationContainer
        ref={container}
        initialState={{ index: 2, routes: names.map(name => ({ name })) }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {names.map(name => (
            <Stack.Screen key={name} name={name} component={Page} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </WindowView>,
  );
  const arrow = screen.getAllByLabelText('Back').at(-1);
  act(() => {
    arrow?.click();
    arrow?.click();
  });
  expect(container.getCurrentRoute()?.name).toBe('second');
});

test('a dark screen makes the clock of the phone white only while it is in front', () => {
  const container = createNavigationContainerRef<ParamListBase>();
  render(
    <WindowView>
      <NavigationContainer ref={container}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="dark">{() => <AppBar mode="dark" />}</Stack.Screen>
          <Stack.Screen name="other">{() => <AppBar ignoreStatusBarStyle />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </WindowView>,
  );
  expect(screen.queryByText('light-content')).not.toBeNull();
  act(() => container.dispatch(StackActions.push('other')));
  expect(screen.queryByText('light-content')).toBeNull();
  act(() => container.goBack());
  expect(screen.queryByText('light-content')).not.toBeNull();
});
