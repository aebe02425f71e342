/*
 * Tests the card of a flight on offer and the sheet in which its fare is chosen, mostly through
 * the names and states that a screen reader gets. Flights and fares come from the support helpers,
 * and each case overrides only what it is about. The tests of the sheet go through openSheet and
 * share two mock callbacks.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { WindowView } from '@/components';
import { convertLocalToUtc } from '@/model/dates';
import type { AvailableFlight, LowestFare } from '@/model/records';
import { noop } from '@/model/utilities';

import { LOWEST_FARE, makeAvailableFlight, makeFare } from '../../../../tests/support/flightOffers';
import { ChangeFlightCardView } from '../../flights/ChangeFlightCardView';
import { type FaresInSheet, YourFareSheet } from '.';

// The actual times are read as the revised ones. The arrival falls on the next day, which the
// label says in words and the visible text marks with +1.
test('a flight on offer is read out in one sentence, with its current times as revised times', () => {
  const flight = makeAvailableFlight({
    flightIds: ['QB124', 'QB2205'],
    departureTimeActual: convertLocalToUtc('2030-03-05T21:15'),
    arrivalTimeActual: convertLocalToUtc('2030-03-06T00:25'),
    isPurchased: true,
  });
  render(<ChangeFlightCardView flight={flight} viewFlightDetails={noop} onFareTap={noop} />);
  const sentence = [
    'Flights QB124, QB2205',
    'Flight status: Purchased',
    'Departs, Y T Z. Revised departing time: 9:15pm. Original departing time: 8:30pm.',
    '2 hours, 10 minutes., non\u2011stop',
    'Arrives, Y H Z. Revised arrival time: 12:25am. Next Day Original arrival time: 11:40pm.',
  ].join(', ');
  // Finding the element checks the whole label. The visible text is then searched for times only,
  // to check that the revised time comes before the original.
  const seen = screen.getByLabelText(sentence).textContent;
  expect(seen.match(/\d+:\d\d[ap]m(?: \+\d)?/g)).toEqual([
    '9:15pm',
    '8:30pm',
    '12:25am +1',
    '11:40pm',
  ]);
});

// The rows show which state wins. A price of 0 is a real price and gives "From $0", and only a
// missing one means sold out. Purchased hides the price, and rebooked hides unavailable. An
// unavailable fare keeps a price of 120 in its name but drops a price of 0.
test.each<[string, Partial<LowestFare>]>([
  ['BrevanClassic, From $1,234', { startingPrice: 1234.4 }],
  ['BrevanClassic, From $0', { startingPrice: 0 }],
  ['BrevanClassic, Sold out', {}],
  ['BrevanClassic, Purchased', { startingPrice: 0, isPurchased: true }],
  ['Mixed Fares, Rebooked', { isRebooked: true, isUnavailable: true }],
  ['BrevanClassic, Unavailable', { startingPrice: 0, isUnavailable: true }],
  ['BrevanReserve, From $120, Unavailable', { startingPrice: 120, isUnavailable: true }],
])('a fare category is read out as "%s"', (name, fare) => {
  // Both categories get the same fare, so the category in the name decides which button is found.
  const flight = makeAvailableFlight({
    isMixedFares: true,
    lowestClassicFare: { ...LOWEST_FARE, ...fare },
    lowestReserveFare: { ...LOWEST_FARE, ...fare },
  });
  const onFareTap = jest.fn();
  render(<ChangeFlightCardView flight={flight} viewFlightDetails={noop} onFareTap={onFareTap} />);
  fireEvent.click(screen.getByRole('button', { name }));
  // The callback gets true for BrevanClassic. The button named "Mixed Fares" counts as
  // BrevanClassic here.
  expect(onFareTap).toHaveBeenCalledWith(!name.startsWith('BrevanReserve'));
});

const CLASSIC: FaresInSheet = { isClassic: true };

/**
 * Shared by all tests below. The test on separate choices compares the full list of calls, so
 * pressing OK in another test could add to it unless the mocks are cleared in between.
 */
const onSelectFare = jest.fn();
const onViewFlightDetails = jest.fn();

/**
 * Takes the same object that onViewFlightDetails receives, so a test can feed the reported state
 * straight back in.
 */
const openSheet = (flight: AvailableFlight, { isClassic, chosenFares }: FaresInSheet = CLASSIC) =>
  render(
    <YourFareSheet
      flight={flight}
      isBrevanClassicTapped={isClassic}
      chosenFares={chosenFares}
      shouldChangeReturnFlight={false}
      isAdditionalChargesApplicable={false}
      onClose={noop}
      onViewFlightDetails={onViewFlightDetails}
      onSelectFare={onSelectFare}
    />,
    { wrapper: WindowView },
  );

/**
 * The button is called OK because openSheet sets shouldChangeReturnFlight to false. With true it
 * has another text and would not be found.
 */
const isReady = () => !screen.getByRole('button', { name: 'OK' }).hasAttribute('disabled');

// The sheet is ready at once only if its single fare is marked as purchased or rebooked. The
// isPurchased flag of the flight is not enough, as the fourth row shows.
test.each<[string, Partial<AvailableFlight>, title: string, ready: boolean]>([
  ['several fares', { classicFares: [makeFare('FI'), makeFare('FL')] }, 'Select your fare', false],
  [
    "the traveller's fare among others",
    { classicFares: [makeFare('FI', { isPurchasedFare: true }), makeFare('FL')] },
    'Select your fare',
    false,
  ],
  [
    "only the traveller's fare",
    { classicFares: [makeFare('FI', { isPurchasedFare: true })] },
    'Review your fare',
    true,
  ],
  [
    "only the traveller's fare, on a trip with mixed fares",
    { classicFares: [makeFare('FI', { isRebookedFare: true })], isMixedFares: true },
    'Review your fares',
    true,
  ],
  [
    'only a fare that the traveller does not have',
    { classicFares: [makeFare('FL')], isPurchased: true },
    'Select your fare',
    false,
  ],
  ['no fare', {}, 'Select your fare', false],
])('with %s, the sheet has the right title and button', (_what, parts, title, ready) => {
  openSheet(makeAvailableFlight(parts));
  screen.getByRole('dialog', { name: title });
  expect(isReady()).toBe(ready);
});

// Goes to the other category and back, then confirms without another tap. The Flexible fare can
// only be reported if its choice outlived the switch.
test('each fare category keeps its own choice', () => {
  const flexible = makeFare('FL');
  openSheet(
    makeAvailableFlight({
      classicFares: [makeFare('FI', { isPurchasedFare: true }), flexible],
      reserveFares: [makeFare('NV'), makeFare('UL')],
    }),
  );
  const getStates = () =>
    screen.getAllByRole('radio').map(card => card.getAttribute('aria-checked'));
  fireEvent.click(screen.getByRole('radio', { name: /^Standard Fare, Purchased/ }));
  // The fare that the traveller already has does not count as a new choice while another one is
  // offered.
  expect(isReady()).toBe(false);
  fireEvent.click(screen.getByRole('radio', { name: /^Flexible Fare, \$89 CAD/ }));
  expect(getStates()).toEqual(['false', 'true']);

  fireEvent.click(screen.getByRole('switch', { name: 'BrevanReserve' }));
  // Neither reserve card is marked and the button is off, so the choice made under BrevanClassic
  // does not leak into this category.
  expect([...getStates(), isReady()]).toEqual(['false', 'false', false]);

  fireEvent.click(screen.getByRole('switch', { name: 'BrevanClassic' }));
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  // Compares the whole list, so the fare must be reported exactly once.
  expect(onSelectFare.mock.calls).toEqual([[flexible]]);
});

test('after the flight details, the sheet opens again as it was', () => {
  const flight = makeAvailableFlight({
    classicFares: [makeFare('FI')],
    reserveFares: [makeFare('NV'), makeFare('UL')],
  });
  const { unmount } = openSheet(flight);
  fireEvent.click(screen.getByRole('switch', { name: 'BrevanReserve' }));
  fireEvent.click(screen.getByRole('radio', { name: /^Pinnar Fare/ }));
  fireEvent.click(screen.getByRole('button', { name: 'Flight Details' }));
  // Unmounting discards the state of the sheet. What the second opening shows can only come from
  // the object that was reported.
  unmount();

  // The flight has to be the same object as before, because a card is marked as selected by
  // identity.
  openSheet(flight, onViewFlightDetails.mock.lastCall[0]);
  screen.getByRole('radio', { name: /^Pinnar Fare/, checked: true });
  expect(isReady()).toBe(true);
});

test('a fare is read out with what it includes', () => {
  openSheet(makeAvailableFlight({ classicFares: [makeFare('BS')] }));
  const parts = [
    'Basic Fare, $89 CAD',
    'Seat choice - from $12, For a fee',
    'Carry-on bag, Not included',
    'Checked bags - from $27.50, For a fee',
    'Changes not permitted, Not included',
  ];
  // A string has to match the full name, so a missing, extra or reordered part fails the test.
  screen.getByRole('radio', { name: parts.join('. ') });
});

// The fare has the product class of a reserve fare but is listed under BrevanClassic. Its product
// identifier makes it a Re-Accommodation fare.
test('after a downgrade, the BrevanClassic fares are shown with an explanation', () => {
  const reaccommodation = makeFare('NV', { productIdentifier: 'Reaccommodation' });
  openSheet(
    makeAvailableFlight({
      isIROPDowngrade: true,
      classicFares: [reaccommodation],
      reserveFares: [makeFare('NV')],
    }),
  );
  screen.getByText(/^Due to a lack of BrevanReserve seat availability, you will be/);
  screen.getByRole('radio', { name: /^Re-Accommodation Fare/ });
  // The explanation belongs to the BrevanClassic tab. The other tab keeps the usual message about
  // prices.
  fireEvent.click(screen.getByRole('switch', { name: 'BrevanReserve' }));
  screen.getByText(/^Prices shown on this page/);
});
