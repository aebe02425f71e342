import type { Page } from 'playwright-core';

/** Fills in the payment form. The holder's name decides the outcome of the payment: see `sandbox/README.md`. */
export async function fillInCard(page: Page, holder: string) {
  const texts = {
    'Name on card': holder,
    'Credit card number': '4111111111111111',
    'Expiry date': '1240',
    CVV: '123',
    'Street address': '1 Elm Street',
    City: 'Ottawa',
  };
  for (const [name, text] of Object.entries(texts)) {
    await page.getByRole('textbox', { name }).fill(text);
  }
  for (const [name, label] of [
    ['Country', 'Canada'],
    ['Province', 'Ontario'],
  ] as const) {
    await page.getByRole('combobox', { name }).selectOption({ label });
  }
  await page.getByRole('textbox', { name: 'Postal code' }).fill('K1A 0B1');
}
