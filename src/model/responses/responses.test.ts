import {
  brevanAccessTokenResponseSchema,
  navitaireAccessTokenResponseSchema,
} from './accessTokensResponse';
import { airportsResponseSchema } from './airportsResponse';
import { bookingBoardingPassesResponseSchema } from './boardingPassesResponse';
import { bookingSchema } from './bookingResponse';
import { checked } from './checked';
import { bookingCheckinSettingsResponseSchema } from './checkInResponse';
import { flightInformationSchema } from './flightInformationResponse';
import type { Format } from './format';
import { notificationResponseSchema } from './notificationResponse';
import { paymentMethodsSchema, paymentSettingsSchema } from './paymentResponse';

type Json = null | boolean | number | string | Json[] | { [name: string]: Json };

/** The path of a value in a response, the value that replaces it, and whether the response is still accepted. */
type Change = [path: string, value: Json | undefined, isAccepted: boolean];

const designator = { arrival: '2030-05-02T11:00:00', departure: '2030-05-02T09:00:00' };
const identifier = { identifier: '123', carrierCode: 'QB' };

const booking = {
  data: {
    recordLocator: 'ABC123',
    bookingKey: 'B1',
    info: { expirationDate: '2031-05-02T00:00:00' },
    breakdown: {
      balanceDue: 0,
      pointsBalanceDue: 0,
      totalPoints: 0,
      journeys: { J1: { totalPoints: 0 } },
    },
    locators: { recordLocators: [] },
    contacts: { P: { name: { first: 'Ada' }, phoneNumbers: [{ type: 1, number: '4165550100' }] } },
    passengers: {
      P1: {
        name: { first: 'Ada', last: 'Reed' },
        infant: { name: { first: 'Ivy' }, travelDocuments: [{ documentTypeCode: 'P' }] },
        travelDocuments: [{ documentTypeCode: 'P', name: { first: 'Ada' } }],
      },
    },
    journeys: [
      {
        flightType: 1,
        stops: 0,
        journeyKey: 'J1',
        designator,
        segments: [
          {
            designator,
            segmentType: 0,
            identifier,
            externalIdentifier: identifier,
            legs: [{ designator, operationsInfo: { departureStatus: 0 } }],
            fares: [{ fareApplicationType: 0, passengerFares: [{ passengerType: 'ADT' }] }],
            passengerSegment: {
              P1: {
                liftStatus: 0,
                ssrs: [{ ssrCode: '1BAG', market: { identifier } }],
                seats: [
                  { unitDesignator: '7C', seatInformation: { propertyList: { WINDOW: null } } },
                ],
              },
            },
          },
        ],
      },
    ],
    payments: [
      {
        details: { accountNumberId: 1, installments: 1, binRange: 0 },
        amounts: { amount: 10, collected: 10, quoted: 10 },
      },
    ],
  },
};

const SEGMENT = 'data.journeys.0.segments.0';

checks('a booking', bookingSchema, booking, [
  ['data', undefined, false],
  ['data.recordLocator', '', false],
  ['data.recordLocator', 123456, false],
  ['data.currencyCode', '', true],
  ['data.info', undefined, false],
  ['data.info', null, false],
  ['data.locators.recordLocators', undefined, false],
  ['data.breakdown.balanceDue', '0', false],
  ['data.breakdown.journeys', null, true],
  ['data.breakdown.journeys.J1.totalPoints', undefined, false],
  ['data.journeys', [], true],
  ['data.contacts', undefined, true],
  ['data.contacts.P', null, false],
  ['data.contacts.P.name', undefined, true],
  ['data.contacts.P.name', null, false],
  ['data.passengers.P1', null, false],
  ['data.passengers.P1.infant', null, true],
  ['data.passengers.P1.infant.travelDocuments.0.documentTypeCode', undefined, false],
  ['data.passengers.P1.travelDocuments.0.documentTypeCode', '', false],
  [`${SEGMENT}.externalIdentifier`, null, true],
  [`${SEGMENT}.externalIdentifier`, undefined, true],
  [`${SEGMENT}.externalIdentifier.carrierCode`, undefined, false],
  [`${SEGMENT}.legs.0.operationsInfo`, null, true],
  [`${SEGMENT}.legs.0.operationsInfo`, undefined, true],
  [`${SEGMENT}.fares.0.passengerFares.0.passengerType`, '', false],
  [`${SEGMENT}.passengerSegment.P1.ssrs.0.market`, undefined, true],
  [`${SEGMENT}.passengerSegment.P1.ssrs.0.market.identifier`, undefined, true],
  ['data.payments.0.amounts', undefined, false],
  ['data.aFieldOfNextYear', { any: 'thing' }, true],
]);

checks(
  'a boarding pass',
  bookingBoardingPassesResponseSchema,
  {
    data: {
      recordLocator: 'ABC123',
      boardingPasses: [
        {
          passenger: { barCode: 'M1REED/ADA', name: { first: 'Ada' }, infant: null },
          segments: [{ identifier, legs: [{ identifier, seat: { designator: '7C' }, bppr: '0' }] }],
        },
      ],
    },
  },
  [
    ['data', undefined, false],
    ['data.boardingPasses', null, true],
    ['data.boardingPasses.0.passenger.barCode', 7, false],
    ['data.boardingPasses.0.segments.0.legs.0.seat', null, true],
    ['data.boardingPasses.0.segments.0.legs.0.identifier.carrierCode', undefined, false],
  ],
);

checks(
  'a reservation token',
  navitaireAccessTokenResponseSchema,
  { data: { token: 'abc', idleTimeoutInMinutes: 20 } },
  [
    ['data.token', '', false],
    ['data.idleTimeoutInMinutes', undefined, false],
    ['data.idleTimeoutInMinutes', '20', false],
  ],
);

checks('a client token', brevanAccessTokenResponseSchema, { access_token: 'a.b.c' }, [
  ['access_token', undefined, false],
]);

checks(
  'live flights',
  flightInformationSchema,
  {
    rss: {
      channel: {
        item: [
          {
            flightNumber: 'QB123',
            flightDate: '2030-05-02',
            departureStatus: 'On Time',
            arrivalStatus: 'On Time',
            scheduledDepartureTime: '09:00',
            estimatedDepartureTime: '09:00',
            scheduledArrivalTime: '11:00',
            estimatedArrivalTime: '11:00',
            departureAirportCode: 'YYZ',
            destinationAirportCode: 'YUL',
            takeOffTime: '',
          },
        ],
      },
    },
  },
  [
    ['rss', undefined, false],
    ['rss.channel', '', true],
    ['rss.channel.item.0.arrivalStatus', '', true],
    ['rss.channel.item.0.arrivalStatus', undefined, false],
    ['rss.channel.item', {}, false],
  ],
);

checks(
  'airports',
  airportsResponseSchema,
  {
    airportList: [
      {
        iataCode: 'YYZ',
        active: 'true',
        activeOnWeb: true,
        country: [{ countryName: 'Canada' }],
        airportNameList: [{ name: 'Toronto, ON', longName: '', lang: 'en' }],
        terminals: [],
        carriers: [{ value: null }],
      },
    ],
  },
  [
    ['airportList', undefined, true],
    ['airportList.0.active', '', true],
    ['airportList.0.carriers', undefined, false],
  ],
);

checks(
  'payment methods',
  paymentMethodsSchema,
  {
    data: {
      Visa: {
        paymentMethodCode: 'VI',
        name: 'Visa',
        paymentMethodFields: { ACCTNO: { paymentMethodFieldCode: 'ACCTNO' } },
      },
    },
  },
  [
    ['data', {}, true],
    ['data', null, false],
    ['data', undefined, false],
    ['data.Visa.name', undefined, false],
    ['data.Visa.paymentMethodFields.ACCTNO', {}, false],
  ],
);

checks('payment settings', paymentSettingsSchema, { data: { maxPaymentQueries: null } }, [
  ['data', undefined, false],
]);

checks(
  'check-in settings',
  bookingCheckinSettingsResponseSchema,
  {
    data: {
      checkedInOpenOffset: '1.00:00:00',
      checkedInCloseOffset: '00:01:00',
      restrictedSsrCodes: ['MEDA'],
    },
  },
  [
    ['data.restrictedSsrCodes', [], true],
    ['data.restrictedSsrCodes.0', '', false],
  ],
);

checks('a push message', notificationResponseSchema, { data: { Title: 'Gate B7', Body: '' } }, [
  ['data', undefined, false],
]);

test('a response with the right format is mapped, and any other throws with the name of its endpoint', () => {
  const readToken = checked(navitaireAccessTokenResponseSchema, ({ data }) => data.token);
  const meta = { endpoint: 'getAccessToken' };

  expect(readToken({ data: { token: 'abc', idleTimeoutInMinutes: 20 } }, meta)).toBe('abc');
  expect(() => readToken({ errors: [] }, meta)).toThrow('getAccessToken response is malformed');
});

function checks(name: string, format: Format, answer: Json, changes: Change[]) {
  describe(name, () => {
    test('is accepted', () => expect(format.accepts(answer)).toBe(true));

    test.each(changes)('with %s as %j is accepted: %s', (path, value, isAccepted) => {
      expect(format.accepts(changed(answer, path.split('.'), value))).toBe(isAccepted);
    });

    test('never throws, even if any part is replaced by a value of another type', () => {
      const anything: Json[] = [null, true, 0, '', [], [null], {}, { constructor: null }];
      for (const path of [[], ...pathsIn(answer)]) {
        for (const value of anything) {
          expect(typeof format.accepts(changed(answer, path, value))).toBe('boolean');
        }
      }
    });
  });
}

/** A copy with another value at the path. Without a value, the field is removed. */
function changed(answer: Json, path: string[], value: Json | undefined): unknown {
  const copy = JSON.parse(JSON.stringify({ answer }));
  const [name = '', ...parents] = ['answer', ...path].reverse();
  const parent = parents.reduceRight((json, field) => json[field], copy);
  if (value === undefined) delete parent[name];
  else parent[name] = value;
  return copy.answer;
}

function pathsIn(json: Json): string[][] {
  if (json === null || typeof json !== 'object') return [];
  return Object.entries(json).flatMap(([name, field]) => [
    [name],
    ...pathsIn(field).map(path => [name, ...path]),
  ]);
}
