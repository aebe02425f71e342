/** @sandbox */
import { DeleteSeats, GetBookings, graphClient, throwGraphError } from '@/graphql';
import { DEFAULT_API_TIMEOUT } from '@/model/limits';
import { bookingSchema, checked } from '@/model/responses';
import { loyaltyApi } from '@/services/airline';
import { phone } from '@/platform/phone.web';
import { throwRestError } from '@/services/request';
import { bookingEndpoints, navitaireApi } from '@/services/reservations';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  holdResponse,
  injectFault,
  type InjectedFault,
  waitUntilRequested,
} from '../../tests/support/airline';
import { callEndpoint } from '../../tests/support/callEndpoint';
import { reduxStore } from './store';

const traveller = { recordLocator: 'RETURN', firstName: 'Tom', lastName: 'Reed' };

const retrieve = () =>
  callEndpoint(bookingEndpoints.getBookingRetrieve, traveller).catch(throwRestError);
const commit = (comment?: string) => {
  const comments = comment ? [{ text: comment }] : undefined;
  return callEndpoint(bookingEndpoints.putBooking, { body: { comments } }).catch(throwRestError);
};

const RETRIEVE = 'v2/booking/retrieve';
const COMMIT = 'v3/booking';
const calls = {
  [RETRIEVE]: retrieve,
  [COMMIT]: () => commit(),
  'graph/GetBooking': () =>
    graphClient
      .query({ query: GetBookings, variables: traveller, fetchPolicy: 'no-cache' })
      .catch(throwGraphError),
  'graph/DeleteSeats': () =>
    graphClient
      .mutate({ mutation: DeleteSeats, variables: { passengerKey: 'P-1', unitKey: 'none' } })
      .catch(throwGraphError),
};

beforeEach(async () => {
  await clearFaultsAndRequests();
  await retrieve();
  await clearFaultsAndRequests();
});

const outage = { kind: 'status', status: 503 };
const timedOut = { kind: 'status', status: 440 };
const lost = { kind: 'cutAfter' };

test.each<[keyof typeof calls, string, object | null, number, string]>([
  [RETRIEVE, 'a refusal', { kind: 'status', status: 404 }, 1, 'sandbox:Fault'],
  [RETRIEVE, 'a short outage', outage, 2, 'success'],
  [RETRIEVE, 'a long outage', { ...outage, times: 9 }, 4, 'sandbox:Fault'],
  [RETRIEVE, 'a token that timed out', timedOut, 2, 'success'],
  [RETRIEVE, 'a lost response', lost, 1, 'TypeError'],
  [RETRIEVE, 'an unreadable response', { kind: 'malformed' }, 1, 'SyntaxError'],
  [COMMIT, 'an empty response', null, 1, 'success'],
  [COMMIT, 'an outage', outage, 1, 'sandbox:Fault'],
  [COMMIT, 'a lost response', lost, 1, 'TypeError'],
  [COMMIT, 'a token that timed out', timedOut, 1, 'sandbox:Fault'],
  ['graph/GetBooking', 'an outage', outage, 2, 'success'],
  ['graph/GetBooking', 'a token that timed out', timedOut, 2, 'success'],
  ['graph/DeleteSeats', 'a refusal by the GraphQL service', null, 1, '[GraphQL error]: Message: '],
  ['graph/DeleteSeats', 'an outage', outage, 1, 'sandbox:Fault'],
])('what the caller of %s receives after %s', async (path, _name, fault, sends, expected) => {
  if (fault) await injectFault({ path, ...fault } as InjectedFault);
  const outcome = await calls[path]().then(
    () => 'success',
    (error: Error) => error.message,
  );
  expect(outcome).toContain(expected);
  expect(await fetchRecordedRequests(path)).toHaveLength(sends);
});

test('a request fails after 30 seconds without a response', async () => {
  await injectFault({ path: COMMIT, kind: 'delay', delayMs: 2 * DEFAULT_API_TIMEOUT });
  jest.useFakeTimers({
    doNotFake: ['nextTick', 'queueMicrotask', 'requestAnimationFrame', 'Date'],
  });
  const answer = commit();
  await waitUntilRequested(COMMIT);
  jest.advanceTimersByTime(DEFAULT_API_TIMEOUT);
  jest.useRealTimers();
  await expect(answer).rejects.toThrow('Request timeout');
});

test('the error for a response with the wrong format names the endpoint', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { endpoints } = navitaireApi.injectEndpoints({
    endpoints: build => ({
      getOddity: build.query<unknown, void>({
        query: () => ({ url: 'v1/user/impersonate' }),
        transformResponse: checked(bookingSchema, booking => booking),
      }),
    }),
  });
  const { error } = await reduxStore.dispatch(endpoints.getOddity.initiate());
  expect(error).toMatchObject({ message: 'getOddity response is malformed' });
});

test('equal reads share a request, unless a change was made in between', async () => {
  const release = await holdResponse(RETRIEVE);
  const reads = [retrieve(), retrieve()];
  await waitUntilRequested(RETRIEVE);
  await commit();
  reads.push(retrieve());
  await release();
  await Promise.all(reads);
  expect((await fetchRecordedRequests()).map(({ method }) => method)).toEqual([
    'GET',
    'PUT',
    'GET',
  ]);
});

test('the store does not keep what a change has sent', async () => {
  await injectFault({ path: COMMIT, kind: 'status', status: 503 });
  await commit('4111111111111111').catch(() => {});
  expect(JSON.stringify(await fetchRecordedRequests(COMMIT))).toContain('4111111111111111');
  expect(JSON.stringify(reduxStore.getState())).not.toContain('4111111111111111');
});

test("the airline's services get a token of the app and one of the traveller, and each is renewed when it is refused", async () => {
  const { endpoints } = loyaltyApi.injectEndpoints({
    endpoints: build => ({
      getMember: build.query<{ username: string }, string>({
        query: name => ({ url: `v1/users/${name}` }),
      }),
    }),
  });
  const getMember = (name: string) =>
    reduxStore.dispatch(endpoints.getMember.initiate(name)).unwrap();

  await Promise.all([getMember('tom@brevan.test'), getMember('kim@brevan.test')]);
  expect(await fetchRecordedRequests('AccessToken')).toHaveLength(1);

  await injectFault({ path: 'loyalty/*', kind: 'status', status: 401 });
  await getMember('mia@brevan.test');
  expect(await fetchRecordedRequests('AccessToken')).toHaveLength(2);

  await injectFault({ path: 'loyalty/*', kind: 'status', status: 440 });
  await getMember('zoe@brevan.test');
  const tokens = (await fetchRecordedRequests('zoe@brevan.test')).map(({ token }) => token);
  expect(tokens).toEqual([
    expect.any(String),
    reduxStore.getState().authenticationState.token?.token,
  ]);
  expect(tokens[0]).not.toBe(tokens[1]);

  // While the phone's clock runs ahead, the token only seems to have expired.
  phone.clockAheadMs = 86_400_000;
  await injectFault({ path: 'AccessToken', kind: 'cut', times: 9 });
  expect(await getMember('bea@brevan.test')).toMatchObject({ username: 'bea@brevan.test' });
  phone.clockAheadMs = 0;
});
