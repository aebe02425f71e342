/*
 * Checks the label that screen readers get at given moments, and that a card with unchanged data
 * still calls the newest callbacks. The label depends on the time left until departure, so those
 * cases set the clock. `makeCard` supplies a plain card, and each case names only what differs
 * from it.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { FlightStatus } from '@/model/enumerations';

import { makeTimeZone, makeTrip } from '../../../../tests/support/bookings';
import { MyTripsCard } from './MyTripsCard';
import type { MyTripsCardData } from './myTripsCardData';

const originTimeZone = makeTimeZone(-240);

/**
 * `card` is spread last, so a case can also remove a default, as one does with
 * `destinationAirportName: undefined`.
 */
const makeCard = (card: Partial<MyTripsCardData>): MyTripsCardData => ({
  trip: makeTrip({ originTimeZone }),
  loading: false,
  error: false,
  destinationAirportName: 'Montreal, QC',
  boardingPassAvailable: false,
  isAvailableForCheckin: false,
  isPastCutOff: false,
  ...card,
});

// Runs even after a failed case, so the fake clock cannot leak into the next test.
afterEach(() => jest.useRealTimers());

// Days are counted by the calendar: at 23:00 on May 1, a departure on the morning of May 2 is "in
// 1 day". The cases also fix the order of the badges, in which a boarding pass goes before an open
// check-in, and that before a closed one. At 08:01 the departure text is gone but the badge
// remains; at 09:01 the badge is gone too.
test.each<[now: string, Partial<MyTripsCardData>, label: string]>([
  [
    '2030-04-30T23:00-04:00',
    { status: FlightStatus.OnTime },
    'May 2, 2030, On time, Trip to Montreal, QC, Departing in 2 days',
  ],
  [
    '2030-05-01T23:00-04:00',
    { loading: true, isPastCutOff: true, isAvailableForCheckin: true },
    'Check-in open, May 2, 2030, Trip to Montreal, QC, Departing in 1 day, Loading',
  ],
  [
    '2030-05-02T07:59-04:00',
    { isAvailableForCheckin: true, boardingPassAvailable: true },
    'Boarding pass available, May 2, 2030, Trip to Montreal, QC, Departing today',
  ],
  [
    '2030-05-01T23:00-04:00',
    { status: FlightStatus.Cancelled },
    'May 2, 2030, Cancelled, Trip to Montreal, QC',
  ],
  [
    '2030-05-02T08:01-04:00',
    { isPastCutOff: true, status: FlightStatus.Delayed, destinationAirportName: undefined },
    'Check-in closed, May 2, 2030, Delayed',
  ],
  [
    '2030-05-02T09:01-04:00',
    { isPastCutOff: true, boardingPassAvailable: true, status: FlightStatus.Completed },
    'May 2, 2030, Arrived, Trip to Montreal, QC',
  ],
])('at %s, a card with %o is read out as "%s"', (now, card, label) => {
  // The clock has to be set before rendering, because the texts are worked out while the card is
  // drawn.
  jest.useFakeTimers({ now: new Date(now) });
  render(<MyTripsCard cardData={makeCard(card)} onPress={() => {}} onRefresh={() => {}} />);
  expect(screen.getByRole('button').getAttribute('aria-label')).toBe(label);
});

test('a card whose data has not changed still calls the newest callbacks', () => {
  const presses: string[] = [];
  // Both renderings get this same object, so only their callbacks differ.
  const cardData = makeCard({ error: true });
  const show = (drawing: string) => (
    <MyTripsCard
      cardData={cardData}
      onPress={() => presses.push(`opened by the ${drawing}`)}
      onRefresh={() => presses.push(`refreshed by the ${drawing}`)}
    />
  );
  const { rerender } = render(show('first'));
  rerender(show('second'));
  fireEvent.click(screen.getByRole('button', { name: 'Tap to refresh' }));
  // The label of the card ends with the error text, which tells its button from the one for
  // refreshing.
  fireEvent.click(screen.getByRole('button', { name: /cannot be accessed/ }));
  expect(presses).toEqual(['refreshed by the second', 'opened by the second']);
});
