import { closeBrowser, endJourneys, openApp } from './support/traveller';

afterEach(endJourneys);
afterAll(closeBrowser);

test('the app reaches the airline, and remembers a visit without a network', async () => {
  const { page } = await openApp();
  await page.getByText('Welcome aboard').waitFor();
  await page.getByText('The airline answers.').waitFor();
  await page.getByText('The phone remembers this visit.').waitFor();

  await page.reload();
  await page.getByText('Welcome back').waitFor();
});
