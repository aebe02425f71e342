import type { Locator, Page } from 'playwright-core';

/** Both taps arrive before the app can have drawn anything new. */
export const doubleTap = (control: Locator) =>
  control.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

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
