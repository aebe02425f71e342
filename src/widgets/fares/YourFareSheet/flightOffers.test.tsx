import { fireEvent, render, screen } from '@testing-library/react';

import { WindowView } from '@/components';
import { convertLocalToUtc } from '@/model/dates';
import type { AvailableFlight, ChangeFlightFare, LowestFare } from '@/model/records';
import { noop } from '@/model/utilities';

import { ChangeFlightCardView } from '../../flights/ChangeFlightCardView';
import { YourFareSheet } from '.';

const makeFare = (
  productClass: string,
  parts: Partial<ChangeFlightFare> = {},
): ChangeFlightFare => ({
  productClass,
  productIdentifier: '',
  totalAmount: 88.5,
  availableFareCharges: [],
  ...parts,
});

const LOWEST: LowestFare = {
  isPurchased: false,
  isRebooked: false,
  isUnavailable: false,
  fareUnavailableMessageId: 'changeFlightCard.modal.fareUnavailable.originalClass.message',
};

const makeFlight = (parts: Partial<AvailableFlight> = {}): AvailableFlight => ({
  journeySellKey: '',
  isConnecting: false,
  flightIds: ['QB124'],
  departureAirportId: 'YTZ',
  departureTimeScheduled: convertLocalToUtc('2030-03-05T20:30'),
  departureTimeActual: convertLocalToUtc('2030-03-05T20:30'),
  arrivalAirportId: 'YHZ',
  arrivalTimeScheduled: convertLocalToUtc('2030-03-05T23:40'),
  arrivalTimeActual: convertLocalToUtc('2030-03-05T23:40'),
  stopsCount: 0,
  duration: { days: 0, hours: 2, minutes: 10 },
  isPurchased: false,
  isRebooked: false,
  isMixedFares: false,
  isIROPDowngrade: false,
  lowestClassicFare: LOWEST,
  lowestReserveFare: LOWEST,
  classicFares: [],
  reserveFares: [],
  currencyCode: 'CAD',
  availableJourney: { departureStationAmenity: {}, fares: [], segments: [] },
  ...parts,
});

test('a flight on offer is told in one sentence, with its current times as revised', () => {
  const flight = makeFlight({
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
    '2 hours, 10 minutes., non-stop',
    'Arrives, Y H Z. Revised arrival time: 12:25am. Next Day Original arrival time: 11:40pm.',
  ].join(', ');
  const seen = screen.getByLabelText(sentence).textContent;
  expect(seen.match(/\d+:\d\d[ap]m(?: \+\d)?/g)).toEqual([
    '9:15pm',
    '8:30pm',
    '12:25am +1',
    '11:40pm',
  ]);
});

test.each<[string, Partial<LowestFare>]>([
  ['BrevanClassic, From $1,234', { startingPrice: 1234.4 }],
  ['BrevanClassic, From $0', { startingPrice: 0 }],
  ['BrevanClassic, Sold out', {}],
  ['BrevanClassic, Purchased', { startingPrice: 0, isPurchased: true }],
  ['Mixed Fares, Rebooked', { isRebooked: true, isUnavailable: true }],
  ['BrevanClassic, Unavailable', { startingPrice: 0, isUnavailable: true }],
])('a fare category reads "%s"', (name, fare) => {
  const flight = makeFlight({ isMixedFares: true, lowestClassicFare: { ...LOWEST, ...fare } });
  const onFareTap = jest.fn();
  render(<ChangeFlightCardView flight={flight} viewFlightDetails={noop} onFareTap={onFareTap} />);
  fireEvent.click(screen.getByRole('button', { name }));
  expect(onFareTap).toHaveBeenCalledWith(true);
});

const onSelectFare = jest.fn();

const openSheet = (flight: AvailableFlight) =>
  render(
    <YourFareSheet
      flight={flight}
      isBrevanClassicTapped
      shouldChangeReturnFlight={false}
      isAdditionalChargesApplicable={false}
      onClose={noop}
      onViewFlightDetails={noop}
      onSelectFare={onSelectFare}
    />,
    { wrapper: WindowView },
  );

const isReady = () => !screen.getByRole('button', { name: 'OK' }).hasAttribute('disabled');

test.each<[string, Partial<AvailableFlight>, title: string, ready: boolean]>([
  ['several fares', { classicFares: [makeFare('FI'), makeFare('FL')] }, 'Select your fare', false],
  [
    'the own fare among others',
    { classicFares: [makeFare('FI', { isPurchasedFare: true }), makeFare('FL')] },
    'Select your fare',
    false,
  ],
  [
    'only the own fare',
    { classicFares: [makeFare('FI', { isPurchasedFare: true })] },
    'Review your fare',
    true,
  ],
  [
    'only the own fare, one of several',
    { classicFares: [makeFare('FI', { isRebookedFare: true })], isMixedFares: true },
    'Review your fares',
    true,
  ],
  [
    'only another fare than the own one',
    { classicFares: [makeFare('FL')], isPurchased: true },
    'Select your fare',
    false,
  ],
  ['no fare', {}, 'Select your fare', false],
])('with %s', (_what, parts, title, ready) => {
  openSheet(makeFlight(parts));
  screen.getByRole('dialog', { name: title });
  expect(isReady()).toBe(ready);
});

test('each fare category keeps its own choice', () => {
  const flexible = makeFare('FL');
  openSheet(
    makeFlight({
      classicFares: [makeFare('FI', { isPurchasedFare: true }), flexible],
      reserveFares: [makeFare('NV'), makeFare('UL')],
    }),
  );
  const getStates = () =>
    screen.getAllByRole('radio').map(card => card.getAttribute('aria-checked'));
  fireEvent.click(screen.getByRole('radio', { name: /^Standard Fare, Purchased/ }));
  expect(isReady()).toBe(false);
  fireEvent.click(screen.getByRole('radio', { name: /^Flexible Fare, \$89 CAD/ }));
  expect(getStates()).toEqual(['false', 'true']);

  fireEvent.click(screen.getByRole('switch', { name: 'BrevanReserve' }));
  expect([...getStates(), isReady()]).toEqual(['false', 'false', false]);

  fireEvent.click(screen.getByRole('switch', { name: 'BrevanClassic' }));
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  expect(onSelectFare.mock.calls).toEqual([[flexible]]);
});

test('a fare is told with what it includes', () => {
  openSheet(makeFlight({ classicFares: [makeFare('BS')] }));
  const parts = [
    'Basic Fare, $89 CAD',
    'Seat choice - from $12, For a fee',
    'Carry-on bag, Not included',
    'Checked bags - from $27.50, For a fee',
    'Changes not permitted, Not included',
  ];
  screen.getByRole('radio', { name: parts.join('. ') });
});

test('after a downgrade the classic fares come with an explanation', () => {
  const reaccommodation = makeFare('NV', { productIdentifier: 'Reaccommodation' });
  openSheet(
    makeFlight({
      isIROPDowngrade: true,
      classicFares: [reaccommodation],
      reserveFares: [makeFare('NV')],
    }),
  );
  screen.getByText(/^Due to a lack of BrevanReserve seat availability, you will be/);
  screen.getByRole('radio', { name: /^Re-Accommodation Fare/ });
  fireEvent.click(screen.getByRole('switch', { name: 'BrevanReserve' }));
  screen.getByText(/^Prices shown on this page/);
});
