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
