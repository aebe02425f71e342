/** @jest-environment node */
import { getServiceDirectory } from './directory';
import { type Sandbox, startSandbox } from './server';

let sandbox: Sandbox;
let token: string;

const ANONYMOUS = {
  applicationName: 'MOBILE',
  credentials: { location: 'MOBI', systemName: 'Mobile', channelType: 'Api', loginRole: '' },
};

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  sandbox = await startSandbox({ port: 0 });
  const response = await reservations('POST', 'v2/token', ANONYMOUS);
  token = (await response.json()).data.token;
});

afterEach(() => sandbox.close());

function reservations(method: string, path: string, body?: unknown): Promise<Response> {
  const { url, apiKey } = getServiceDirectory(sandbox.origin).services.reservations;
  return fetch(`${url}/api/nsk/${path}`, {
    method,
    body: body === undefined ? undefined : JSON.stringify(body),
    headers: { 'x-api-key': apiKey, ...(token && { Authorization: `Bearer ${token}` }) },
  });
}

async function control(method: string, path: string, body?: unknown) {
  const options = { method, body: body === undefined ? undefined : JSON.stringify(body) };
  const response = await fetch(`${sandbox.origin}/control/${path}`, options);
  if (!response.ok) throw new Error(await response.text());
  const text = await response.text();
  return text ? JSON.parse(text) : undefined;
}

const RETRIEVE = 'v2/booking/retrieve?recordlocator=ONEWAY&lastname=Reed';

test('cut and cutAfter break off a response in the middle, and only cutAfter lets the request take effect', async () => {
  for (const [kind, statusAfterwards] of [
    ['cut', 404],
    ['cutAfter', 200],
  ]) {
    await control('POST', 'faults', { path: 'booking/retrieve', kind });
    const response = await reservations('GET', RETRIEVE);
    expect(response.headers.get('access-control-allow-origin')).toBe('*');
    await expect(response.text()).rejects.toThrow();
    expect((await reservations('GET', 'v1/booking')).status).toBe(statusAfterwards);
  }
});

test.each([
  ['the connection breaks', {}],
  ['a gateway times out', { status: 504 }],
])('%s, and the request takes effect later', async (_what, how) => {
  await control('POST', 'faults', {
    path: 'booking/retrieve',
    kind: 'cutLate',
    delayMs: 150,
    ...how,
  });
  const response = await reservations('GET', RETRIEVE);
  if (response.status !== 504) await expect(response.text()).rejects.toThrow();
  const isInState = async () => (await reservations('GET', 'v1/booking')).ok;
  expect(await isInState()).toBe(false);
  while (!(await isInState()));
});

test('a fault affects only matching requests, and only as many as it should', async () => {
  await control('POST', 'faults', {
    path: 'api/nsk/v1/*/stations/YYZ',
    method: 'get',
    times: 2,
    kind: 'status',
    status: 503,
  });
  const statuses = [];
  for (const station of ['YUL', 'YYZ', 'YYZ', 'YYZ']) {
    statuses.push((await reservations('GET', `v1/resources/stations/${station}`)).status);
  }
  expect(statuses).toEqual([200, 503, 503, 200]);
});

test('a refused sign-in returns a list of errors, or the body that a fault sets', async () => {
  const credentials = { username: 'kim@brevan.test', password: 'wrong', domain: 'WWW' };
  const signIn = async () => (await reservations('POST', 'v2/token', { credentials })).json();
  const body = { message: 'Forbidden' };
  await control('POST', 'faults', { path: 'v2/token', kind: 'status', status: 403, body });
  expect(await signIn()).toEqual(body);
  expect(await signIn()).toMatchObject({ errors: [{ code: 'nsk-server:Credentials:Failed' }] });
});

test('a token is refused with status 440 after 20 idle minutes, and after a reset', async () => {
  const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
  await control('POST', 'clock', { now: inMinutes(19) });
  expect((await reservations('GET', 'v1/resources/stations/YYZ')).status).toBe(200);
  await control('POST', 'clock', { now: inMinutes(40) });
  expect((await reservations('GET', 'v1/resources/stations/YYZ')).status).toBe(440);

  token = (await (await reservations('POST', 'v2/token', ANONYMOUS)).json()).data.token;
  await control('POST', 'reset');
  expect((await reservations('GET', 'v1/resources/stations/YYZ')).status).toBe(440);
});

test('requests are recorded with their token and body, except for preflight requests', async () => {
  await control('DELETE', 'requests');
  const { url } = getServiceDirectory(sandbox.origin).services.reservations;
  const preflight = await fetch(`${url}/api/nsk/v3/booking`, {
    method: 'OPTIONS',
    headers: { 'Access-Control-Request-Headers': 'x-api-key,authorization' },
  });
  expect(preflight.headers.get('access-control-allow-headers')).toBe('x-api-key,authorization');

  await reservations('PUT', 'v3/booking?allowConcurrentChanges=false', { ReceivedBy: '' });
  expect(await control('GET', 'requests')).toEqual([
    {
      at: expect.any(String),
      method: 'PUT',
      path: '/reservations/api/nsk/v3/booking',
      query: { allowConcurrentChanges: 'false' },
      headers: expect.objectContaining({ authorization: `Bearer ${token}` }),
      token,
      body: { ReceivedBy: '' },
    },
  ]);
});

test.each([
  ['an unknown path', 'GET', 'v1/bookings', undefined, 404, /Nothing answers/],
  ['a broken escape', 'GET', 'v1/resources/stations/50%', undefined, 400, /"50%"/],
  ['the wrong method', 'DELETE', 'v1/booking', undefined, 404, /Try GET/],
  ['a misspelled field', 'PUT', 'v3/booking', { receivedBy: '' }, 400, /receivedBy/],
])('%s is explained to the developer', async (_mistake, method, path, body, status, sentence) => {
  const response = await reservations(method, path, body);
  expect(response.status).toBe(status);
  expect((await response.json()).errors[0].message).toMatch(sentence);
  expect(console.warn).toHaveBeenCalledWith(expect.stringMatching(sentence));
});

test('a pushed message reaches the apps that are open', async () => {
  const stream = await fetch(`${sandbox.origin}/control/push`);
  const reader = stream.body?.getReader();
  const message = { messageId: '1', data: { Action: 'CheckIn', RecordLocator: 'ONTIME' } };
  await control('POST', 'push', message);
  const { value } = (await reader?.read()) ?? {};
  expect(new TextDecoder().decode(value)).toBe(`data: ${JSON.stringify(message)}\n\n`);
  await reader?.cancel();
});
