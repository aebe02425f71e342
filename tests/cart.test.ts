import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { pressTwiceAtOnce } from './support/presses';

afterEach(endJourneys);
afterAll(closeBrowser);

test('the drawer above the total lists its items, and is not accessible while it is closed', async () => {
  const { page } = await openApp({ address: '?playground' });
  const findButton = (name: string, state: 'collapsed' | 'expanded') =>
    page.getByRole('button', { name, exact: true, expanded: state === 'expanded' });
  const total = 'Bags total (tax incl.)';

  await findButton(total, 'collapsed').focus();
  expect(await findButton('Baggage', 'collapsed').count()).toBe(0);
  await page.keyboard.press('Shift+Tab');
  expect(await page.locator(':focus').getAttribute('aria-expanded')).toBeNull();

  await findButton(total, 'collapsed').click();
  await findButton('Baggage', 'collapsed').click();
  await page.getByText('1st Checked Bag x 2').click(); // this would fail if the text was clipped
  await findButton(total, 'expanded').click();
  expect(await findButton('Baggage', 'expanded').count()).toBe(0);
});

test('two quick presses on the button of the cart count as one', async () => {
  const { page } = await openApp({ address: '?playground' });
  await pressTwiceAtOnce(page.getByRole('button', { name: 'Confirm', exact: true }));
  await page.getByText('Cart Summary, confirmed: 1').waitFor();
});
