import type { Page } from 'playwright-core';

/** Continues as a guest, adds a booking and returns to Home. */
export async function addTrip(page: Page, recordLocator: string) {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await press('Continue as guest');
  await press('Add trips');
  await page.getByRole('textbox', { name: 'Last name' }).fill('Reed');
  await page.getByRole('textbox', { name: 'Confirmation number' }).fill(recordLocator);
  await press('Retrieve booking');
  await page.getByText('Booking added').first().waitFor();
  await page.getByRole('tab', { name: /Home/ }).click();
}
