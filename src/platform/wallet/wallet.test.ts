/*
 * Checks `canAddPasses` of the version for phones, with a mock in place of the native module.
 */
import { Platform } from 'react-native';

import type { Wallet } from '.';

/**
 * Jest moves `jest.mock` above the imports. Its factory may refer to this variable because the
 * name starts with "mock".
 */
const mockPassKitAnswer = jest.fn();
jest.mock('expo', () => ({
  requireNativeModule: () => ({ canAddPasses: async () => mockPassKitAnswer() }),
}));

const { wallet } = jest.requireActual<{ wallet: Wallet }>('./index.ts');

test.each([
  ['an iPhone', true, 'ios', true],
  ['an iPad without a wallet', false, 'ios', false],
  ['an Android phone', true, 'android', undefined],
] as const)('boarding passes can be added on %s: %s', async (_which, expected, os, answer) => {
  jest.replaceProperty(Platform, 'OS', os);
  mockPassKitAnswer.mockReturnValue(answer);
  expect(await wallet.canAddPasses()).toBe(expected);
});
