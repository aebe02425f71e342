/** @sandbox */
import {
  beginAnew,
  calmDown,
  getRequests,
  misbehave,
  type Misbehaviour,
} from '../../../tests/support/airline';
import { payElsewhere, sellBagElsewhere } from '../../../tests/support/otherPhone';
import { pressPay } from '../../../tests/support/pressPay';
import { addUnpaidBag } from '../../../tests/support/unpaidBag';
import { UnsavedChangesLost } from './bookingErrors';
import { retrieveInStateBooking } from './bookingInState';
import { commitBooking } from './commitBooking';
import { fetchBookingRetrieveAsBooking } from './retrieveBooking';

beforeEach(beginAnew);

test.each<[string, boolean, () => Promise<unknown>, Misbehaviour?]>([
  ['has paid for an earlier one', true, () => payElsewhere('ONEWAY', 'Bo Reed')],
  ['has bought another one', false, () => sellBagElsewhere('ONEWAY')],
  [
    'has bought another one, and only the graph tells,',
    false,
    () => sellBagElsewhere('ONEWAY'),
    { path: 'v2/booking/retrieve', kind: 'malformed' },
  ],
])('no card is charged for a bag when somebody else %s meanwhile', async (...row) => {
  const [, hasEarlierBag, happen, fault] = row;
  await fetchBookingRetrieveAsBooking('ONEWAY', 'Reed');
  if (hasEarlierBag) {
    await addUnpaidBag();
    await commitBooking('ONEWAY');
  }
  await addUnpaidBag(1);
  const booking = await retrieveInStateBooking();
  await happen();
  await calmDown();
  if (fault) await misbehave(fault);
  await expect(pressPay(booking)).rejects.toThrow(UnsavedChangesLost);
  expect(await getRequests('v4/booking/payments')).toEqual([]);
});
