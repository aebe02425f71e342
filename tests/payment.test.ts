/*
 * Pays for bags and bookings, and sends refunds, while requests fail, the network drops or the
 * traveller leaves early. Faults are set before the press that triggers the request, and the name
 * on the card decides how the payment ends. The outcome is read twice: from the dialogs and
 * headings on the screen, and from the saved booking, whose list of payments shows whether money
 * moved once, twice or not at all.
 */
import type { Page } from 'playwright-core';

import {
  fetchRecordedRequests,
  injectFault,
  runDuringRequest,
  waitUntilRequested,
} from './support/airline';
import { button, field } from './support/controls';
import { fillInCard } from './support/creditCard';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { cancelElsewhere, fetchSavedBooking } from './support/otherDevice';
import { closeDialog, pressNotification, pressTwiceAtOnce } from './support/presses';

afterEach(endJourneys);
afterAll(closeBrowser);

const PAYMENT = 'v4/booking/payments';

/**
 * A heading can occur more than once, and a locator that matches several elements would throw
 * without first().
 */
const waitForHeading = (page: Page, heading: string) =>
  page.getByRole('heading', { name: heading }).first().waitFor();

/**
 * Starts on a screen with a bags button and ends when Pay has been pressed, which leads to the
 * card form.
 */
async function addBagToPay(page: Page) {
  // Matches "Add bags" as well as "Bags", so the helper can be used again for a booking that
  // already has one.
  await page.getByRole('button', { name: /^(Add b|B)ags/ }).click();
  await page.getByRole('button', { name: /Checked baggage/ }).click();
  for (const name of ['plus 1 bag', 'Confirm', 'Done']) await button(page, name).click();
  await page.getByRole('button', { name: /^Review/ }).click(); // "Review and pay", or "Review" in a check-in
  await button(page, 'Pay').click();
}

interface SavedPayment {
  status: number;
}

/**
 * Payment statuses as the saved booking holds them; the tests compare whole lists of them.
 */
const APPROVED = 3;
const DECLINED = 4;

/**
 * Reads the booking as it was saved, so a payment that only the app's own session knows about does
 * not count here.
 */
async function fetchSavedPayments(recordLocator: string) {
  const { breakdown, payments } = await fetchSavedBooking(recordLocator);
  return {
    due: breakdown.balanceDue,
    payments: payments.map(({ status }: SavedPayment) => status),
  };
}

const isHiddenInAppSwitcher = (page: Page) =>
  page.evaluate(() => brevanPhone?.isHiddenInAppSwitcher);

test('a bag can be paid from booking details after a first card was declined', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=ONEWAY' });
  await addBagToPay(page);
  await fillInCard(page, 'Declined Reed');
  // Two presses must lead to one attempt: the list at the end holds a single declined payment.
  await pressTwiceAtOnce(button(page, 'Complete Payment'));
  await closeDialog(page, 'Payment error');
  // Only the name is replaced. The rest of the form has to survive the declined attempt, or the
  // next press could not pay.
  await field(page, 'Name on card').fill('Ada Reed');
  await injectFault({ path: 'v1/booking/contacts/primary', kind: 'delay', delayMs: 3000 });
  await pressTwiceAtOnce(button(page, 'Complete Payment'));
  await page.getByText('Approved').waitFor();
  await page.keyboard.press('Escape'); // Android's back key
  await waitForHeading(page, 'Booking details');
  // The test makes two attempts, one declined and one approved, so the first entry was in the
  // booking before.
  expect(await fetchSavedPayments('ONEWAY')).toEqual({
    due: 0,
    payments: [APPROVED, DECLINED, APPROVED],
  });
  // The same path has to lead to an open card form again after a completed payment.
  await addBagToPay(page);
  await field(page, 'Name on card').waitFor();
});

test('after a declined card, a small phone shows what is to be done at the top of the booking details', async () => {
  const size = { width: 320, height: 568 };
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=ONEWAY', ...size });
  await addBagToPay(page);
  await fillInCard(page, 'Declined Reed');
  await button(page, 'Complete Payment').click();
  await closeDialog(page, 'Payment error');
  await page.keyboard.press('Escape');
  await waitForHeading(page, 'Booking details');
  const message = page.getByText('Action required').first();
  await message.waitFor();
  // A y of zero or less would mean that the message starts above the visible part of the window.
  expect((await message.boundingBox())?.y).toBeGreaterThan(0);
});

test('the card is charged once even if requests fail, and a notification that is pressed meanwhile opens afterwards', async () => {
  const { page } = await openApp({
    address: '?screen=paymentDetails&booking=UNPAID&member=kim@brevan.test',
  });
  await fillInCard(page, 'Kay Reed');
  // The connection is cut after the payment has been taken, so the app sees a failure although the
  // card was charged. Sending the payment again would charge it twice.
  await injectFault({ path: PAYMENT, method: 'POST', kind: 'cutAfter' });
  await injectFault({ path: 'v3/booking', method: 'PUT', kind: 'status', status: 503 });
  await button(page, 'Complete Payment').click();
  // The notification has to arrive while the payment is under way, so the test waits for the
  // request first.
  await waitUntilRequested(PAYMENT);
  await pressNotification(page, 'SILENT');
  await page.getByText('Approved').waitFor();
  await button(page, 'Continue').click();
  // This heading belongs to the trip of the notification, which opens only after Continue.
  await waitForHeading(page, 'Personal information');
  expect(await fetchSavedPayments('UNPAID')).toEqual({ due: 0, payments: [APPROVED, APPROVED] });
  // The saved list proves one new payment; this proves that the app did not even try a second
  // time.
  expect(await fetchRecordedRequests(PAYMENT)).toHaveLength(1);
});

test('if the network is lost before a payment is saved, the traveller is informed that it is pending', async () => {
  const { page } = await openApp({ address: '?screen=paymentReview&booking=UNPAID' });
  await button(page, 'Pay').click();
  await fillInCard(page, 'Kay Reed');
  // The save fails both after the payment and when the traveller leaves.
  await injectFault({ path: 'v3/booking', method: 'PUT', kind: 'status', status: 503, times: 4 });
  // This is set up before the button is pressed, because Escape has to fall inside the payment
  // request.
  await runDuringRequest(PAYMENT, () => page.keyboard.press('Escape'));
  await button(page, 'Complete Payment').click();
  await closeDialog(page, 'Something went wrong');
  await page.evaluate(() => Object.assign(brevanPhone ?? {}, { network: 'offline' }));
  await closeDialog(page, 'Connection lost');
  // The card form still lies under the dialogs, so it has to stay hidden until the traveller has
  // left it.
  expect(await isHiddenInAppSwitcher(page)).toBe(true);
  await closeDialog(page, 'Payment is pending');
  await page.getByRole('tab', { name: /Home/ }).waitFor();
  expect(await isHiddenInAppSwitcher(page)).toBe(false);
});

// The cardholder's name selects the answer to the payment, and the title is the dialog that has to
// follow.
test.each([
  ['Unlisted Reed', 'Payment status unknown'],
  ['Pending Reed', 'Payment is pending'],
])('a payment by %s shows "%s" and a number to call', async (holder, title) => {
  const { page } = await openApp({ address: '?screen=paymentDetails&booking=UNPAID' });
  await fillInCard(page, holder);
  await button(page, 'Complete Payment').click();
  const dialog = page.getByRole('dialog', { name: title });
  // The number is written with a non-breaking hyphen, as in 555‑0123, so that it cannot be split
  // over two lines. A plain hyphen would not match.
  await dialog.getByRole('link', { name: /\d{3}\u2011\d{4}/ }).waitFor();
  await closeDialog(page, title);
  await page.getByRole('tab', { name: /Home/ }).waitFor();
});

test('a payment that could not be saved is saved when the traveller leaves', async () => {
  const { page } = await openApp({ address: '?screen=paymentDetails&booking=UNPAID' });
  await fillInCard(page, 'Kay Reed');
  // Two refusals are used up by the save after the payment, which leaves none for the save on
  // leaving. The test above needs four because there both have to fail.
  await injectFault({ path: 'v3/booking', method: 'PUT', kind: 'status', status: 503, times: 2 });
  await button(page, 'Complete Payment').click();
  await closeDialog(page, 'Something went wrong');
  await button(page, 'Back').click();
  await page.getByText('Approved').waitFor();
  expect(await fetchSavedPayments('UNPAID')).toMatchObject({ due: 0 });
});

test('the app switcher hides the card form, and no other screen', async () => {
  const { page } = await openApp({
    address: '?screen=paymentReview&booking=UNPAID&member=kim@brevan.test',
  });
  // Back returns to the review, where Pay can be pressed for the second round. The notification
  // leads elsewhere, so it has to come last.
  for (const leave of [
    () => button(page, 'Back').click(),
    () => pressNotification(page, 'SILENT'),
  ]) {
    await button(page, 'Pay').click();
    await field(page, 'Name on card').waitFor();
    expect(await isHiddenInAppSwitcher(page)).toBe(true);
    await leave();
    // Polls, since the flag may change only after the form has closed.
    await page.waitForFunction(() => !brevanPhone?.isHiddenInAppSwitcher);
  }
  await waitForHeading(page, 'Personal information');
});

/** Sends a refund. After that, the airline refuses to save the booking for the given number of attempts. */
async function refundWithoutSaving(times: number): Promise<Page> {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=RETURN' });
  await waitForHeading(page, 'Booking details');
  // The cancellation happens outside the app and leaves a negative balance: the airline now owes
  // the traveller money.
  await cancelElsewhere('RETURN');
  const { due } = await fetchSavedPayments('RETURN');
  expect(due).toBeLessThan(0);

  // Loads the app afresh at the review, on the same origin as before, so that it starts from the
  // cancelled booking.
  await page.goto(new URL('/?screen=paymentReview&booking=RETURN', page.url()).href);
  await injectFault({ path: 'v3/booking', method: 'PUT', kind: 'status', status: 503, times });
  await button(page, 'Done').click();
  await closeDialog(page, 'Something went wrong');
  return page;
}

test('a refund that could not be saved is saved when the traveller leaves, and is not sent again', async () => {
  const page = await refundWithoutSaving(2);
  await button(page, 'Close').click();
  await waitForHeading(page, 'Booking details');
  // One approved entry is the original payment and the other the refund. A refund that was sent
  // again would add a third.
  expect(await fetchSavedPayments('RETURN')).toEqual({ due: 0, payments: [APPROVED, APPROVED] });
});

test.each(['Done', 'Close'])(
  'if a refund still cannot be saved when "%s" is pressed, its status is reported as unknown',
  async press => {
    // Far more refusals than the app makes attempts, so no later save can succeed by chance.
    const page = await refundWithoutSaving(99);
    await button(page, press).click();
    await closeDialog(page, 'Payment status unknown');
    await page.getByRole('tab', { name: /Home/ }).waitFor();
  },
);

test('a guest can add a bag during the check-in, pay for it, and see the boarding pass', async () => {
  const { page } = await openApp({ address: '?screen=checkInPassengerSelection&booking=ONTIME' });
  // The order is that of the check-in. Waiting for each heading keeps Continue from being pressed
  // twice on the same page.
  for (const step of ['Personal information', 'Contact information', 'Dangerous goods']) {
    await waitForHeading(page, step);
    await button(page, 'Continue').click();
  }
  await addBagToPay(page);
  await fillInCard(page, 'Declined Reed');
  await button(page, 'Complete Payment').click();
  await closeDialog(page, 'Payment error');
  await field(page, 'Name on card').fill('Eve Reed');
  await button(page, 'Complete Payment').click();
  await page.getByText('Approved').waitFor();
  await button(page, 'Continue').click();
  // The boarding pass has the passenger's name as its heading.
  await waitForHeading(page, 'Eve Reed');
  expect(await isHiddenInAppSwitcher(page)).toBe(false); // so that the traveller can take a picture of the boarding pass
  expect(await fetchSavedPayments('ONTIME')).toEqual({
    due: 0,
    payments: [APPROVED, DECLINED, APPROVED],
  });
});
