/** @sandbox */
import { applyBonusCodeToNewUser } from './bonusCode';

test.each([
  ['3333333333', true],
  ['9999999999', false],
])('the bonus of member %s is credited: %p', async (customerNumber, isCredited) => {
  expect(await applyBonusCodeToNewUser(customerNumber)).toBe(isCredited);
});
