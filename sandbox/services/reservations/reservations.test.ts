/** @jest-environment node */
import { connectPhone } from '../../testPhone';

type Phone = Awaited<ReturnType<typeof connectPhone>>;

/**
 * Helpers use this variable as the default for `from`. The default is evaluated at each call, so a
 * test that assigns another phone redirects all later requests.
 */
let phone: Phone;

beforeEach(async () => {
  phone = await connectPhone();
});

afterEach(() => phone.close());

/** The data of the response, or the error code if the airline refuses. */
async function sendRequest(method: string, path: string, body?: object, from = phone) {
  const answer = await from.request('reservations', method, `api/nsk/${path}`, body);
  // An endpoint that answers without data gives undefined here, so `toBeUndefined` in the tests
  // means success. A refusal does not throw: a test that ignores the result carries on after it.
  return answer.status === 200 ? answer.body.data : answer.body.errors[0].code;
}

/**
 * Also makes this the booking that the phone's later requests work on, as paths like
 * `v3/booking/passengers/P-1` name no booking.
 */
const retrieve = (recordLocator: string, from = phone) =>
  sendRequest(
    'GET',
    `v2/booking/retrieve?recordlocator=${recordLocator}&lastname=Reed`,
    undefined,
    from,
  );

const commit = () => sendRequest('PUT', 'v3/booking', {});

test('changes to a passenger appear on other phones once they are committed', async () => {
  // Connects to the same sandbox, so both phones see the same stored bookings while each has its
  // own session.
  const otherPhone = await connectPhone({ to: phone.sandbox });
  // Read before any change, to serve as the expected state for the other phone until the commit.
  const { passengers } = await retrieve('FAMILY');
  const [passport] = passengers['P-1'].infant.travelDocuments;
  const infantDocuments = 'v2/booking/passengers/P-1/infant/documents';

  await sendRequest('PATCH', 'v3/booking/passengers/P-1?waiveNameChangeFees=false', {
    name: { first: 'Fay', middle: 'Ann', last: 'Reed' },
    info: { gender: 0, dateOfBirth: '1990-07-01T00:00:00' },
  });
  await sendRequest('PATCH', `${infantDocuments}/${passport.passengerTravelDocumentKey}`, {
    number: 'GB7654321',
  });
  await sendRequest('PUT', 'v1/booking/contacts/primary', {
    phoneNumbers: [{ type: 1, number: '4165550177' }],
  });
  // The three changes above exist only in the first phone's session so far, so the other phone
  // must still get the old passengers.
  expect((await retrieve('FAMILY', otherPhone)).passengers).toEqual(passengers);

  await commit();
  // Spreading the old passport checks that its key and other fields survive the change, and that
  // only the number differs.
  expect(await retrieve('FAMILY', otherPhone)).toMatchObject({
    passengers: {
      'P-1': {
        name: { first: 'Fay', middle: 'Ann', last: 'Reed' },
        info: { gender: 0, dateOfBirth: '1990-07-01T00:00:00' },
        infant: { travelDocuments: [{ ...passport, number: 'GB7654321' }] },
      },
    },
    contacts: { P: { phoneNumbers: [{ type: 1, number: '4165550177' }] } },
  });
});

test('a document or address that a passenger already has cannot be added again', async () => {
  await retrieve('FAMILY');
  const name = { first: 'Fay', last: 'Reed' };
  // With `P-1/infant` as the holder, the path becomes that of the infant's documents.
  const addDocument = (documentTypeCode: string, issuedByCode: string, holder = 'P-1') => {
    const body = { documentTypeCode, issuedByCode, number: 'AB123456', name };
    return sendRequest('POST', `v2/booking/passengers/${holder}/documents`, body);
  };
  // Both the passenger and the infant already have a passport from `CA`, so a second one is
  // refused even with another number.
  expect(await addDocument('P', 'CA')).toBe('nsk:Document:AlreadyExists');
  expect(await addDocument('P', 'CA', 'P-1/infant')).toBe('nsk:Document:AlreadyExists');
  // A passport from another country is a different kind and is accepted.
  expect(await addDocument('P', 'US')).toBeUndefined();
  expect(await addDocument('RN', 'US')).toBeUndefined();
  // For `RN` the issuer does not count, so the one from `US` that was just added blocks this one.
  expect(await addDocument('RN', 'CA')).toBe('nsk:Document:AlreadyExists');
  // The infant has a separate list, so the passenger's `RN` document does not block it.
  expect(await addDocument('RN', 'US', 'P-1/infant')).toBeUndefined();

  const addAddress = (details: object, holder = 'P-1') => {
    const hotel = { lineOne: '1 Palm Avenue', city: 'Orlando', countryCode: 'US' };
    const body = { ...hotel, stationCode: 'MCO', status: 1, ...details };
    return sendRequest('POST', `v2/booking/passengers/${holder}/addresses`, body);
  };
  expect(await addAddress({})).toBeUndefined();
  // An empty second line counts as missing and the phone number is not compared, so this is still
  // the same address.
  expect(await addAddress({ lineTwo: '', phone: '4075550100' })).toBe('nsk:Address:AlreadyExists');
  // One different line is enough to make it a new address, and another passenger may have the
  // first address too.
  expect(await addAddress({ lineOne: '2 Palm Avenue' })).toBeUndefined();
  expect(await addAddress({}, 'P-2')).toBeUndefined();
});

/**
 * Retrieves the booking and returns functions bound to its first journey. They act on whichever
 * booking the phone has open, so use them before the next booking is retrieved.
 */
async function openCheckIn(recordLocator: string) {
  const { journeys, passengers } = await retrieve(recordLocator);
  const [{ journeyKey, segments }] = journeys;
  const some = (passengerKeys: string[]) => ({
    passengers: passengerKeys.map(passengerKey => ({ passengerKey })),
  });
  return {
    checkIn: (...keys: string[]) =>
      sendRequest('POST', `v3/booking/checkin/journey/${journeyKey}`, some(keys)),
    checkOut: (...keys: string[]) =>
      sendRequest('DELETE', `v1/booking/checkin/journey/${journeyKey}`, some(keys)),
    // Asks for the passes of all passengers, so the result shows who is checked in and not just
    // who was asked for.
    async readPasses() {
      const request = {
        passengerKeys: Object.keys(passengers),
        segmentKeys: [segments[0].segmentKey],
        skipLogHistory: true,
      };
      const path = `v3/booking/boardingpasses/journey/${journeyKey}`;
      const { boardingPasses } = await sendRequest('POST', path, request);
      // Reduces each pass to a first name and the `bppr` of its first leg. The optional chaining
      // gives undefined for a pass without segments, so that the comparison fails with a readable
      // difference.
      return boardingPasses.map((pass: BoardingPass) => [
        pass.passenger.name.first,
        pass.segments[0]?.legs[0]?.bppr,
      ]);
    },
  };
}

interface BoardingPass {
  passenger: { name: { first: string } };
  segments: { legs: { bppr: string }[] }[];
}

const actAs = (roleCode: string) => sendRequest('POST', 'v1/user/impersonate', { roleCode });

test('only passengers who are checked in have boarding passes, and some can only be checked in by an agent', async () => {
  // Check-in needs this role, so it is taken before any booking is opened.
  await actAs('MCHI');
  const family = await openCheckIn('FAMILY');
  // `P-3` causes the refusal, but the whole request fails: the empty list of passes shows that
  // `P-1` and `P-2` were not checked in either.
  expect(await family.checkIn('P-1', 'P-2', 'P-3')).toBe('nsk:CheckinType:ID3060');
  expect(await family.readPasses()).toEqual([]);
  await family.checkIn('P-1', 'P-2');
  // Two passenger keys lead to three passes, because `P-1` travels with an infant.
  expect(await family.readPasses()).toEqual([
    ['Fay', '0'],
    ['Ivy', '0'],
    ['Leo', '0'],
  ]);
  expect(await family.checkIn('P-1')).toBe('nsk:CheckIn:AlreadyCheckedIn');

  const selectee = await openCheckIn('SEARCH');
  await selectee.checkIn('P-1');
  // The pass of this booking carries `2` where the family's passes carry `0`. Checking out then
  // takes the pass away again.
  expect(await selectee.readPasses()).toEqual([['Sol', '2']]);
  await selectee.checkOut('P-1');
  expect(await selectee.readPasses()).toEqual([]);

  // Each call opens its own booking, and the two codes tell a passenger who cannot check in here
  // from a flight whose check-in is not open.
  expect(await (await openCheckIn('ATDESK')).checkIn('P-1')).toBe('nsk:CheckinType:ID3096');
  expect(await (await openCheckIn('ONEWAY')).checkIn('P-1')).toBe('nsk:CheckIn:NotOpen');
});

test('a new token needs the check-in role before it can check passengers in', async () => {
  await actAs('MCHI');
  // Replaces the shared phone, so `openCheckIn` and `actAs` now use the new token against the same
  // sandbox.
  phone = await connectPhone({ to: phone.sandbox });
  const { checkIn, readPasses } = await openCheckIn('SEARCH');
  // The role taken above belongs to the old token, so it does not help here.
  expect(await checkIn('P-1')).toBe('nsk:CheckIn:RoleNotAllowed');
  await actAs('MCHI');
  await checkIn('P-1');
  expect(await readPasses()).toHaveLength(1);
});

test('if the booking was saved elsewhere, a commit is refused unless it allows concurrent changes', async () => {
  await retrieve('ONTIME');
  // Saves the booking from outside the phone's session, so the copy in the session is now out of
  // date.
  await fetch(`${phone.sandbox.origin}/control/bookings/ONTIME/save`, { method: 'POST' });
  expect(await sendRequest('PUT', 'v3/booking?allowConcurrentChanges=false', {})).toBe(
    'nsk:Booking:ConcurrentChanges',
  );
  await sendRequest('PUT', 'v3/booking?allowConcurrentChanges=true', {});
  // This commit does not ask for concurrent changes to be allowed. That it succeeds shows that the
  // previous one brought the session up to date.
  expect(await commit()).toBeUndefined();
});

/**
 * The name of the card holder selects how the sandbox treats the payment. No security code is
 * sent, because `AX` would be refused with one.
 */
const pay = (holderName: string, amount: number, paymentMethodCode = 'VI') =>
  sendRequest('POST', 'v4/booking/payments', {
    amount,
    currencyCode: 'CAD',
    installments: 1,
    paymentMethodCode,
    paymentFields: {
      ACCTNO: '4111111111111111',
      'CC::AccountHolderName': holderName,
      EXPDAT: '2099-05-01T00:00:00.000Z',
    },
  });

// Each row has the outcome, the card holder, the status expected for the new payment and the
// balance afterwards. Only status 3 brings the balance from 40.68 to 0, and an undefined status
// means that no payment is listed.
test.each([
  ['approved', 'Kay Reed', 3, 0],
  ['declined', 'Declined Reed', 4, 40.68],
  ['pending', 'Pending Reed', 2, 40.68],
  ['never listed', 'Unlisted Reed', undefined, 40.68],
  ['charged without an answer', 'Unanswered Reed', 3, 0],
  ['charged, but not committed at first', 'Uncommitted Reed', 3, 0],
])('a card payment can be %s', async (outcome, holderName, status, balanceDue) => {
  const { payments: earlier } = await retrieve('UNPAID');
  // Not awaited yet, because in one case the request itself has to reject.
  const answer = pay(holderName, 40.68);
  if (outcome === 'charged without an answer') await expect(answer).rejects.toThrow();
  else await answer;
  // Holds for all outcomes, even when the answer to the payment was lost: the booking stays
  // pending until the commit.
  expect(await sendRequest('GET', 'v2/booking/status')).toBe('nsk:Booking:StatusPending');
  // In this case the first commit is refused, and the one below is the second attempt, which has
  // to succeed.
  if (outcome === 'charged, but not committed at first') {
    expect(await commit()).toBe('nsk:Booking:CommitRefused');
  }
  await commit();

  const { payments, breakdown } = await retrieve('UNPAID');
  // Skips the payments that the booking had before, so only the new one is compared.
  const added = payments.slice(earlier.length).map((payment: { status: number }) => payment.status);
  expect(added).toEqual(status === undefined ? [] : [status]);
  expect(breakdown.balanceDue).toBe(balanceDue);
});

/**
 * Callers pass a positive amount and the sign is turned here, so 30 is sent as -30. The method
 * code is that of the payment being refunded.
 */
const sendRefund = ({ paymentKey, code }: { paymentKey: string; code: string }, amount: number) =>
  sendRequest('POST', 'v4/booking/payments/refunds', {
    ParentPaymentKey: paymentKey,
    Amount: -amount,
    CurrencyCode: 'CAD',
    PaymentMethodCode: code,
    Comment: null,
  });

test('refunds cannot exceed the payment', async () => {
  await retrieve('UNPAID');
  // Paying with this card adds 0.73 to what is owed. The payment of 41.41 therefore leaves a
  // balance of 0.
  const cardFee = 0.73;
  await pay('Kay Reed', 40.68 + cardFee, 'AX');
  const { payments, breakdown } = await sendRequest('GET', 'v1/booking');
  expect(breakdown.balanceDue).toBe(0);

  const refund = (amount: number) => sendRefund(payments.at(-1), amount);
  await refund(30);
  // After the refund of 30, 41.41 - 30 = 11.41 is left, so 11.42 is one cent too much. The refused
  // request uses up nothing, as the exact rest is still accepted next.
  expect(await refund(11.42)).toBe('nsk:Payment:RefundTooHigh');
  await refund(11.41);
  const after = await sendRequest('GET', 'v1/booking');
  // The whole payment has been given back, so the full 41.41 is owed again, including the card
  // fee.
  expect(after.breakdown.balanceDue).toBe(41.41);
  // Refunds are listed as payments of their own with negative amounts, each pointing to the
  // payment that it reduces.
  expect(after.payments.slice(payments.length)).toMatchObject([
    { status: 3, amounts: { amount: -30 }, details: { parentPaymentId: 2 } },
    { status: 3, amounts: { amount: -11.41 }, details: { parentPaymentId: 2 } },
  ]);
});

test('an earlier refund reduces what a card can get back, even if the booking does not say which payment was refunded', async () => {
  const { payments } = await retrieve('REFUND');
  // States what the test relies on: the booking already has a refund of 30 with no link to its
  // payment.
  expect(payments[1]).toMatchObject({
    amounts: { amount: -30 },
    details: { parentPaymentId: null },
  });
  // With 30 already returned, 70 is the most that the first payment can still give back. Without
  // counting the unlinked refund, 71 would pass.
  expect(await sendRefund(payments[0], 71)).toBe('nsk:Payment:RefundTooHigh');
  expect(await sendRefund(payments[0], 70)).toBeUndefined();
});

test('a bag can be removed with the key of its offer', async () => {
  await retrieve('ONTIME');
  const request = { trips: [], passengerKeys: ['P-1'] };
  const { journeySsrs } = await sendRequest('POST', 'v2/booking/ssrs/availability', request);
  // The offer's key is used both to add the bag and to remove it, so no other key has to be looked
  // up in between.
  const { ssrKey, price } = journeySsrs[0].ssrs[0].passengersAvailability['P-1'];

  await sendRequest('POST', 'v2/booking/ssrs', { keys: [{ ssrKey, count: 1, note: '' }] });
  // The balance equals the price of the bag alone, so the booking owed nothing before.
  expect((await sendRequest('GET', 'v1/booking')).breakdown.balanceDue).toBe(price);
  const query = `mutation Remove { ssrsDelete(ssrKey: "${ssrKey}") }`;
  const removal = { operationName: 'Remove', query };
  // Calls the phone directly, because `sendRequest` puts `api/nsk/` in front of the path and this
  // endpoint is under the GraphQL root.
  await phone.request('reservations', 'POST', 'api/v2/graph/Remove', removal);
  expect((await sendRequest('GET', 'v1/booking')).breakdown.balanceDue).toBe(0);
});

test('a member can change their password, and change their e-mail address to one that no other member has', async () => {
  const credentials = { username: 'kim@brevan.test', password: 'Brevan123' };
  // A second phone signed in as the member. Requests about the profile name it explicitly, as the
  // default phone is not signed in with these credentials.
  const kim = await connectPhone({ to: phone.sandbox, credentials });
  const readPerson = () => sendRequest('GET', 'v1/user/person', undefined, kim);
  const [{ personEmailKey }] = (await readPerson()).emailAddresses;
  const changeEmail = (email: string) =>
    sendRequest('PATCH', `v1/user/person/emails/${personEmailKey}`, { email, default: true }, kim);
  // Goes through the default phone, so trying a password does not touch the member's own session.
  const signInWith = (password: string) =>
    sendRequest('POST', 'v2/token', { credentials: { ...credentials, password, domain: 'WWW' } });

  // Another member has this address, so the change is refused.
  expect(await changeEmail('Tom@brevan.test')).toBe('nsk-server:AgentNameExists');
  await changeEmail('kim@example.org');
  // The key stays the same, which shows that the address was replaced and not added as a second
  // one.
  expect((await readPerson()).emailAddresses).toEqual([
    { personEmailKey, email: 'kim@example.org', default: true },
  ]);

  const change = { NewPassword: 'Better456', CurrentPassword: 'wrong' };
  const path = 'v3/user/password/change';
  // A wrong current password is refused. The next request sends the same new password with the
  // right one.
  expect(await sendRequest('POST', path, change, kim)).toBe('nsk:Password:Incorrect');
  await sendRequest('POST', path, { ...change, CurrentPassword: credentials.password }, kim);
  expect(await signInWith(credentials.password)).toBe('nsk-server:Credentials:Failed');
  // The user name is still the old e-mail address, so signing in does not depend on the address
  // changed above.
  expect(await signInWith('Better456')).toHaveProperty('token');
});
