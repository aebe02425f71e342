import type { Locator, Page } from 'playwright-core';

/** Both taps arrive before the app can have drawn anything new. */
export const doubleTap = (control: Locator) =>
  control.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

const BETWEEN_TAPS_MS = 120;

/** The second of two quick taps arrives when the first has already taken effect, however slow the machine is. */
export async function tapTwice(page: Page, control: Locator) {
  const box = await control.boundingBox();
  if (!box) throw new Error('There is nothing to tap');
  const tap = () => page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 1000);
  await tap();
  await page.waitForTimeout(BETWEEN_TAPS_MS);
  await page.clock.runFor(BETWEEN_TAPS_MS);
  await tap();
  await page.clock.resume();
}

/** Presses the only button of a dialog. */
export async function closeDialog(page: Page, title: string) {
  const dialog = page.getByRole('dialog', { name: title });
  await dialog.getByRole('button').click();
  await dialog.waitFor({ state: 'detached' });
}

/** Somebody reads that check-in is open, and follows it. */
export async function pressNotice(page: Page, recordLocator: string) {
  const data = { Action: 'CheckIn', RecordLocator: recordLocator, Title: 'Check-in is open' };
  await page.evaluate(message => brevanPhone?.deliverPush(message), { messageId: 'm1', data });
  await page.waitForFunction(() => brevanPhone?.notifications.length);
  await page.evaluate(() => brevanPhone?.notifications[0]?.press());
}
