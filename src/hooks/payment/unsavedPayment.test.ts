/** @sandbox */
import { PaymentFlowType } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { reduxStore, setToken } from '@/state';

import { calmDown, misbehave, untilAsked } from '../../../tests/support/airline';
import { askAsApp } from '../../../tests/support/askAsApp';
import { finalizeCancellation } from '../../../tests/support/finalizeCancellation';
import { cancelJourney } from '../../../tests/support/flightChanges';
import { cancelElsewhere, readSavedBooking } from '../../../tests/support/otherPhone';
import { addUnpaidBag } from '../../../tests/support/unpaidBag';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import { payByCard } from './payByCard';
import { noteUnsavedPayment, saveInterruptedPayment } from './unsavedPayment';

jest.setTimeout(20_000);
beforeEach(calmDown);

const open = (recordLocator: string) =>
  fetchBookingRetrieveAsBooking(recordLocator, undefined, 'Reed');

const pay = (booking: Booking) =>
  payByCard({
    flowType: PaymentFlowType.ManageBooking,
    booking,
    card: {
      amount: booking.breakdown?.balanceDue ?? 0,
      fields: { ACCTNO: '4111111111111111', 'CC::AccountHolderName': 'Ada Reed' },
      contact: {},
    },
  });

/** The booking was saved after all, and opened anew. */
async function payAndAddBag(booking: Booking) {
  await pay(booking);
  await askAsApp('PUT', 'v3/booking', {});
  await open('FAMILY');
  await addUnpaidBag(1);
}

const addBag = () => addUnpaidBag();
const cancel = (booking: Booking) => cancelJourney(booking);

test.each([
  ['a bag was paid', 'ONEWAY', addBag, pay, { payments: 1, journeys: 0 }],
  ['no card was charged yet', 'ONTIME', addBag, noteUnsavedPayment, { payments: 0, journeys: 0 }],
  ['another bag was added since', 'FAMILY', addBag, payAndAddBag, { payments: 1, journeys: 0 }],
  ['all was given back', 'REFUND', cancel, finalizeCancellation, { payments: 2, journeys: -1 }],
])('what is saved after the app was killed when %s', async (_, story, alter, settle, added) => {
  const before = await open(story);
  await alter(before);
  await misbehave({ path: 'v3/booking', method: 'PUT', kind: 'status', status: 503, times: 2 });
  await settle(await retrieveInStateBooking(), before);
  await calmDown();

  await reduxStore.dispatch(setToken(undefined));
  await saveInterruptedPayment();
  const { payments, journeys, breakdown } = await open(story);
  expect(breakdown?.balanceDue).toBe(0);
  expect({
    payments: payments.length - before.payments.length,
    journeys: journeys.length - before.journeys.length,
  }).toEqual(added);
});

test('what launches without an answer could not save is saved before a card is charged again', async () => {
  const { payments: earlier } = await open('UNPAID');
  await misbehave({ path: 'v3/booking', method: 'PUT', kind: 'status', status: 503, times: 2 });
  await pay(await retrieveInStateBooking());

  await reduxStore.dispatch(setToken(undefined));
  const ofGateway = { kind: 'status', status: 404, body: { message: 'No route' } } as const;
  for (const fault of [{ kind: 'cut' } as const, ofGateway]) {
    await misbehave({ path: 'v1/booking', ...fault });
    await expect(saveInterruptedPayment()).rejects.toThrow();
  }
  const { outcome, booking } = await pay(await open('UNPAID'));
  expect(outcome.kind).toBe('outdated');
  expect(booking.payments).toHaveLength(earlier.length + 1);
});

test('a payment that was saved before the app was killed is not saved again over what others have changed', async () => {
  await open('DOLLAR');
  await addUnpaidBag();
  const paying = pay(await retrieveInStateBooking());
  await untilAsked('v2/booking/status');
  await reduxStore.dispatch(setToken(undefined));
  await cancelElsewhere('DOLLAR');
  await saveInterruptedPayment();
  expect((await readSavedBooking('DOLLAR')).journeys).toHaveLength(1);
  await paying;
});

test('a booking that the airline does not save holds up its own payments, and no others', async () => {
  await open('SEARCH');
  await addUnpaidBag();
  await misbehave({ path: 'v3/booking', method: 'PUT', kind: 'status', status: 400, times: 4 });
  await pay(await retrieveInStateBooking());

  await reduxStore.dispatch(setToken(undefined));
  await expect(pay(await open('SEARCH'))).rejects.toThrow();
  await open('WINDOW');
  await addUnpaidBag();
  expect((await pay(await retrieveInStateBooking())).outcome.kind).toBe('approved');
});
