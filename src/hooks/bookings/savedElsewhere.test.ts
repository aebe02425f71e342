/** @sandbox */
import { beginAnew, calmDown, getRequests } from '../../../tests/support/airline';
import { payElsewhere, sellBagElsewhere } from '../../../tests/support/otherPhone';
import { pressPay } from '../../../tests/support/pressPay';
import { addUnpaidBag } from '../../../tests/support/unpaidBag';
import { UnsavedChangesLost } from './bookingErrors';
import { retrieveInStateBooking } from './bookingInState';
import { commitBooking } from './commitBooking';
import { fetchBookingRetrieveAsBooking } from './retrieveBooking';

beforeEach(beginAnew);

test.each([
  ['has paid for an earlier one', true, () => payElsewhere('ONEWAY', 'Bo Reed')],
  ['has bought another one', false, () => sellBagElsewhere('ONEWAY')],
])('no card is charged for a bag when somebody else %s meanwhile', async (...row) => {
  const [, hasEarlierBag, happen] = row;
  await fetchBookingRetrieveAsBooking('ONEWAY', 'Reed');
  if (hasEarlierBag) {
    await addUnpaidBag();
    await commitBooking('ONEWAY');
  }
  await addUnpaidBag(1);
  const booking = await retrieveInStateBooking();
  await happen();
  await calmDown();
  await expect(pressPay(booking)).rejects.toThrow(UnsavedChangesLost);
  expect(await getRequests('v4/booking/payments')).toEqual([]);
});
