/** @sandbox */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';

import { loadBookingDetails } from '@/domain/bookingDetails';
import {
  commitBooking,
  fetchBookingRetrieve,
  fetchBookingRetrieveAsBooking,
  withExpectedBooking,
} from '@/domain/bookings';
import { changeFlights, loadDayOfFlights, openSelectedFlights } from '@/domain/changeFlight';
import {
  addDaysToDate,
  addTimespan,
  DateFormatVariant,
  formatIsoDay,
  getFormattedDate,
} from '@/model/dates';
import { ChangeOptionEnum, FlightDirection, FlightStatus } from '@/model/enumerations';
import type { Booking, ChangeFlightCardModel, FlightModification } from '@/model/records';
import { flightsChanged, navigationContainer, NavigationIdentifier, reduxStore } from '@/state';

import { resetSandbox } from '../../../../tests/support/airline';
import { makeBooking, makeJourney, makeSegment } from '../../../../tests/support/bookings';
import { SelectedFlightsModal } from './selectedFlightsModal';
import { useSelectedFlightsScreen } from './useSelectedFlightsScreen';

const { NoChange, Change, Cancel } = ChangeOptionEnum;
const { OnTime, Completed, Pending, Cancelling } = FlightStatus;
const { BookingDetailsScreen, PaymentReviewScreen, SelectedFlightsScreen } = NavigationIdentifier;
const Stack = createNativeStackNavigator();

beforeEach(resetSandbox);

/** Changes the upcoming flights of a booking. On the new flights, `soldSeats` are taken by other passengers. */
async function change(
  recordLocator: string,
  options: readonly ChangeOptionEnum[],
  { soldSeats = [] as readonly string[], daysLater = 1 } = {},
): Promise<Booking> {
  const { userTrips } = await fetchBookingRetrieve(recordLocator, 'Reed');
  const details = await loadBookingDetails(userTrips);
  if (!details?.businessRules) throw new Error(`${recordLocator} has no flights`);
  const { booking, trips, businessRules } = details;

  async function choose(direction: FlightDirection, flight: ChangeFlightCardModel) {
    const date = addTimespan(flight.departureTimeEstimated, { days: daysLater });
    const search = { booking, businessRules, direction, flight };
    const { flights } = await loadDayOfFlights(search, date);
    const offer = flights.find(({ classicFares }) => classicFares.length > 0);
    const fare = offer?.classicFares[0];
    if (!offer || !fare) throw new Error('Nothing is for sale on that day');
    const day = getFormattedDate(date, DateFormatVariant.ISO8601ShortDate);
    await fetch(`${airline}/control/flights/${offer.flightIds[0]}`, {
      method: 'POST',
      body: JSON.stringify({ date: day, soldSeats }),
    });
    return { flight: offer, fare };
  }

  const modifications = trips.map(async ({ changeFlightCard: flight }, place) => {
    const isFirst = flight.journeyKey === booking.journeys[0]?.journeyKey;
    const direction = isFirst ? FlightDirection.Outbound : FlightDirection.Inbound;
    const option = options[place] ?? NoChange;
    const chosen = option === Change ? await choose(direction, flight) : undefined;
    return { direction, flight, option, chosen } satisfies FlightModification;
  });
  return changeFlights(booking, await Promise.all(modifications));
}

async function open(booking: Booking) {
  let screen: ReturnType<typeof useSelectedFlightsScreen> | undefined;
  const Page = () => {
    screen = useSelectedFlightsScreen();
    return null;
  };
  render(
    <NavigationContainer ref={navigationContainer}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={BookingDetailsScreen}>{() => null}</Stack.Screen>
        <Stack.Screen name={SelectedFlightsScreen} component={Page} />
        <Stack.Screen name={PaymentReviewScreen}>{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => openSelectedFlights(booking));
  return () => {
    if (!screen) throw new Error('The screen is not open');
    return screen;
  };
}

type Screen = Awaited<ReturnType<typeof open>>;

/** The outbound and the return flight. */
async function readFlights(getScreen: Screen) {
  await act(() => getScreen().selectReturn(false));
  const departure = getScreen().flight;
  await act(() => getScreen().selectReturn(true));
  return [departure, getScreen().flight];
}

test.each([
  ['one is changed', 'RETURN', [NoChange, Change], [OnTime, Pending]],
  ['one is cancelled and one is changed', 'RETURN', [Cancel, Change], [Cancelling, Pending]],
  [
    'the return flight is changed after the outbound one was flown',
    'MIDWAY',
    [Change],
    [Completed, Pending],
  ],
])(
  'both flights are shown with their status if %s',
  async (_what, recordLocator, options, statuses) => {
    const flights = await readFlights(await open(await change(recordLocator, options)));
    expect(flights.map(flight => flight?.status)).toEqual(statuses);
  },
);

test('after a declined card, the new flights are saved, but still shown as pending', async () => {
  const booking = await change('DOLLAR', [NoChange, Change]);
  const saved = await withExpectedBooking(booking, () => commitBooking(booking.recordLocator));
  const flights = await readFlights(await open(saved ?? booking));
  expect(saved?.journeys[1]?.segments[0]?.isConfirming).toBe(false);
  expect(flights.map(flight => flight?.status)).toEqual([OnTime, Pending]);
});

test('if a journey in the middle is changed, it is shown instead of the outbound one', async () => {
  const makeFlight = (day: number, origin: string, destination: string, isConfirming = false) => {
    const date = formatIsoDay(addDaysToDate(new Date(), day));
    const [departure, arrival] = [`${date}T08:00:00`, `${date}T10:00:00`];
    const designator = { origin, destination, departure, arrival };
    const identifier = { carrierCode: 'QB', identifier: `${day}` };
    const segments = [makeSegment({ designator, identifier, isConfirming })];
    return makeJourney({ journeyKey: `${origin} ${day}`, designator, segments });
  };
  const out = makeFlight(1, 'YYZ', 'YUL');
  const onwards = makeFlight(2, 'YUL', 'YHZ');
  const back = makeFlight(5, 'YHZ', 'YYZ');
  const originalBooking = makeBooking({ journeys: [out, onwards, back] });
  const changeOptionSelection = { 'YUL 2': Change, 'YHZ 5': NoChange };
  reduxStore.dispatch(
    flightsChanged({ originalBooking, changeOptionSelection, isDisrupted: false }),
  );
  const journeys = [out, makeFlight(3, 'YUL', 'YHZ', true), back];

  const flights = await readFlights(await open(makeBooking({ journeys })));
  expect(flights).toMatchObject([
    { journeyKey: 'YUL 3', status: Pending },
    { journeyKey: 'YHZ 5', status: OnTime },
  ]);
});

test.each([
  ['is no credit if the seat is free on the new flight', [NoChange, Change], [], undefined],
  ['is a credit if the seat is taken on the new flight', [NoChange, Change], ['12D'], 15.82],
  [
    'is a credit if the seat is taken and the other flight is cancelled',
    [Cancel, Change],
    ['12D'],
    15.82,
  ],
])('the price of a seat %s', async (_what, options, sold, credit) => {
  const getScreen = await open(await change('DOLLAR', options, { soldSeats: sold }));
  expect(getScreen().seatCredit).toEqual(credit && expect.closeTo(credit));
  expect(getScreen().currentModal).toBe(credit ? SelectedFlightsModal.SeatUnavailable : null);
});

test.each([
  ['of a standard fare', 'ONEWAY', 1, true],
  ['of a flexible fare', 'RETURN', 1, false],
  ['while a storm is coming', 'STORMY', 1, false],
  ['to a day long after the storm', 'STORMY', 9, true],
  ['after a cancellation by the airline', 'CANCEL', 1, false],
])(
  'the traveller sees whether a change %s costs a fee',
  async (_which, recordLocator, daysLater, isTold) => {
    const getScreen = await open(await change(recordLocator, [Change], { daysLater }));
    expect(getScreen()).toMatchObject({ hasChangeFee: isTold, flight: { status: Pending } });
  },
);

test.each([
  ['another booking', () => fetchBookingRetrieveAsBooking('DOLLAR', 'Reed')],
  ['the same booking', () => fetchBookingRetrieveAsBooking('RETURN', 'Reed')],
])(
  'if %s was retrieved meanwhile, the lost change is reported and cannot be paid',
  async (_what, meanwhile) => {
    const getScreen = await open(await change('RETURN', [NoChange, Change]));
    await meanwhile();
    await act(() => getScreen().onReview());
    expect(navigationContainer.getCurrentRoute()?.name).toBe(SelectedFlightsScreen);
    expect(getScreen().currentModal).toBe(SelectedFlightsModal.ChangesLost);
    await act(() => getScreen().leave());
    expect(navigationContainer.getCurrentRoute()?.name).toBe(BookingDetailsScreen);
  },
);
