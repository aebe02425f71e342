import type { AppSwitcher } from '.';

const mockCalls: string[] = [];
jest.mock('expo', () => ({
  requireNativeModule: (name: string) => ({
    setHidden: async (isHidden: boolean) => void mockCalls.push(`${name} ${isHidden}`),
  }),
}));
jest.mock('expo-screen-capture', () => {
  const called = (name: string) => async () => void mockCalls.push(name);
  return {
    enableAppSwitcherProtectionAsync: called('blur'),
    disableAppSwitcherProtectionAsync: called('do not blur'),
  };
});

test.each([
  ['Android', './index.ts', ['AppSwitcherModule true', 'AppSwitcherModule false']],
  ['iPhones', './index.ios.ts', ['blur', 'do not blur']],
])('the screen is hidden and shown again on %s', async (_phones, file, expected) => {
  const { appSwitcher } = jest.requireActual<{ appSwitcher: AppSwitcher }>(file);
  mockCalls.length = 0;
  await appSwitcher.setHidden(true);
  await appSwitcher.setHidden(false);
  expect(mockCalls).toEqual(expected);
});
