import type { Permissions } from '.';

const mockAnswer = jest.fn();
jest.mock('expo-tracking-transparency', () => ({}));
jest.mock('expo-notifications', () => ({
  IosAuthorizationStatus: { PROVISIONAL: 'provisional' },
  getPermissionsAsync: async () => mockAnswer(),
}));

const { permissions } = jest.requireActual<{ permissions: Permissions }>('./index.ts');

test.each([
  ['an Android phone that allows it', { granted: true }, true],
  ['a phone that refuses it', { granted: false }, false],
  ['an undecided iPhone', { granted: false, ios: { status: 'provisional' } }, true],
])('the airline can send messages to %s: %j, %s', async (_which, answer, expected) => {
  mockAnswer.mockReturnValue(answer);
  expect(await permissions.hasNotifications()).toBe(expected);
});
