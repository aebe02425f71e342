import { closeBrowser, endJourneys, openApp } from './support/openApp';

afterEach(endJourneys);
afterAll(closeBrowser);

test('a wide browser window shows the screen from its address in a phone-sized frame', async () => {
  const address = '?screen=myTrips&booking=ONEWAY&language=fr';
  const { page } = await openApp({ address, width: 1280, height: 700 });
  const phone = page.locator('iframe');
  await phone
    .contentFrame()
    .getByText(/^Voyage vers/)
    .waitFor();
  expect(await phone.boundingBox()).toMatchObject({ width: 390, height: 652 });
});
