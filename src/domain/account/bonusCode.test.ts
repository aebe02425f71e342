/** @sandbox */
import { applyBonusCodeToNewUser } from './bonusCode';

test.each([
  ['a member', '3333333333', true],
  ['the same member once more', '3333333333', false],
  ['nobody', '9999999999', false],
])('the bonus of %s is credited: %p', async (_who, customerNumber, isCredited) => {
  expect(await applyBonusCodeToNewUser(customerNumber)).toBe(isCredited);
});
