/** @sandbox */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react';

import { Cache, CacheWriteMode } from '@/cache';
import { GetBookings, graphClient } from '@/graphql';
import { ChangeOptionEnum } from '@/model/enumerations';
import { sleep } from '@/model/utilities';
import { keychain } from '@/platform/keychain';
import { permissions } from '@/platform/permissions';
import { phone } from '@/platform/phone.web';
import { settings } from '@/platform/settings';
import {
  getLoyaltyUserByNumberOrEmailQuery,
  preferenceCentreEndpoints,
  updateDeviceCustomerNumberPreferenceQuery,
} from '@/services/airline';
import { getIdentityAccessTokenQuery } from '@/services/identity';
import { navitaireApi } from '@/services/reservations';
import {
  clearLeftoverCredentials,
  getCachedUserToken,
  getNewUserToken,
  signInUser,
} from '@/services/session';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  holdResponse,
  injectFault,
  waitUntilRequested,
} from '../../tests/support/airline';
import { makeBooking, makePassenger } from '../../tests/support/bookings';
import { callEndpoint } from '../../tests/support/callEndpoint';
import { countTrips, endTokenAtAirline, storeTrip } from '../../tests/support/session';
import { endSession, TaskStatus } from './authentication/authenticationSlice';
import { flightsChanged } from './changeFlight/changeFlightSlice';
import { checkInPrepared, tripsChanged } from './checkIn/checkInSlice';
import { NavigationIdentifier } from './navigation/navigationIdentifier';
import { navigationContainer } from './navigation/navigator';
import { ROUTE_PARAMS_KEY } from './navigation/routeParamsKey';
import { reduxStore } from './store';

const TOM = { username: 'tom@brevan.test', password: 'Brevan123' };
const CUSTOMER_NUMBER = '2222222222';
const TOKEN = 'v2/token';
const BOOKING = 'graph/GetBooking';

const readBooking = () =>
  graphClient.query({
    query: GetBookings,
    variables: { recordLocator: 'RETURN', firstName: 'Tom', lastName: 'Reed' },
    fetchPolicy: 'no-cache',
  });

const { endpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    getRole: build.query<unknown, void>({ query: () => ({ url: 'v1/user/impersonate' }) }),
  }),
});
const readRole = () => reduxStore.dispatch(endpoints.getRole.initiate()).unwrap();

const getState = () => reduxStore.getState().authenticationState;

const storeMember = (customerNumber = CUSTOMER_NUMBER) =>
  Cache.beginLoad().write(transaction => {
    const member = { customerNumber, programs: [], addresses: [], lastModified: 0 };
    transaction.create('CacheNavitaireUser', member, CacheWriteMode.LOOSE);
  });
const countMembers = async () => (await Cache.objects('CacheNavitaireUser')).length;

beforeEach(clearFaultsAndRequests);

test('when the app starts, a member stays signed in during an outage, but not if the credentials are refused', async () => {
  phone.credentials = { ...TOM, password: 'outdated' };
  await storeMember();

  const gateway = { status: 403, body: { message: 'Forbidden' } };
  await injectFault({ path: TOKEN, kind: 'cut' });
  await expect(readBooking()).rejects.toThrow('TypeError');
  await injectFault({ path: TOKEN, kind: 'status', ...gateway });
  await expect(readBooking()).rejects.toThrow('Forbidden');
  expect(phone.credentials).not.toBeNull();
  expect(await countMembers()).toBe(1);

  await expect(readBooking()).rejects.toThrow('Credentials');
  expect(phone.credentials).toBeNull();
  expect(await countMembers()).toBe(0);

  await readBooking();
  expect(getState().token?.type).toBe('anonymous');
});

test('a member whose credentials are refused stays in the open tab, whose parameters are cleared', async () => {
  const { BottomTabs, BookingDetailsScreen, MyTripsTabScreen, WelcomeScreen } =
    NavigationIdentifier;
  const Stack = createNativeStackNavigator();
  const Page = () => null;
  const Tabs = () => (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={NavigationIdentifier.HomeTabScreen} component={Page} />
      <Stack.Screen name={MyTripsTabScreen} component={Page} />
    </Stack.Navigator>
  );
  render(
    <NavigationContainer ref={navigationContainer}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={WelcomeScreen} component={Page} />
        <Stack.Screen name={BottomTabs} component={Tabs} />
        <Stack.Screen name={BookingDetailsScreen} component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const refuseCredentials = async () => {
    await signInUser(TOM);
    phone.credentials = { ...TOM, password: 'outdated' };
    await act(() => expect(getNewUserToken()).rejects.toThrow('Credentials'));
  };
  await refuseCredentials();
  expect(navigationContainer.getCurrentRoute()?.name).toBe(WelcomeScreen);

  const given = {
    screen: MyTripsTabScreen,
    params: { [ROUTE_PARAMS_KEY]: { retrievedTrips: [] } },
  };
  act(() => navigationContainer.navigate(BottomTabs, given));
  act(() => navigationContainer.navigate(BookingDetailsScreen));
  await refuseCredentials();
  expect(navigationContainer.getRootState()?.routes).toHaveLength(1);
  const { name, params } = navigationContainer.getCurrentRoute() ?? {};
  expect([name, params]).toEqual([MyTripsTabScreen, undefined]);
  expect(phone.alerts).not.toEqual([]);
});

test('while the stored data cannot be opened, a member is a guest, and the credentials are kept', async () => {
  phone.credentials = TOM;
  jest.spyOn(Cache, 'hasFile').mockResolvedValueOnce(false);
  await clearLeftoverCredentials();
  expect((await getNewUserToken()).type).toBe('anonymous');
  expect(phone.credentials).toEqual(TOM);

  await clearLeftoverCredentials();
  expect(phone.credentials).toBeNull();
});

test('a member whose credentials were lost by the phone becomes a guest, and keeps the trips', async () => {
  await signInUser(TOM);
  await storeMember();
  await storeTrip();
  phone.credentials = null;
  await endTokenAtAirline();

  await readBooking();
  expect(getState().token?.type).toBe('anonymous');
  expect(await countMembers()).toBe(0);
  expect(await countTrips()).toBe(1);
});

describe('when a token has timed out', () => {
  beforeEach(async () => {
    await signInUser(TOM);
    await endTokenAtAirline();
    await clearFaultsAndRequests();
  });

  test('concurrent requests share one new token', async () => {
    await Promise.all([readBooking(), readRole()]);
    expect(await fetchRecordedRequests(TOKEN)).toHaveLength(1);
    expect(getState().token?.type).toBe('user');
  });

  test('requests during a sign-out get the new token of a guest', async () => {
    await injectFault({ path: BOOKING, kind: 'delay', delayMs: 100 });
    await injectFault({ path: 'v1/token', kind: 'delay', delayMs: 300 });
    const readBefore = readBooking();
    await waitUntilRequested(BOOKING);
    const end = reduxStore.dispatch(endSession());
    await waitUntilRequested('v1/token');
    await Promise.all([readBefore, readBooking(), end]);

    expect(await fetchRecordedRequests(TOKEN)).toHaveLength(1);
    const anonymous = getState().token?.token;
    const tokens = (await fetchRecordedRequests(BOOKING)).map(({ token }) => token);
    expect(tokens.slice(1)).toEqual([anonymous, anonymous]);
  });

  test('a renewed token is not used if the member has signed out meanwhile', async () => {
    const release = await holdResponse(TOKEN);
    const read = readBooking();
    await waitUntilRequested(TOKEN);
    await reduxStore.dispatch(endSession());
    await release();
    await read;
    expect(phone.credentials).toBeNull();
    expect(getState()).toMatchObject({ token: { type: 'anonymous' }, status: TaskStatus.IDLE });
    expect((await fetchRecordedRequests(BOOKING)).at(-1)?.token).toBe(getState().token?.token);
  });

  test('a read is sent again with the token of a member who has signed in meanwhile', async () => {
    const release = await holdResponse(BOOKING);
    const read = readBooking();
    await waitUntilRequested(BOOKING);
    await signInUser(TOM);
    await release();
    await read;
    expect(await fetchRecordedRequests(TOKEN)).toHaveLength(1);
    expect((await fetchRecordedRequests(BOOKING)).at(-1)?.token).toBe(getState().token?.token);
  });
});

describe('a sign-out of a member who gets notifications', () => {
  beforeEach(async () => {
    const deviceRegisterID = phone.pushToken;
    await signInUser(TOM);
    await storeMember();
    await permissions.requestNotifications();
    await registerDevice(deviceRegisterID);
    const device = { customerNumber: CUSTOMER_NUMBER, deviceRegisterID, activeFlag: true };
    await reduxStore.dispatch(updateDeviceCustomerNumberPreferenceQuery(device));
    await clearFaultsAndRequests();
  });

  const listRequests = async () =>
    (await fetchRecordedRequests()).map(
      ({ method, path }) => `${method} ${path.split('/').at(-1)}`,
    );

  test('unregisters the phone and ends the token', async () => {
    await reduxStore.dispatch(endSession());
    expect(await listRequests()).toEqual([
      'GET Devices',
      'POST Devices',
      'DELETE token',
      'POST token',
    ]);
    expect((await fetchRecordedRequests('Devices'))[1]?.body).toMatchObject({ activeFlag: false });
  });

  const { getDeviceCustomerNumberPreferences: listDevices } = preferenceCentreEndpoints;

  test.each(['GET', 'POST'])('retries once if %s Devices gets no response', async method => {
    await injectFault({ path: 'Devices', method, kind: 'cut' });
    await reduxStore.dispatch(endSession());
    expect(await callEndpoint(listDevices, CUSTOMER_NUMBER)).toMatchObject([{ activeFlag: false }]);
  });

  test('unregisters the phone as soon as a lost network is back', async () => {
    phone.network = 'offline';
    await injectFault({ path: 'Devices', kind: 'cut', times: 2 });
    await reduxStore.dispatch(endSession());
    await waitUntilRequested('Devices');
    await sleep(100);
    await clearFaultsAndRequests();
    phone.network = 'online';
    await waitFor(async () =>
      expect(await callEndpoint(listDevices, CUSTOMER_NUMBER)).toMatchObject([
        { activeFlag: false },
      ]),
    );
  });

  test('clears the phone at once, and waits at most ten seconds for the airline', async () => {
    await injectFault({ path: '*', kind: 'delay', delayMs: 60_000, times: 9 });
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'Date'] });
    const end = reduxStore.dispatch(endSession());
    await waitUntilRequested('Devices');
    expect(phone.credentials).toBeNull();
    expect(await countMembers()).toBe(0);

    jest.advanceTimersByTime(10_000);
    jest.useRealTimers();
    await end;
    expect(await listRequests()).toEqual(['GET Devices']);
  });

  test.each([
    ['the same member', CUSTOMER_NUMBER, 1],
    ['another member', '3333333333', 2],
  ])('does not affect %s who signs in before it has ended', async (_who, customerNumber, calls) => {
    const release = await holdResponse('Devices');
    const oldToken = getState().token?.token;
    const end = reduxStore.dispatch(endSession());
    await waitUntilRequested('Devices');
    await signInUser(TOM);
    await storeMember(customerNumber);
    const token = getState().token;
    await release();
    await end;

    expect(await fetchRecordedRequests('Devices')).toHaveLength(calls);
    expect((await fetchRecordedRequests('v1/token')).map(request => request.token)).toEqual([
      oldToken,
    ]);
    expect(getState().token).toBe(token);
    expect(phone.credentials).toEqual(TOM);
  });
});

async function registerDevice(deviceRegisterId: string) {
  const { url, apiKey } = settings.services.preferenceCentre;
  const { data } = await reduxStore.dispatch(getIdentityAccessTokenQuery('identity'));
  await fetch(`${url}/Preferences/Devices`, {
    method: 'POST',
    headers: { 'x-api-key': apiKey, authorization: `Bearer ${data?.token}` },
    body: JSON.stringify({ deviceRegisterId, osLanguage: 'en', culture: 'en-CA' }),
  });
}

test('no data of a traveller stays in memory after a sign-out', async () => {
  const { dispatch } = reduxStore;
  const flows = () => {
    const { checkInState, changeFlightState } = reduxStore.getState();
    return { checkInState, changeFlightState };
  };
  const initial = flows();
  await signInUser(TOM);
  await dispatch(getLoyaltyUserByNumberOrEmailQuery(TOM.username));
  await sleep(600); // the store registers subscriptions half a second late
  await readBooking();
  const passport = { documentTypeCode: 'P', number: 'AB123456', name: {} };
  const booking = makeBooking({ passengers: [makePassenger({ travelDocuments: [passport] })] });
  dispatch(
    checkInPrepared({
      booking,
      journeyKey: 'out',
      selectedPaxKeys: [],
      knowledge: {
        requirements: { passengers: {} },
        passengerTypes: [],
        memberDocuments: [],
        isTransborder: false,
        isTravellingToUS: false,
      },
      origin: NavigationIdentifier.HomeScreen,
    }),
  );
  dispatch(tripsChanged());
  dispatch(
    flightsChanged({
      changeOptionSelection: { out: ChangeOptionEnum.Change },
      originalBooking: booking,
      isDisrupted: false,
    }),
  );

  await dispatch(endSession());
  expect(flows()).toEqual(initial);
  expect(JSON.stringify(reduxStore.getState())).not.toContain(TOM.username);
  expect(graphClient.extract()).toEqual({});
});

test('if a sign-in cannot clear the phone, the traveller is a guest', async () => {
  await reduxStore.dispatch(endSession());
  const message = 'The phone is full';
  jest.spyOn(Cache, 'write').mockRejectedValueOnce(new Error(message));

  await expect(signInUser(TOM)).rejects.toThrow(message);
  expect((await getCachedUserToken()).type).toBe('anonymous');
  expect((await getNewUserToken()).type).toBe('anonymous');
});

test('a sign-out ends the session even if the stored data cannot be opened', async () => {
  await signInUser(TOM);
  const message = 'The file is locked';
  jest.spyOn(Cache, 'objects').mockRejectedValueOnce(new Error(message));
  jest.spyOn(Cache, 'write').mockRejectedValueOnce(new Error(message));

  await expect(reduxStore.dispatch(endSession()).unwrap()).rejects.toMatchObject({ message });
  expect((await getCachedUserToken()).type).toBe('anonymous');
  expect((await getNewUserToken()).type).toBe('anonymous');
});

test('a sign-out that cannot clear the credentials throws, but still ends the session', async () => {
  await signInUser(TOM);
  await storeMember();
  const message = 'The keychain is locked';
  jest.spyOn(keychain, 'clear').mockRejectedValueOnce(new Error(message));

  await expect(reduxStore.dispatch(endSession()).unwrap()).rejects.toMatchObject({ message });
  expect(getState()).toEqual({ token: undefined, status: TaskStatus.REJECTED });
  expect(await countMembers()).toBe(0);
  expect((await getCachedUserToken()).type).toBe('anonymous');
});
