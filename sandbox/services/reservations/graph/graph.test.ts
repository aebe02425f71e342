/** @jest-environment node */
import { getServiceDirectory } from '../../../directory';
import { type Sandbox, startSandbox } from '../../../server';

/**
 * All tests share one server and one token, and so one session. The first test expects that no
 * booking is in state yet, so it must run before the others retrieve one.
 */
let sandbox: Sandbox;
let token: string;

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
  // At this point `token` is still undefined, so `sendRequest` leaves out the `Authorization`
  // header.
  const { data } = await sendRestRequest('POST', 'v2/token', {
    applicationName: 'MOBILE',
    credentials: { location: 'MOBI', systemName: 'Mobile', channelType: 'Api', loginRole: '' },
  });
  token = data.token;
  jest.spyOn(console, 'warn').mockImplementation();
});

afterAll(() => sandbox.close());

async function sendRequest(method: string, path: string, body?: object) {
  const { url, apiKey } = getServiceDirectory(sandbox.origin).services.reservations;
  const response = await fetch(`${url}/api/${path}`, {
    method,
    body: body && JSON.stringify(body),
    headers: { 'x-api-key': apiKey, ...(token && { Authorization: token }) },
  });
  const text = await response.text();
  // An empty body would make `JSON.parse` throw, so such an answer yields only the status.
  return { status: response.status, ...(text && JSON.parse(text)) };
}

const sendRestRequest = (method: string, path: string, body?: object) =>
  sendRequest(method, `nsk/${path}`, body);

/**
 * Queries are written without a name. Only the first brace is replaced, so "query { a { b } }"
 * becomes "query Test { a { b } }", which matches the operation name in both the path and the
 * body.
 */
const sendGraphRequest = (query: string) =>
  sendRequest('POST', 'v2/graph/Test', {
    operationName: 'Test',
    query: query.replace('{', 'Test {'),
  });

const SEATS = `query {
  bookingsv2(request: { recordLocator: "SEARCH", firstName: "Sol", lastName: "Reed" }) {
    journeys { segments { passengerSegment { value { seats { unitKey } } } } }
  }
}`;

async function fetchSeatsOfSol() {
  const { data } = await sendGraphRequest(SEATS);
  return data.bookingsv2.journeys[0].segments[0].passengerSegment[0].value.seats;
}

test("a change is made to the session's booking, and queries return it once it is committed", async () => {
  const [seat] = await fetchSeatsOfSol();
  const deletion = `mutation { seatDelete(passengerKey: "P-1", unitKey: "${seat.unitKey}") }`;
  // No booking has been retrieved in this session, so there is nothing to change.
  expect((await sendGraphRequest(deletion)).errors[0].message).toMatch(/NotInState/);

  await sendRestRequest('GET', 'v2/booking/retrieve?recordlocator=SEARCH&lastname=Reed');
  expect(await sendGraphRequest(deletion)).toEqual({ status: 200, data: { seatDelete: true } });
  // The deletion exists only in the session so far, and the query reads the saved booking, so the
  // seat is still there.
  expect(await fetchSeatsOfSol()).toEqual([seat]);

  // Commits the changes of the session.
  await sendRestRequest('PUT', 'v3/booking', {});
  expect(await fetchSeatsOfSol()).toEqual([]);
});

// Each case adds one wrong value to an otherwise valid sale, so that the refusal can only come
// from that value.
test.each([
  ['with the key of another journey', 'journeyKey: "J-0"', /not on the journey J-0/],
  ['in another currency', 'collectedCurrencyCode: "USD"', /paid in CAD/],
])('no seat is sold %s', async (_how, request, message) => {
  const { data: booking } = await sendRestRequest(
    'GET',
    'v2/booking/retrieve?recordlocator=SEARCH&lastname=Reed',
  );
  const { journeyKey } = booking.journeys[0];
  const { data: cabins } = await sendRestRequest(
    'GET',
    `v4/booking/seatmaps/journey/${journeyKey}`,
  );
  const { units } = cabins[0].seatMap.decks[1].compartments.Y;
  // Not every unit has a key, so the search takes the last one that does.
  const { unitKey } = units.findLast((unit: { unitKey?: string }) => unit.unitKey);
  const sale = `seatAddv2(passengerKey: "P-1", unitKey: "${unitKey}", request: { ${request} })`;
  const { status, errors } = await sendGraphRequest(`mutation { ${sale} { unitKey } }`);
  // An invalid request fails the whole call, unlike a refusal, which comes with status 200.
  expect(status).toBe(400);
  expect(errors[0].message).toMatch(message);
});

// The cases cover three paths: a query that never runs, a refusal returned next to the data, and a
// refusal with status 500 that fails the request.
test.each([
  ['a query with an unknown field', 'query { bookingsv2 { seatCount } }', 400, /seatCount/],
  ['a change that is refused', 'mutation { ssrsDelete(ssrKey: "SSR-0") }', 200, /Ssr:NotFound/],
  [
    "a query for the status of a partner's flight",
    'query { tripInformationStatusv2(legKey: "L-BA92-20300502") { irop } }',
    500,
    undefined,
  ],
])('%s returns an error', async (_case, query, status, message) => {
  const answer = await sendGraphRequest(query);
  expect(answer).toMatchObject({ status, errors: [expect.anything()] });
  if (message) expect(answer.errors[0].message).toMatch(message);
});
