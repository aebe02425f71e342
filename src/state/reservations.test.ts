/** @sandbox */
import { runInThisContext } from 'node:vm';

import { parseDateFromMMYY } from '@/model/dates';
import {
  AddressType,
  ApisAddressStatus,
  Gender,
  NavitairePhoneType,
  SeatAssignmentMode,
  TravelDocumentType,
} from '@/model/enumerations';
import { getGenderIdentifier } from '@/model/validation';
import { getLoyaltyUserByNumberOrEmailQuery } from '@/services/airline';
import { throwNavitaireError } from '@/services/request';
import * as services from '@/services/reservations';
import { signInUser, travellerTokens } from '@/services/session';

import { fetchRecordedRequests, injectFault } from '../../tests/support/airline';
import { chargeCard, makeCard } from '../../tests/support/chargeCard';
import { callEndpoint, type CalledEndpoint } from '../../tests/support/callEndpoint';
import { reduxStore } from './store';

const endpoints = {
  ...services.accountEndpoints,
  ...services.bookingEndpoints,
  ...services.checkInEndpoints,
  ...services.fareRuleEndpoints,
  ...services.passengerDocumentEndpoints,
  ...services.passengerEndpoints,
  ...services.paymentEndpoints,
  ...services.primaryContactEndpoints,
  ...services.roleEndpoints,
  ...services.seatEndpoints,
  ...services.ssrEndpoints,
  ...services.stationEndpoints,
  ...services.travelDocumentEndpoints,
};

const MEMBER = { username: 'kim@brevan.test', password: 'Brevan123' };

beforeAll(() => signInUser(MEMBER));

async function getLastRequest() {
  const { method, path = '', query, body } = (await fetchRecordedRequests()).at(-1) ?? {};
  const address = path.replace('/reservations/api/nsk/', '');
  const search = new URLSearchParams(query).toString();
  return { request: `${method} ${address}${search && '?'}${search}`, body };
}

/** Retrieves the booking that the next request is about, and finds all keys that are different in each run. */
async function findKeys(recordLocator: string): Promise<Record<string, string | undefined>> {
  const member = await callEndpoint(endpoints.getNavitaireUser, undefined);
  const [memberDocument] = await callEndpoint(endpoints.getTravelDocuments, undefined);
  const findMember = getLoyaltyUserByNumberOrEmailQuery(`${member.customerNumber}`);
  const { userKey } = (await reduxStore.dispatch(findMember).unwrap()) ?? {};

  const traveller = { recordLocator, lastName: 'Reed' };
  const booking = await callEndpoint(endpoints.getBookingRetrieve, traveller);
  const [journey] = booking.journeys;
  const [passenger] = booking.passengers;
  const { journeySsrs } = await callEndpoint(endpoints.postBookingSsrsAvailability, bags);
  return {
    userKey,
    emailKey: member.email?.key,
    phoneKey: member.phone?.key,
    homeKey: member.addresses[0]?.key,
    memberDocumentKey: memberDocument?.personTravelDocumentKey,
    journeyKey: journey?.journeyKey,
    segmentKey: journey?.segments[0]?.segmentKey,
    addressKey: passenger?.addresses[0]?.passengerAddressKey,
    documentKey: passenger?.travelDocuments[0]?.key,
    infantDocumentKey: passenger?.infant?.travelDocuments[0]?.key,
    feeKey: passenger?.fees[0]?.passengerFeeKey,
    paymentKey: booking.payments[0]?.paymentKey,
    ssrKey: journeySsrs[0]?.ssrs[0]?.passengersAvailability['P-1']?.ssrKey,
  };
}

/** In a row, a name in braces such as `{journeyKey}` stands for the key with this name in the result of `findKeys`. */
type Row = {
  [Name in keyof typeof endpoints]: {
    endpoint: Name;
    argument?: Parameters<(typeof endpoints)[Name]['initiate']>[0];
    request: string;
    /** The expected body of the request. */
    body?: object;
    /** A part of the expected result. */
    answer?: object;
    recordLocator?: string;
  };
}[keyof typeof endpoints];

const bags = { trips: [], passengerKeys: ['P-1'] };
const anyYear = { startDate: '2020-01-01T00:00:00', endDate: '2100-01-01T00:00:00' };
const flight = { journeyKey: '{journeyKey}', segmentKey: '{segmentKey}' };
const passesOfOne = {
  passengerKeys: ['P-1'],
  segmentKeys: ['{segmentKey}'],
  skipLogHistory: true,
};
const family = { recordLocator: 'FAMILY' };
const including = (part: object) => expect.arrayContaining([expect.objectContaining(part)]);

const commit = {
  receivedBy: '',
  restrictionOverride: false,
  notifyContacts: false,
  comments: [],
  contactTypesToNotify: [],
};
const overrides = {
  feeRequests: [{ feeKey: '{feeKey}', amount: 5, collectedCurrencyCode: 'CAD' }],
};
const gender = getGenderIdentifier(Gender.XX);
const name = { first: 'Fay', last: 'Reed' };
const place = { lineOne: '1 Ocean Drive', city: 'Orlando', countryCode: 'US' };
const destination = { ...place, stationCode: 'MCO', status: ApisAddressStatus.InCountry };
const number = { number: '7654321' };
const redress = {
  ...number,
  documentTypeCode: TravelDocumentType.RedressNumber,
  issuedByCode: 'US',
  name,
};
const contact = {
  name,
  emailAddress: 'fay@brevan.test',
  phoneNumbers: [{ type: NavitairePhoneType.Home, number: '4165550177' }],
};
const somePassengers = { passengers: [{ passengerKey: 'P-1' }, { passengerKey: 'P-2' }] };
const seating = {
  seatAssignmentMode: SeatAssignmentMode.PreSeatAssignment,
  seatedNearPrimary: ['P-1', 'P-2'],
  waiveFee: true,
};
const sale = { keys: [{ ssrKey: '{ssrKey}', count: 1, note: '' }] };
const payment = {
  amount: 40.68,
  currencyCode: 'CAD',
  installments: 1,
  paymentMethodCode: 'VI',
};
const email = { email: 'kim@example.org', default: true } as const;
const phone = { type: NavitairePhoneType.Work, number: '4165550188', default: true } as const;
const anotherPhone = { ...phone, number: '4165550178' };
const address = { ...place, default: true } as const;
const newAddress = { ...address, addressTypeCode: AddressType.Home } as const;
const newMember: services.NewMember = {
  username: 'pat@example.org',
  password: 'Welcome789',
  person: {
    type: 1,
    name: { first: 'Pat', last: 'Reed' },
    details: { gender, preferredCultureCode: 'fr-CA' },
    emailAddresses: [{ email: 'pat@example.org', default: true, type: 'P' }],
    phoneNumbers: [phone],
    addresses: [newAddress],
  },
};

const calls: Row[] = [
  {
    request: 'GET v2/booking/retrieve?recordlocator=FAMILY&lastname=Reed',
    endpoint: 'getBookingRetrieve',
    argument: { ...family, lastName: 'Reed' },
    answer: family,
  },
  { request: 'GET v1/booking', endpoint: 'getBooking', answer: family },
  { request: 'GET v2/booking/status', endpoint: 'getBookingStatus', answer: family },
  {
    request: `GET v1/user/bookingsbypassenger?${new URLSearchParams(anyYear)}`,
    endpoint: 'getBookingsByPassenger',
    argument: anyYear,
    answer: including({ recordLocator: 'TRIP01' }),
  },
  {
    request: 'GET v1/booking/contacts/primary',
    endpoint: 'getBookingPrimaryContact',
    answer: { emailAddress: 'fay@brevan.test' },
  },
  {
    request: 'GET v1/settings/booking/checkin',
    endpoint: 'getBookingCheckinSettings',
    answer: { checkedInOpenOffset: '1.00:00:00' },
  },
  {
    request: 'GET v1/booking/checkin/journey/{journeyKey}/requirements',
    endpoint: 'getBookingCheckInJourneyRequirements',
    argument: flight,
    answer: { passengers: { 'P-3': { isValid: false } } },
  },
  {
    request: 'GET v1/booking/checkin/journey/{journeyKey}/status',
    endpoint: 'getBookingCheckInJourneyStatus',
    argument: flight,
    answer: { 'P-1': [{ status: 0 }] },
  },
  {
    request: 'POST v3/booking/boardingpasses/journey/{journeyKey}',
    endpoint: 'postBoardingPassByJourneyKey',
    argument: { journeyKey: '{journeyKey}', body: passesOfOne },
    body: passesOfOne,
    answer: family,
  },
  {
    request: 'GET v4/booking/seatmaps/journey/{journeyKey}',
    endpoint: 'getSeatMapByJourney',
    argument: flight,
    answer: [{ seatMap: { departureStation: 'YYZ' } }],
  },
  {
    request: 'GET v1/settings/booking/reserveflights',
    endpoint: 'getReserveFlightsSettings',
    answer: { seatAssignmentTimeLimit: '-1.00:00:00' },
  },
  {
    request: 'POST v2/booking/ssrs/availability',
    endpoint: 'postBookingSsrsAvailability',
    argument: bags,
    body: bags,
    answer: { journeySsrs: [{ journeyDetails: { origin: 'YYZ' } }] },
  },
  {
    request:
      'POST v2/booking/fareRules/category50/journeys/{journeyKey}/segments/{segmentKey}?cultureCode=fr-CA&convertToHtml=true',
    endpoint: 'getCategory50FareRules',
    argument: { ...flight, cultureCode: 'fr-CA' },
    answer: { title: expect.any(String) },
  },
  {
    request: 'GET v2/settings/booking/payment',
    endpoint: 'getPaymentSettings',
    answer: { maxPaymentQueries: 5 },
  },
  {
    request: 'GET v2/booking/payments/available',
    endpoint: 'getAvailablePaymentMethods',
    answer: including({ paymentMethodCode: 'AX' }),
  },
  {
    request: 'GET v1/user/person',
    endpoint: 'getNavitaireUser',
    answer: { firstName: 'Kim' },
  },
  {
    request: 'GET v1/user/person/addresses',
    endpoint: 'getNavitaireUserAddresses',
    answer: [{ city: 'Toronto' }],
  },
  {
    request: 'GET v1/user/person/traveldocuments',
    endpoint: 'getTravelDocuments',
    answer: including({ documentTypeCode: 'P' }),
  },
  {
    request: 'GET v1/resources/stations/YYZ',
    endpoint: 'getStation',
    argument: 'YYZ',
    answer: { stationCode: 'YYZ' },
  },
  {
    request: 'GET v1/resources/timezones/ET',
    endpoint: 'getTimeZone',
    argument: 'ET',
    answer: { standardVariation: -300 },
  },
  { request: 'POST v3/booking', endpoint: 'postBooking', argument: commit, body: commit },
  {
    request: 'PUT v3/booking?allowConcurrentChanges=false',
    endpoint: 'putBooking',
    argument: {
      params: { allowConcurrentChanges: false },
      body: { ...commit, hold: { expiration: '2030-05-02T00:00:00' } },
    },
    body: {
      ReceivedBy: '',
      RestrictionOverride: false,
      Hold: { Expiration: '2030-05-02T00:00:00' },
      NotifyContacts: false,
      Comments: [],
      ContactTypesToNotify: [],
    },
  },
  {
    request: 'PUT v1/booking/fees',
    endpoint: 'putBookingFees',
    argument: overrides,
    body: overrides,
  },
  {
    request: 'PATCH v3/booking/passengers/P-1?waiveNameChangeFees=false',
    endpoint: 'patchBookingPassenger',
    argument: {
      passengerKey: 'P-1',
      params: { waiveNameChangeFees: false },
      body: { name, info: { gender } },
    },
    body: { name, info: { gender: 0 } },
  },
  {
    request: 'POST v2/booking/passengers/P-1/addresses',
    endpoint: 'postBookingAddress',
    argument: { passengerKey: 'P-1', body: destination },
    body: destination,
  },
  {
    request: 'PATCH v3/booking/passengers/P-1/addresses/{addressKey}',
    endpoint: 'patchBookingAddress',
    argument: { passengerKey: 'P-1', addressKey: '{addressKey}', body: place },
    body: place,
  },
  {
    request: 'POST v2/booking/passengers/P-1/documents',
    endpoint: 'createPassengerTravelDocument',
    argument: { passengerKey: 'P-1', body: redress },
    body: redress,
  },
  {
    request: 'PATCH v2/booking/passengers/P-1/documents/{documentKey}',
    endpoint: 'patchPassengerTravelDocument',
    argument: { passengerKey: 'P-1', travelDocumentKey: '{documentKey}', body: number },
    body: number,
  },
  {
    request: 'DELETE v2/booking/passengers/P-1/documents/{documentKey}',
    endpoint: 'deletePassengerTravelDocument',
    argument: { passengerKey: 'P-1', travelDocumentKey: '{documentKey}' },
  },
  {
    request: 'POST v2/booking/passengers/P-1/infant/documents',
    endpoint: 'createInfantTravelDocument',
    argument: { passengerKey: 'P-1', body: redress },
    body: redress,
  },
  {
    request: 'PATCH v2/booking/passengers/P-1/infant/documents/{infantDocumentKey}',
    endpoint: 'patchInfantTravelDocument',
    argument: { passengerKey: 'P-1', travelDocumentKey: '{infantDocumentKey}', body: number },
    body: number,
  },
  {
    request: 'DELETE v2/booking/passengers/P-1/infant/documents/{infantDocumentKey}',
    endpoint: 'deleteInfantTravelDocument',
    argument: { passengerKey: 'P-1', travelDocumentKey: '{infantDocumentKey}' },
  },
  {
    request: 'PUT v1/booking/contacts/primary',
    endpoint: 'putBookingPrimaryContact',
    argument: contact,
    body: contact,
  },
  {
    request: 'PATCH v1/booking/contacts/primary',
    endpoint: 'patchBookingPrimaryContact',
    argument: contact,
    body: contact,
  },
  {
    request: 'POST v1/user/impersonate',
    endpoint: 'postImpersonateRoles',
    argument: { roleCode: 'MCHI' },
    body: { roleCode: 'MCHI' },
  },
  {
    request: 'POST v3/booking/checkin/journey/{journeyKey}',
    endpoint: 'postBookingCheckInJourney',
    argument: { journeyKey: '{journeyKey}', body: somePassengers },
    body: somePassengers,
  },
  {
    request: 'DELETE v1/booking/checkin/journey/{journeyKey}',
    endpoint: 'deleteBookingCheckInJourney',
    argument: { journeyKey: '{journeyKey}', body: somePassengers },
    body: somePassengers,
  },
  {
    request: 'POST v1/booking/seats/auto/P-1/journey/{journeyKey}',
    endpoint: 'postAutoSeatAssignment',
    argument: { primaryPassengerKey: 'P-1', journeyKey: '{journeyKey}', body: seating },
    body: seating,
  },
  {
    request: 'POST v2/booking/ssrs',
    endpoint: 'postBookingSsr',
    argument: sale,
    body: sale,
  },
  {
    request: 'PATCH v1/user/person',
    endpoint: 'patchNavitaireUser',
    argument: { details: { nationality: 'FR' } },
    body: { details: { nationality: 'FR' } },
  },
  {
    request: 'PATCH v1/user/person/emails/{emailKey}',
    endpoint: 'patchNavitaireUserEmail',
    argument: { path: '{emailKey}', body: email },
    body: email,
  },
  {
    request: 'PATCH v1/user/person/phoneNumbers/{phoneKey}',
    endpoint: 'patchNavitaireUserPhoneNumber',
    argument: { path: '{phoneKey}', body: phone },
    body: phone,
  },
  {
    request: 'POST v1/user/person/phoneNumbers',
    endpoint: 'postNavitaireUserPhoneNumber',
    argument: anotherPhone,
    body: anotherPhone,
  },
  {
    request: 'PATCH v1/user/person/addresses/{homeKey}',
    endpoint: 'patchNavitaireUserAddresses',
    argument: { path: '{homeKey}', body: address },
    body: address,
  },
  {
    request: 'POST v1/user/person/addresses',
    endpoint: 'createUserAddress',
    argument: newAddress,
    body: newAddress,
  },
  {
    request: 'POST v1/user/person/traveldocuments',
    endpoint: 'createTravelDocument',
    argument: {
      documentTypeCode: TravelDocumentType.RedressNumber,
      number: '1234567',
      firstName: 'Kim',
      lastName: 'Reed',
      gender,
    },
    body: {
      DocumentTypeCode: 'RN',
      Number: '1234567',
      Name: { First: 'Kim', Last: 'Reed' },
      Gender: 0,
    },
  },
  {
    request: 'PATCH v2/user/person/traveldocuments/{memberDocumentKey}',
    endpoint: 'updateTravelDocument',
    argument: {
      documentKey: '{memberDocumentKey}',
      default: true,
      expirationDate: '2035-05-02T00:00:00',
    },
    body: { Default: true, ExpirationDate: '2035-05-02T00:00:00' },
  },
  {
    request: 'DELETE v1/user/person/traveldocuments/{memberDocumentKey}',
    endpoint: 'deleteTravelDocument',
    argument: { documentKey: '{memberDocumentKey}' },
  },
  {
    request: 'POST v3/user/password/change',
    endpoint: 'postPasswordChange',
    argument: { currentPassword: MEMBER.password, newPassword: 'Better456' },
    body: { NewPassword: 'Better456', CurrentPassword: MEMBER.password },
  },
  {
    request: 'PATCH v1/users/{userKey}',
    endpoint: 'patchNavitaireUserByUserKey',
    argument: { userKey: '{userKey}', body: { username: 'kim@example.com' } },
    body: { username: 'kim@example.com' },
  },
  {
    request: 'POST v1/user',
    endpoint: 'postNavitaireUser',
    argument: newMember,
    body: newMember,
  },
];

test.each(calls)('$request', async ({ endpoint, argument, answer = null, ...row }) => {
  const keys = await findKeys(row.recordLocator ?? 'FAMILY');
  const fill = <Value>(value: Value): Value => {
    const text = JSON.stringify({ value });
    return JSON.parse(text.replace(/\{(\w+Key)\}/g, (_, name) => `${keys[name]}`)).value;
  };
  const called: CalledEndpoint<never, unknown> = endpoints[endpoint];
  const received = await callEndpoint(called, fill(argument) as never);
  expect({ received }).toMatchObject({ received: answer });
  expect(await getLastRequest()).toEqual(fill({ request: row.request, body: row.body }));
});

test('money is returned as a refund, or to the voucher that was used', async () => {
  const { paymentKey = '' } = await findKeys('COUPON');
  const token = await travellerTokens.get();
  const refund = {
    parentPaymentKey: paymentKey,
    amount: -10,
    currencyCode: 'CAD',
    paymentMethodCode: 'CS',
    accountTransactionCode: '1YR',
    paymentFields: { ACCTNO: 'COUPON' },
  };
  await services.sendTransfer(token, services.buildRefundRequest(refund));
  expect(await getLastRequest()).toEqual({
    request: 'POST v4/booking/payments/refunds',
    body: {
      ParentPaymentKey: paymentKey,
      Amount: -10,
      CurrencyCode: 'CAD',
      PaymentMethodCode: 'CS',
      AccountTransactionCode: '1YR',
      PaymentFields: { ACCTNO: 'COUPON' },
      Comment: null,
    },
  });

  const voucher = { voucherPaymentReference: '8000012345', amount: 100 };
  await services.sendTransfer(token, services.buildVoucherReturnRequest(voucher));
  const { request } = await getLastRequest();
  expect(request).toBe('DELETE v2/booking/payments/voucher/8000012345');
});

describe.each(['America/Toronto', 'Asia/Tokyo'])('on a phone in %s', zone => {
  /** Changes the time zone outside the test. The `process` of a test is a copy, which has no effect on dates. */
  const moveDeviceTo = (place: string) => runInThisContext(`process.env.TZ = '${place}'`);
  const zoneOfThisMachine = Intl.DateTimeFormat().resolvedOptions().timeZone;
  beforeAll(() => moveDeviceTo(zone));
  afterAll(() => moveDeviceTo(zoneOfThisMachine));

  test('a card expires in the month that was entered', async () => {
    await findKeys('UNPAID');
    const card = { ...makeCard('Kay Reed'), EXPDAT: parseDateFromMMYY('07/99', '/') };
    await chargeCard(payment, card);
    const { body } = await getLastRequest();
    expect(body).toEqual({
      ...payment,
      paymentFields: { ...card, EXPDAT: '2099-07-01T00:00:00.000Z' },
    });
  });
});

test('a refused check-in throws the code of its reason', async () => {
  const { journeyKey = '' } = await findKeys('FAMILY');
  const checkIn = () =>
    callEndpoint(endpoints.postBookingCheckInJourney, {
      journeyKey,
      body: { passengers: [{ passengerKey: 'P-3' }] },
    }).catch(throwNavitaireError);
  await expect(checkIn()).rejects.toMatchObject({ code: 'nskCheckinTypeID3060' });
  await injectFault({ path: 'checkin/journey/*', kind: 'cut' });
  await expect(checkIn()).rejects.toThrow('Unknown Error Condition');
});

test('card numbers and passwords that are sent appear in no state, error or log', async () => {
  const logs = (['log', 'warn', 'error'] as const).map(level => jest.spyOn(console, level));
  await injectFault({ path: 'reservations/*', method: 'POST', kind: 'malformed', times: 3 });
  const passwords = { currentPassword: 'Better456', newPassword: 'Welcome789' };
  const outcomes = await Promise.allSettled([
    chargeCard(payment, makeCard('Kay Reed')),
    callEndpoint(endpoints.postPasswordChange, passwords),
    callEndpoint(endpoints.postNavitaireUser, newMember),
  ]);
  const traces = [reduxStore.getState(), outcomes, logs.map(({ mock }) => mock.calls)];
  expect(JSON.stringify(traces)).not.toMatch(/4111111111111111|Better456|Welcome789/);
});
