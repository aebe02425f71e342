import { openPhoneURL, openURL } from './openAddress';

const phone = globalThis.brevanPhone!;
jest.spyOn(window, 'open').mockReturnValue(null);

test.each([
  ['https://brevan.example/wifi', 'https://brevan.example/wifi?mobileappreferral=1'],
  ['https://brevan.example/?a=b#top', 'https://brevan.example/?a=b&mobileappreferral=1#top'],
])('the referral is added to the query of %s', async (address, opened) => {
  await openURL(address, false);
  expect(phone.openedAddresses.at(-1)).toEqual({ where: 'outside', address: opened });
});

test('a page opens inside the app if the device can do that, and outside otherwise', async () => {
  await openURL('https://other.example', true, false);
  phone.hasInAppBrowser = false;
  await openURL('https://other.example', true, false);
  expect(phone.openedAddresses.slice(-2)).toEqual([
    { where: 'inside', address: 'https://other.example' },
    { where: 'outside', address: 'https://other.example' },
  ]);
});

test('two quick presses open a page only once', async () => {
  phone.hasInAppBrowser = true;
  phone.openedAddresses.length = 0;
  await Promise.all([openURL('https://other.example'), openURL('https://other.example')]);
  expect(phone.openedAddresses).toHaveLength(1);
});

test('a phone number is dialled without its spaces and hyphens', async () => {
  await openPhoneURL('1\u00a0800-555-0100');
  expect(phone.openedAddresses.at(-1)).toEqual({ where: 'dialler', address: 'tel:18005550100' });
});
