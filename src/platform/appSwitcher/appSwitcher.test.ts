import { Platform } from 'react-native';

import type { AppSwitcher } from '.';

const mockCalls: string[] = [];
jest.mock('expo-screen-capture', () => {
  const called = (name: string) => async () => void mockCalls.push(name);
  return {
    preventScreenCaptureAsync: called('prevent screenshots'),
    allowScreenCaptureAsync: called('allow screenshots'),
    enableAppSwitcherProtectionAsync: called('blur'),
    disableAppSwitcherProtectionAsync: called('do not blur'),
  };
});

const { appSwitcher } = jest.requireActual<{ appSwitcher: AppSwitcher }>('./index.ts');

test.each([
  ['android', ['prevent screenshots', 'allow screenshots']],
  ['ios', ['blur', 'do not blur']],
] as const)('the screen is hidden and shown again on %s', async (os, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  mockCalls.length = 0;
  await appSwitcher.setHidden(true);
  await appSwitcher.setHidden(false);
  expect(mockCalls).toEqual(expected);
});
