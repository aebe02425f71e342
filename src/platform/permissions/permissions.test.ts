/*
 * Checks how the phone implementation reads the permission status of Expo: a grant or the
 * provisional status of iOS allows notifications, and a plain refusal does not.
 */
import type { Permissions } from '.';

const mockAnswer = jest.fn();
jest.mock('expo-tracking-transparency', () => ({}));
jest.mock('expo-notifications', () => ({
  IosAuthorizationStatus: { PROVISIONAL: 'provisional' },
  getPermissionsAsync: async () => mockAnswer(),
}));

/**
 * The explicit file name picks the phone implementation, which then loads the mocks above.
 */
const { permissions } = jest.requireActual<{ permissions: Permissions }>('./index.ts');

test.each([
  ['an Android phone that allows them', { granted: true }, true],
  ['a phone that refuses them', { granted: false }, false],
  [
    'an iPhone whose owner has not decided yet',
    { granted: false, ios: { status: 'provisional' } },
    true,
  ],
])('notifications can be sent to %s: %j, %s', async (_which, answer, expected) => {
  mockAnswer.mockReturnValue(answer);
  expect(await permissions.hasNotifications()).toBe(expected);
});
