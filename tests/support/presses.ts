import type { Locator, Page } from 'playwright-core';

/** Presses a button twice before the app can draw anything new. */
export const pressTwiceAtOnce = (control: Locator) =>
  control.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

const BETWEEN_PRESSES_MS = 120;

/** Presses a button twice quickly. The first press has taken effect before the second one, even on a slow machine. */
export async function pressTwiceQuickly(page: Page, control: Locator) {
  const box = await control.boundingBox();
  if (!box) throw new Error('There is nothing to tap');
  const press = () => page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 1000);
  await press();
  await page.waitForTimeout(BETWEEN_PRESSES_MS);
  await page.clock.runFor(BETWEEN_PRESSES_MS);
  await press();
  await page.clock.resume();
}

/** Presses the only button of a dialog. */
export async function closeDialog(page: Page, title: string) {
  const dialog = page.getByRole('dialog', { name: title });
  await dialog.getByRole('button').click();
  await dialog.waitFor({ state: 'detached' });
}

/** Delivers a notification that check-in is open, and presses it. */
export async function pressNotification(page: Page, recordLocator: string) {
  const data = { Action: 'CheckIn', RecordLocator: recordLocator, Title: 'Check-in is open' };
  await page.evaluate(message => brevanPhone?.deliverPush(message), { messageId: 'm1', data });
  await page.waitForFunction(() => brevanPhone?.notifications.length);
  await page.evaluate(() => brevanPhone?.notifications[0]?.press());
}
