/** @sandbox */
import { NavigationContainer, useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react';

import { loadBookingDetails } from '@/domain/bookingDetails';
import { fetchBookingRetrieve } from '@/domain/bookings';
import { openFlightResults } from '@/domain/changeFlight';
import {
  addTimespan,
  convertLocalToUtc,
  countDaysBetween,
  toUtc,
  type WallClock,
} from '@/model/dates';
import { ChangeOptionEnum, FlightDirection } from '@/model/enumerations';
import { navigationContainer, NavigationIdentifier } from '@/state';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
  resetSandbox,
} from '../../../../tests/support/airline';
import { ChangeFlightResultsModal } from './changeFlightResultsModal';
import { useChangeFlightResults } from './useChangeFlightResults';

const { BookingDetailsScreen, ChangeFlightResultsScreen } = NavigationIdentifier;
const Stack = createNativeStackNavigator();

const AVAILABILITY = 'FlightAvailability/RETURN';
const LOW_FARES = 'lowfare/RETURN';

beforeEach(resetSandbox);

/**
 * Opens the search for a flight that replaces the pressed one. `daysLater` moves the date of the replaced flight. With
 * `isWayBackChanged`, the return flight is to be replaced afterwards.
 */
async function open({
  recordLocator = 'RETURN',
  pressedTrip = 0,
  daysLater = 0,
  isWayBackChanged = false,
} = {}) {
  let screen: ReturnType<typeof useChangeFlightResults> | undefined;
  const Page = () => {
    const page = useChangeFlightResults();
    if (useIsFocused()) screen = page;
    return null;
  };
  render(
    <NavigationContainer ref={navigationContainer}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={BookingDetailsScreen}>{() => null}</Stack.Screen>
        <Stack.Screen name={ChangeFlightResultsScreen} component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const { userTrips } = await fetchBookingRetrieve(recordLocator, 'Reed');
  const selectedJourneyKey = userTrips[pressedTrip]?.journeyKey;
  const details = await loadBookingDetails(userTrips, { selectedJourneyKey });
  if (!details) throw new Error('The booking has no flights');
  const modifications = details.trips.map(({ changeFlightCard: card }, place) => ({
    direction:
      card.journeyKey === userTrips[0]?.journeyKey
        ? FlightDirection.Outbound
        : FlightDirection.Inbound,
    flight: {
      ...card,
      departureTimeEstimated: addTimespan(card.departureTimeEstimated, { days: daysLater }),
    },
    option: place === 0 || isWayBackChanged ? ChangeOptionEnum.Change : ChangeOptionEnum.NoChange,
  }));
  await act(() => openFlightResults({ booking: details.booking, modifications }));
  await waitFor(() => expect(screen?.lowFares.some(({ loading }) => loading)).toBe(false));
  return () => {
    if (!screen) throw new Error('The screen is not open');
    return screen;
  };
}

type Screen = Awaited<ReturnType<typeof open>>;

const findFare = (screen: Screen, day: WallClock) =>
  screen().lowFares.find(({ date }) => countDaysBetween(date, day) === 0);

test.each([
  ['first', -60, 'minDate'],
  ['last', 400, 'maxDate'],
] as const)(
  'if the booked flight is outside the selectable days, the %s selectable day opens',
  async (_, daysLater, limit) => {
    const screen = await open({ daysLater });
    expect(countDaysBetween(screen().day.date, screen().days[limit])).toBe(0);
  },
);

test('date and flights change together, or not at all if the request fails, and each day is loaded only once', async () => {
  const screen = await open();
  const { day } = screen();
  const nextDay = addTimespan(day.date, { days: 1 });
  await act(() => screen().onDatePress(nextDay));
  expect(screen().day.date).toEqual(nextDay);
  expect(screen().day.flights).not.toEqual(day.flights);

  await clearFaultsAndRequests();
  await act(() => screen().onDatePress(day.date));
  expect(screen().day).toBe(day);
  expect(await fetchRecordedRequests(AVAILABILITY)).toEqual([]);

  await injectFault({ path: AVAILABILITY, kind: 'malformed' });
  await act(() => screen().onDatePress(addTimespan(nextDay, { days: 1 })));
  expect(screen()).toMatchObject({ day, currentModal: null, error: expect.anything() });
  act(() => screen().onErrorClose());
  expect(screen()).toMatchObject({ day, currentModal: null, error: undefined });
  expect(navigationContainer.getCurrentRoute()?.name).toBe(ChangeFlightResultsScreen);
});

test('a new return flight can only be chosen from those that leave after the new outbound flight arrives', async () => {
  const screen = await open({ isWayBackChanged: true });
  await act(() => screen().onDatePress(addTimespan(screen().day.date, { days: 10 })));
  const wayOut = screen().day.flights[1];
  const fare = wayOut?.classicFares[0];
  if (!wayOut || !fare) throw new Error('Nothing is for sale three days after the way back');
  act(() => screen().onSelectFare(wayOut, fare));
  await waitFor(() => expect(screen().isReturn).toBe(true));

  const { days, day } = screen();
  expect(countDaysBetween(wayOut.arrivalTimeScheduled, days.minDate)).toBe(0);
  expect(day.date).toEqual(days.minDate);
  expect(day.flights.length).toBeGreaterThan(0);
  for (const { departureTimeScheduled } of day.flights) {
    expect(toUtc(departureTimeScheduled) > toUtc(wayOut.arrivalTimeScheduled)).toBe(true);
  }
});

test('with three flights, the second and the third can be replaced, one after the other', async () => {
  const screen = await open({ recordLocator: 'CIRCLE', pressedTrip: 1, isWayBackChanged: true });
  expect(screen()).toMatchObject({
    route: { departureAirportId: 'YUL', arrivalAirportId: 'YHZ' },
    isReturn: false,
    shouldChangeReturnFlight: true,
  });
  const flight = screen().day.flights[1];
  const fare = flight?.classicFares[0];
  if (!flight || !fare) throw new Error('Nothing is for sale');
  act(() => screen().onSelectFare(flight, fare));
  await waitFor(() => expect(screen().route.departureAirportId).toBe('YHZ'));
  expect(screen()).toMatchObject({ isReturn: true, shouldChangeReturnFlight: false });
});

test('before a connecting flight of a partner, only flights that arrive in time are offered, and the title leaves out the partner', async () => {
  const screen = await open({ recordLocator: 'LONDON' });
  expect(screen().route).toMatchObject({ departureCity: 'Ottawa', arrivalCity: 'Toronto' });
  const { day, days } = screen();
  const { userTrips } = await fetchBookingRetrieve('LONDON', 'Reed');
  const onward = userTrips[0]?.connectedJourneys[1]?.designator?.departure;
  expect(days.maxDate).toEqual(day.date);
  expect(day.flights.length).toBeGreaterThan(0);
  for (const { arrivalTimeScheduled } of day.flights) {
    expect(toUtc(arrivalTimeScheduled) < toUtc(convertLocalToUtc(onward))).toBe(true);
  }
});

test('a known price stays while it is loaded again, and if that fails, days without a price no longer count as loading', async () => {
  const screen = await open();
  const { date } = screen().day;
  await waitFor(() => expect(findFare(screen, date)).toHaveProperty('lowestPrice'));
  const known = findFare(screen, date);
  const unknownDay = addTimespan(date, { days: 6 });

  await injectFault({ path: LOW_FARES, kind: 'malformed' });
  let asking: Promise<void> | undefined;
  act(() => {
    asking = screen().loadFaresAround(addTimespan(date, { days: 3 }));
  });
  expect(findFare(screen, date)).toBe(known);
  expect(findFare(screen, unknownDay)).toMatchObject({ loading: true });
  await act(() => asking);
  expect(findFare(screen, date)).toBe(known);
  expect(findFare(screen, unknownDay)).toBeUndefined();
});

test('without live data, the details of a flight show its scheduled times', async () => {
  const screen = await open();
  await act(() => screen().onDatePress(addTimespan(screen().day.date, { days: 1 })));
  await injectFault({ path: 'flightinformation', kind: 'status', status: 500, times: 9 });
  await injectFault({ path: 'graph/tripInfoSimple', kind: 'status', status: 500, times: 9 });
  const [flight] = screen().day.flights;
  if (!flight) throw new Error('Nothing flies on the next day');
  await act(() => screen().openFlightDetails(flight));
  expect(screen()).toMatchObject({
    currentModal: ChangeFlightResultsModal.FlightDetails,
    openedDetails: {
      journeyLegs: [{ designator: { departure: flight.availableJourney.scheduledTimeDeparture } }],
    },
  });
});

test('the details of a flight lead to its reserve fares if it has no classic fares', async () => {
  const screen = await open();
  const [flight] = screen().day.flights;
  if (!flight) throw new Error('Nothing flies on the booked day');
  await act(() => screen().openFlightDetails({ ...flight, classicFares: [] }));
  const { openedDetails } = screen();
  act(() => openedDetails && screen().onViewFares(openedDetails));
  expect(screen()).toMatchObject({
    currentModal: ChangeFlightResultsModal.FareSheet,
    tapped: { isClassic: false },
  });
});
