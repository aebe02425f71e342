/*
 * Looks up each key twice, once with the phone in English and once in French, and compares the
 * exact texts. The phone numbers are fixed before the cases run, while the web host is read from
 * the settings, so the expected addresses follow it.
 */
import { settings } from '@/platform/settings';

import { localize } from './localize';

// Changed in place, because settingTexts.ts took a reference to this same object when it was
// imported. A new object would leave the lookup with the old numbers.
Object.assign(settings.phoneNumbers, { callCentre: '18005550100', callCentreLocal: '4165550101' });

const bags = 'customizeYourTrip.bagSelection.checkIn';
const localNumber = 'bookingDetails.manage.unavailable.allOtherBookings.body4';
const site = `https://${settings.hosts.airline}`;

// An inserted `{{time}}` must stay as it is, since values are not scanned again, and `$&` must not
// expand as it would in a replacement string. On a table, `constructor` finds an inherited
// function, which counts as an unknown key because it is not a string.
test.each([
  ['bottomNavigation.home', {}, 'Home', 'Accueil'],
  ['changeEmail.modal.error.message3', {}, '', " pour de l'aide."],
  [bags, { count: 0 }, '0 checked bags', '0 bagage enregistré'],
  [bags, { count: 1 }, '1 checked bag', '1 bagage enregistré'],
  [bags, { count: 2 }, '2 checked bags', '2 bagages enregistrés'],
  ['headingLevel.h1', { count: 2 }, 'Heading level 1', 'Rubrique niveau 1'],
  ['dates.dateAndTime', { date: '{{time}}', time: "<$&'" }, "{{time}} at <$&'", "{{time}} à <$&'"],
  ['dates.dateAndTime', { date: undefined }, ' at {{time}}', ' à {{time}}'],
  [
    'dialer.modal.callCentreNumber',
    {},
    '1\u2011800\u2011555\u20110100',
    '1\u00a0800\u2011555\u20110100',
  ],
  [localNumber, {}, '416\u2011555\u20110101', '416\u00a0555\u20110101'],
  ['address.faq', {}, `${site}/en-ca/customer-service/faq`, `${site}/fr-ca/customer-service/faq`],
  ['feeCode.ZZZ', { defaultValue: 'ZZZ' }, 'ZZZ', 'ZZZ'],
  ['Row {{row}} is taken.', {}, 'Row {{row}} is taken.', 'Row {{row}} is taken.'],
  ['constructor', {}, 'constructor', 'constructor'],
])('%s with %o is localized in English and French', (key, options, inEnglish, inFrench) => {
  setPhoneLocale('en_CA');
  expect(localize(key, options)).toBe(inEnglish);
  setPhoneLocale('fr_CA');
  expect(localize(key, options)).toBe(inFrench);
});

/** Changes the phone's language as travellers do: they leave the app for the phone's settings and return. */
function setPhoneLocale(locale: string) {
  Object.assign(globalThis.brevanPhone ?? {}, { locale, appState: 'active' });
}
