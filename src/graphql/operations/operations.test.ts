/** @sandbox */
import { isDeepStrictEqual } from 'node:util';

import type { TypedDocumentNode } from '@apollo/client';
import { type DocumentNode, getOperationAST, Kind, print, type SelectionSetNode } from 'graphql';

import { mapBookingGraphResponseToMemory } from '@/cache';
import { mapRecordValues } from '@/model/utilities';
import { settings } from '@/platform/settings';

import { LegStatus, OperationsFlightType, SeatAssignmentMode } from '../schema/enumerations';
import {
  type BookingQueryVariables,
  GetBookingPassengerSeats,
  GetBookings,
} from './bookingOperations';
import { GetPaymentFees } from './paymentFeeOperations';
import { documentsByText, gql } from './registry';
import {
  GetMarketV2BusinessModel,
  PassengerTypeBusinessModel,
  SsrBusinessModel,
  SsrGroupBusinessModel,
} from './resourceOperations';
import { DeleteSeats, SellSeats } from './seatOperations';
import { generateDeleteBookingSsrMutation } from './ssrOperations';
import { GetTripInfoByLegSimpleV2, GetTripInfos, GetTripStatusByLegKeys } from './tripOperations';

const { url, apiKey } = settings.services.reservations;
/**
 * The token is filled in before the tests run. All helpers share this object, so they send it
 * without further steps.
 */
const headers = { 'x-api-key': apiKey, authorization: '' };
/**
 * Holds the documents themselves, compared by identity. This works because `gql` returns the same
 * object that `operation` registered.
 */
const sentDocuments = new Set<DocumentNode>();

beforeAll(async () => {
  const credentials = { location: 'MOBI', systemName: 'Mobile', channelType: 'Api', loginRole: '' };
  const body = JSON.stringify({ applicationName: 'MOBILE', credentials });
  const response = await fetch(`${url}/api/nsk/v2/token`, { method: 'POST', headers, body });
  headers.authorization = (await response.json()).data.token;
});

async function sendOperation<Data, Variables>(
  document: TypedDocumentNode<Data, Variables>,
  variables: Variables,
): Promise<Data> {
  sentDocuments.add(document);
  // Reading the operation's name parses the text, so a syntax error in a document shows up here,
  // before anything is sent.
  const operationName = getOperationAST(document)?.name?.value;
  const response = await fetch(`${url}/api/v2/graph/${operationName}`, {
    method: 'POST',
    headers,
    body: JSON.stringify({ operationName, variables, query: print(document) }),
  });
  const { data, errors } = await response.json();
  // The name stands on both sides only so that a failure tells which operation was refused.
  expect({ operationName, errors }).toEqual({ operationName, errors: undefined });
  return data;
}

async function retrieve({ recordLocator, lastName }: BookingQueryVariables) {
  const query = `recordlocator=${recordLocator}&lastname=${lastName}`;
  const response = await fetch(`${url}/api/nsk/v2/booking/retrieve?${query}`, { headers });
  return (await response.json()).data;
}

// Takes the keys for the later operations from one REST retrieval, then sends each operation once.
// The order matters: the keys are read before the seat and the SSR are deleted.
test('the airline accepts every operation', async () => {
  const traveller = { recordLocator: 'RETURN', firstName: 'Tom', lastName: 'Reed' };
  const { journeyKey, segments } = (await retrieve(traveller)).journeys[0];
  const [{ designator, identifier, legs, passengerSegment }] = segments;
  // The booking must have a seat and an SSR for passenger P-1 on its first segment, otherwise this
  // destructuring throws.
  const [{ passengerKey, unitKey }] = passengerSegment['P-1'].seats;
  const [{ ssrKey }] = passengerSegment['P-1'].ssrs;
  const flight = {
    beginDate: designator.departure,
    origin: designator.origin,
    destination: designator.destination,
    carrierCode: identifier.carrierCode,
    identifier: identifier.identifier,
  };

  const flightType = OperationsFlightType.Direct;
  const { tripInformationSimple } = await sendOperation(GetTripInfos, { ...flight, flightType });
  const flown = tripInformationSimple?.[0]?.journeys?.[0]?.segments?.[0]?.legs?.[0];
  expect(flown?.legKey).toBe(legs[0].legKey);
  // The leg comes from untyped JSON, so the compiler doesn't check that it has the variables that
  // the query declares.
  const { tripInformationStatusv2 } = await sendOperation(GetTripStatusByLegKeys, legs[0]);
  expect(tripInformationStatusv2?.operationDetails?.status).toBe(LegStatus.Normal);
  await sendOperation(GetTripInfoByLegSimpleV2, flight);

  await sendOperation(GetBookings, traveller);
  await sendOperation(GetBookingPassengerSeats, traveller);
  // The seat is given up first, so that the same unit can be sold to the same passenger again
  // below.
  await sendOperation(DeleteSeats, { passengerKey, unitKey });
  const seatAssignmentMode = SeatAssignmentMode.PreSeatAssignment;
  const addSeatRequest = { collectedCurrencyCode: 'CAD', seatAssignmentMode, journeyKey };
  await sendOperation(SellSeats, { passengerKey, unitKey, addSeatRequest });
  const { document, variables } = generateDeleteBookingSsrMutation([ssrKey]);
  expect(await sendOperation(document, variables)).toEqual({ q0: true });

  await sendOperation(GetPaymentFees, { amount: 100, currencyCode: 'CAD', feeCode: 'AXFEE' });
  await sendOperation(GetMarketV2BusinessModel, { cultureCode: 'fr-CA' });
  await sendOperation(PassengerTypeBusinessModel, { cultureCode: 'fr-CA' });
  await sendOperation(SsrBusinessModel, { cultureCode: 'fr-CA' });
  await sendOperation(SsrGroupBusinessModel, { cultureCode: 'fr-CA' });

  // Fails for a registered operation that was not sent above. Operations register when their
  // module loads, so a new module is covered only once this test imports it, directly or through
  // another module.
  for (const text of documentsByText.keys()) expect(sentDocuments).toContain(gql(text));
});

/**
 * `GetBookings` does not select these fields: the app has them only after a retrieval. Add each new field to the query or to this
 * list.
 */
const LEFT_OUT = [
  'bookingKey',
  'breakdown.authorizedBalanceDue',
  'breakdown.journeys',
  'breakdown.pointsBalanceDue',
  'contacts.customerNumber',
  'info.bookedDate',
  'info.expirationDate',
  'journeys.flightType',
  'journeys.segments.fares.fareBasisCode',
  'journeys.segments.fares.passengerFares',
  'journeys.segments.legs.flightReference',
  'journeys.segments.legs.operationsInfo.departureStatus',
  'journeys.segments.passengerSegment.bundleCode',
  'journeys.segments.passengerSegment.hasInfant',
  'journeys.segments.passengerSegment.seats.seatInformation.propertyList',
  'journeys.segments.passengerSegment.ssrs.isConfirmed',
  'journeys.stops',
  'locators.recordLocators',
  'passengers.addresses.passengerAddressKey',
  'passengers.addresses.phone',
  'passengers.fees.detail',
  'passengers.fees.isConfirming',
  'passengers.fees.serviceCharges.foreignAmount',
  'passengers.fees.serviceCharges.foreignCurrencyCode',
  'passengers.fees.ssrCode',
  'passengers.infant.fees',
  'payments',
];

// Checks each booking twice. The REST answer, cut down to the selected fields, must give the same
// record as the GraphQL answer; then the uncut answer shows which fields the query loses.
test('GraphQL and REST return the same data for every booking, except for the fields in LEFT_OUT', async () => {
  const { bookings } = await (await fetch(new URL('/', url))).json();
  // The root field is `bookingsv2`, and its selection is the pattern to which the REST answer is
  // reduced.
  const [root] = getOperationAST(GetBookings)?.selectionSet.selections ?? [];
  const selection = root?.kind === Kind.FIELD ? root.selectionSet : undefined;

  const lost = new Set<string>();
  for (const traveller of bookings) {
    const { bookingsv2 } = await sendOperation(GetBookings, traveller);
    const answer = await retrieve(traveller);
    // Selected fields that REST doesn't return are undefined at this point, and the conversion to
    // JSON drops them.
    const fromRest = JSON.stringify(select(answer, selection));
    expect(bookingsv2).toMatchObject({ recordLocator: traveller.recordLocator });
    const refreshed = mapBookingGraphResponseToMemory(bookingsv2!);
    expect(refreshed).toEqual(mapBookingGraphResponseToMemory(JSON.parse(fromRest)));
    const complete = mapBookingGraphResponseToMemory(answer);
    listLost(complete, refreshed).forEach(field => lost.add(field));
  }
  // The lists must be equal, so an entry that is no longer lost fails as well as a new loss.
  // `LEFT_OUT` has to stay sorted and free of duplicates.
  expect([...lost].sort()).toEqual(LEFT_OUT);
});

/** The fields of the complete record that are missing or different in the other one. */
function listLost(complete: unknown, other: unknown, path: readonly string[] = []): string[] {
  const isRecord = typeof complete === 'object' && complete !== null;
  const isEmpty = typeof other !== 'object' || other === null || Object.keys(other).length === 0;
  // If the other side has nothing at this place, the whole branch is reported as one path, such as
  // "payments", and not field by field. Two empty records count as equal.
  if (!isRecord || isEmpty) return isDeepStrictEqual(complete, other) ? [] : [path.join('.')];
  // Positions in a list are left out of the path, so a loss in the first journey's second segment
  // is still "journeys.segments" and the field name. Only members of the complete record are
  // visited; extra ones in the other are not reported.
  return Object.entries(complete).flatMap(([name, value]) =>
    listLost(value, Reflect.get(other, name), Array.isArray(complete) ? path : [...path, name]),
  );
}

/** Reduces a REST response to the fields of a GraphQL selection. In REST, items with keys are members of an object. */
function select(answer: unknown, selection: SelectionSetNode | undefined): unknown {
  // Without a selection this is a leaf, which is returned whole.
  if (!selection || typeof answer !== 'object' || answer === null) return answer;
  if (Array.isArray(answer)) return answer.map(item => select(item, selection));
  const fields = selection.selections.filter(it => it.kind === Kind.FIELD);
  const item = fields.find(({ name }) => name.value === 'value');
  // A selection with a `value` field describes keyed items. For passengers, the member "P-1" keeps
  // its name, and its content is reduced by the selection inside `value`.
  if (item) return mapRecordValues({ ...answer }, value => select(value, item.selectionSet));
  return Object.fromEntries(
    fields.map(({ name, selectionSet }) => [
      name.value,
      select(Reflect.get(answer, name.value), selectionSet),
    ]),
  );
}
