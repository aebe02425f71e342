/*
 * Runs axe on the playground, on single screens and on the steps of two check-ins, and expects no
 * violations. Two further tests follow the focus of the screen reader and look for the name of the
 * loading indicator. A check needs a fixed order: open the app, wait for a text or heading that
 * shows that the page is there, run the axe source in the page, then collect the violations.
 * Without the wait, axe could examine a page that is still loading.
 */
import { readFileSync } from 'node:fs';

import type * as Axe from 'axe-core';
import type { Page } from 'playwright-core';

import { injectFault } from './support/airline';
import { closeBrowser, endJourneys, openApp } from './support/openApp';

/**
 * Lets the callbacks that run in the page refer to axe, which exists there once CHECKER has been
 * evaluated.
 */
declare global {
  var axe: typeof Axe;
}

afterEach(endJourneys);
afterAll(closeBrowser);

/**
 * Evaluated as a string in the page, where it defines the global axe. Loading the page anew
 * removes it again, so a test has to evaluate it after opening the app.
 */
const CHECKER = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/**
 * Rules that are not checked. The contrast cannot be changed, because the colours belong to the brand. And axe joins the lines of a
 * button without a space, so it does not find them in the button's label.
 */
const IGNORED_RULES = ['color-contrast', 'label-content-name-mismatch'];

/** Finds what hinders people who cannot see the page or use a mouse. */
const findBarriers = (page: Page) =>
  page.evaluate(async ignored => {
    // This callback runs in the browser and cannot see the constants of this module, so the rules
    // come in as an argument. Each name becomes a key whose value switches that rule off.
    const rules = Object.fromEntries(ignored.map(rule => [rule, { enabled: false }]));
    const { violations } = await axe.run({ rules });
    // Gives one text for each affected element, so a rule broken by two buttons yields two
    // entries. A failed comparison with the empty list then prints the HTML to look for.
    return violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
  }, IGNORED_RULES);

/** Waits until the focus, and with it the screen reader, is on an element with this label. */
const waitForFocus = (page: Page, label: RegExp) =>
  page.waitForFunction(
    wanted => wanted.test(document.activeElement?.getAttribute('aria-label') ?? ''),
    label,
  );

test('every component is accessible', async () => {
  const { page } = await openApp({ address: '?playground' });
  await page.getByText('Sent: 0').waitFor();
  await page.evaluate(CHECKER);
  expect(await findBarriers(page)).toEqual([]);

  for (const name of ['Bags total (tax incl.)', 'Baggage']) {
    // Matches the section only while it is collapsed, so the click opens it and its content is
    // checked too.
    await page.getByRole('button', { name, exact: true, expanded: false }).click();
    expect(await findBarriers(page)).toEqual([]);
  }

  const openers = [
    'Open Modal',
    'Open Flight Route Error Modal',
    'Open Bottom Sheet Modal',
    'Open Subtitle Bottom Sheet Modal',
    'Open Seat Selection Sheet Modal E195',
    'Open Seat Selection Sheet Modal Q400',
    'Open Your Fare Modal',
    'Open Flight Details Modal',
    'Seat selection, Charlottetown to New York-Newark (1/4)',
    'Corvo Fare',
    'Exit Flow',
    'Phone Number',
  ];
  for (const name of openers) {
    await page.getByRole('button', { name, exact: true }).click();
    const dialog = page.getByRole('dialog');
    await dialog.waitFor();
    expect(await findBarriers(page)).toEqual([]);
    // The first button in the dialog has to close it. The loop then waits until the dialog is
    // gone, because it could cover the next opener, and a second dialog would make the locator
    // ambiguous.
    await dialog.getByRole('button').first().click();
    await dialog.waitFor({ state: 'detached' });
  }
});

// The first value is put into the query as it is, so it can carry more parameters after the
// screen's name. The heading is matched regardless of case and may be part of a longer one.
test.each([
  ['bookingDetails&booking=GOHOME', 'Boarding pass'],
  ['passengerDetails&booking=FAMILY', 'Passenger Leo Reed'],
  ['baggageGuidelines', 'Size allowance'],
  ['addBags&booking=BASICS', 'Bringing additional bags?'],
  ['checkedBaggage&booking=COUPLE', 'PASSENGERS'],
  ['carryOnBaggage&booking=COUPLE', 'Need a carry-on?'],
  ['boardingPass&booking=PASSES', 'Zoe Reed'],
  ['flightStatus', 'Flight Status'],
  ['flightStatusResults&booking=ONEWAY', 'Flight status'],
  ['flightDetails&booking=LONDON', 'Ottawa to London'],
  ['airportSelection', 'Choose your departure city'],
  ['changeFlight&booking=POINTS', 'Change or cancel'],
  ['changeFlightResultsScreen&booking=RETURN', 'Select departing flight'],
  ['selectedFlights&booking=RETURN', 'Selected flights'],
  ['paymentReview&booking=UNPAID', 'Review and finalize'],
  ['paymentDetails&booking=UNPAID', 'Pay with credit card'],
  ['paymentSuccess&booking=UNPAID', 'Payment Successful'],
  ['seatSelection&booking=DOLLAR', 'Seat selection'],
  ['seatSelection&booking=KITTEN', 'Assigned seat'],
  ['customizeYourTrip&booking=COUPLE', 'Customize your trip'],
  ['bundleSelection&booking=COUPLE', 'Bundle and save'],
  ['cancellationProcessed&booking=RETURN', 'Cancellation Processed'],
  ['notificationsScreen', 'Notifications'],
  ['myAccount&member=kim@brevan.test', 'My Account'],
  ['accountInformation&member=kim@brevan.test', 'Account Information'],
  ['editAccountInformation&member=7777777777', 'Edit Account Information'],
  ['changePasswordScreen&member=kim@brevan.test', 'Change password'],
  ['accountAddress&member=kim@brevan.test', 'Address'],
  ['myAccountAddAddress&member=kim@brevan.test', 'Edit Address'],
  ['accountTravelIdentification&member=kim@brevan.test', 'Travel Identification'],
  ['addTravelId&member=kim@brevan.test', 'Add Travel Identification'],
  ['signUpCreateAccount', 'Create Account'],
  ['signUpPersonalInformation', 'Personal information'],
  ['createQuiloraAddress&country=CA', 'Address'],
  ['signUpPhoneNumber', 'Phone Number'],
  ['signUpAccountCreated&firstName=Pat&quiloraNumber=1234567890', 'Welcome Pat!'],
])('the screen %s is accessible', async (address, heading) => {
  const { page } = await openApp({ address: `?screen=${address}` });
  await page.getByRole('heading', { name: heading }).waitFor();
  await page.evaluate(CHECKER);
  expect(await findBarriers(page)).toEqual([]);
});

// The headings are listed in the order of the steps. The first step is on screen without a press,
// and each later one is reached from the step before it.
test.each([
  [
    'FAMILY',
    [
      'Passengers',
      'Personal information',
      'Contact information',
      'Passport information',
      'U.S. destination address',
    ],
  ],
  [
    'KITTEN',
    [
      'Personal information',
      'Contact information',
      'Dangerous goods',
      'Customize your trip',
      'Skip flight options',
      'Finalizing check-in',
    ],
  ],
])('the check-in of %s is accessible', async (booking, headings) => {
  const { page } = await openApp({
    address: `?screen=checkInPassengerSelection&booking=${booking}`,
    phone: { isScreenReaderOn: true },
  });
  for (const [index, heading] of headings.entries()) {
    // The lookahead rules out "Continue as guest", while "Continue" and labels that start with
    // "Finalize" match. A click fails if several buttons match.
    if (index > 0)
      await page.getByRole('button', { name: /^(Continue(?! as guest)|Finalize)/ }).click();
    await page.getByRole('heading', { name: heading }).waitFor();
    // A visible heading is not enough here: with the screen reader on, the focus must also have
    // moved to a heading.
    await waitForFocus(page, /^Heading level /);
    await page.evaluate(CHECKER);
    expect(await findBarriers(page)).toEqual([]);
  }
});

test('a screen reader starts at the title when a page comes to the front, and returns to the button that opened a dialog', async () => {
  const { page } = await openApp({
    address: '?screen=changeFlight&booking=RETURN',
    phone: { isScreenReaderOn: true },
  });
  // Uses the keyboard instead of a click, so that the button has the focus when it is pressed.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).press('Enter');
  await waitForFocus(page, /Change or cancel/);
  await press('Information');
  // The dialog puts the focus on its Close button, and closing it must return the focus to the
  // button that opened it.
  await waitForFocus(page, /^Close$/);
  await press('Close');
  await waitForFocus(page, /^Information$/);

  await page.getByRole('switch', { name: 'Change flight' }).first().press('Enter');
  await press('Continue');
  await waitForFocus(page, /Select departing flight/);
  // Going back brings the earlier page to the front again, so the focus belongs on its title and
  // not on the button pressed last.
  await press('Back');
  await waitForFocus(page, /Change or cancel/);
});

test.each([
  ['home&member=kim@brevan.test', 'bookingsbypassenger'],
  ['bookingDetails&booking=ONTIME', 'v2/booking/retrieve'],
])('the screen %s has an accessible name for its loading indicator', async (address, slow) => {
  const { page } = await openApp({ address: `?screen=${address}` });
  // The first load may be over too soon to see the indicator, so the delay is set up before a
  // reload. It holds up the requests that the screen waits for by two seconds.
  await injectFault({ path: slow, kind: 'delay', delayMs: 2000, times: 9 });
  await page.reload();
  await page.getByRole('progressbar', { name: 'Loading' }).waitFor();
});
