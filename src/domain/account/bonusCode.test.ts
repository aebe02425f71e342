/** @sandbox */
import { applyBonusCodeToNewUser } from './bonusCode';

// Credits the same member twice in a row without a reset, so the order of the first two rows
// matters.
test.each([
  ['a member', '3333333333', true],
  ['a member who already has them', '3333333333', false],
  ['an unknown member number', '9999999999', false],
])('the welcome points of %s (%s) are credited: %s', async (_who, customerNumber, isCredited) => {
  expect(await applyBonusCodeToNewUser(customerNumber)).toBe(isCredited);
});
