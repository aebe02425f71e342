import type { Locator, Page } from 'playwright-core';

/** Both taps arrive before the app can have drawn anything new. */
export const doubleTap = (control: Locator) =>
  control.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

/** The second of two quick taps arrives when the first has already taken effect. */
export async function tapTwice(page: Page, control: Locator) {
  const { x, y, width, height } = (await control.boundingBox()) ?? {
    x: 0,
    y: 0,
    width: 0,
    height: 0,
  };
  const tap = () => page.mouse.click(x + width / 2, y + height / 2);
  await tap();
  await page.waitForTimeout(120);
  await tap();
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
