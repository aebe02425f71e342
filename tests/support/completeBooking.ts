import { mapBookingResponseToMemory } from '../../src/cache/mappers/responses/mapBooking';
import type { Booking } from '../../src/model/records';
import { bookingSchema } from '../../src/model/responses';

/** A booking as the app has it after a retrieval, with every field filled in. */
export function makeCompleteBooking(): Booking {
  const answer: object = { data: makeBookingResponse(REST) };
  if (!bookingSchema.accepts(answer)) throw new Error('The airline does not answer like this');
  return mapBookingResponseToMemory(answer);
}

/** The format in which REST or GraphQL returns a booking. */
interface ResponseFormat {
  enumValue(number: number, name: string): number | string;
  keyed<Item>(items: Record<string, Item>): Record<string, Item> | { key: string; value: Item }[];
  /** Returns these fields, but nothing if the format is `REFRESH`, because the query for a refresh does not request them. */
  unselected<Fields extends object>(fields: Fields): Partial<Fields>;
}

const REST: ResponseFormat = {
  enumValue: number => number,
  keyed: items => items,
  unselected: fields => fields,
};
export const GRAPHQL: ResponseFormat = {
  ...REST,
  enumValue: (_number, name) => name,
  keyed: items => Object.entries(items).map(([key, value]) => ({ key, value })),
};
export const REFRESH: ResponseFormat = { ...GRAPHQL, unselected: () => ({}) };

/** The reservation system's response with the complete booking, in the given format. */
export function makeBookingResponse({ enumValue, keyed, unselected }: ResponseFormat) {
  const name = { first: 'Ada', middle: 'May', last: 'Reed' };
  const designator = {
    origin: 'YYZ',
    destination: 'YUL',
    departure: '2030-05-02T09:00:00',
    arrival: '2030-05-02T10:20:00',
  };
  const identifier = { identifier: '123', carrierCode: 'QB' };
  const serviceCharges = [
    {
      amount: 30,
      code: '1BG',
      detail: 'Bag',
      type: enumValue(6, 'ServiceCharge'),
      currencyCode: 'CAD',
      ...unselected({ foreignAmount: 22, foreignCurrencyCode: 'USD', ticketCode: 'T' }),
    },
  ];
  const fee = {
    code: '1BG',
    flightReference: 'F1',
    isConfirmed: true,
    type: enumValue(19, 'ATPCOBagFee'),
    note: 'Paid',
    passengerFeeKey: 'PF1',
    serviceCharges,
    ...unselected({ detail: 'First bag', isConfirming: true, ssrCode: '1BAG' }),
  };
  const travelDocuments = [
    {
      documentTypeCode: 'P',
      issuedByCode: 'CA',
      birthCountry: 'GB',
      nationality: 'CA',
      expirationDate: '2032-01-01T00:00:00',
      number: 'AB1',
      issuedDate: '2022-01-01T00:00:00',
      passengerTravelDocumentKey: 'D1',
      name,
    },
  ];
  const passenger = {
    passengerKey: 'P1',
    customerNumber: '700',
    passengerTypeCode: 'ADT',
    name,
    info: { gender: enumValue(2, 'Female'), dateOfBirth: '1990-01-01T00:00:00' },
    program: { levelCode: 'KDO' },
    fees: [fee],
    infant: {
      name,
      gender: enumValue(0, 'XX'),
      dateOfBirth: '2029-01-01T00:00:00',
      travelDocuments,
      ...unselected({ fees: [fee] }),
    },
    addresses: [
      {
        lineOne: '1 Main Street',
        lineTwo: 'Floor 2',
        lineThree: 'Door 3',
        city: 'Toronto',
        provinceState: 'ON',
        postalCode: 'M5V 1A1',
        countryCode: 'CA',
        ...unselected({ passengerAddressKey: 'A1', phone: '4165550100' }),
      },
    ],
    travelDocuments,
  };
  const passengerSegment = {
    passengerKey: 'P1',
    liftStatus: enumValue(1, 'CheckedIn'),
    ...unselected({ hasInfant: true, bundleCode: 'PLUS' }),
    ssrs: [
      {
        note: 'Fragile',
        count: 1,
        inBundle: false,
        ssrCode: '1BAG',
        passengerKey: 'P1',
        ssrNumber: 1,
        ssrKey: 'SSR1',
        feeCode: '1BG',
        market: { origin: 'YYZ', destination: 'YUL', departureDate: '2030-05-02', identifier },
        ...unselected({ isConfirmed: true }),
      },
    ],
    seats: [
      {
        unitKey: 'U1',
        passengerKey: 'P1',
        departureStation: 'YYZ',
        arrivalStation: 'YUL',
        compartmentDesignator: 'Y',
        unitDesignator: '7C',
        isPending: true,
        crossReferenceSeatingPreference: 'Aisle',
        ...unselected({ seatInformation: { propertyList: keyed({ AISLE: 'TRUE' }) } }),
      },
    ],
  };
  const segment = {
    segmentKey: 'S1',
    designator,
    segmentType: enumValue(1, 'CodeShareOperating'),
    identifier,
    externalIdentifier: { carrierCode: 'BA', ...unselected({ identifier: '4567' }) },
    international: false,
    flightReference: 'F1',
    isConfirming: false,
    isStandby: false,
    changeReasonCode: enumValue(2, 'ScheduleChange'),
    legs: [
      {
        legKey: 'L1',
        designator,
        legInfo: { departureTerminal: '3', arrivalTerminal: '1', operatingCarrier: 'Q2' },
        ...unselected({
          operationsInfo: { departureStatus: enumValue(3, 'SeeAgent') },
          flightReference: 'F1',
        }),
      },
    ],
    fares: [
      {
        fareApplicationType: enumValue(2, 'Governing'),
        productClass: 'FI',
        classOfService: 'YD',
        ...unselected({
          fareBasisCode: 'Y1',
          passengerFares: [{ passengerType: 'ADT', serviceCharges }],
        }),
      },
    ],
    passengerSegment: keyed({ P1: passengerSegment }),
  };
  return {
    recordLocator: 'ABC123',
    currencyCode: 'CAD',
    breakdown: {
      balanceDue: 30,
      totalPoints: 900,
      ...unselected({
        pointsBalanceDue: 100,
        authorizedBalanceDue: 10,
        journeys: keyed({ J1: { totalPoints: 900 } }),
      }),
    },
    comments: [{ text: 'Hello' }],
    contacts: keyed({
      P: {
        contactTypeCode: 'P',
        emailAddress: 'ada@example.com',
        name: { first: 'Ada', last: 'Reed' },
        phoneNumbers: [{ type: enumValue(3, 'Mobile'), number: '4165550100' }],
        ...unselected({ customerNumber: '700' }),
      },
    }),
    passengers: keyed({ P1: passenger }),
    journeys: [
      {
        journeyKey: 'J1',
        designator,
        segments: [segment],
        ...unselected({ flightType: enumValue(3, 'Direct'), stops: 1 }),
      },
    ],
    ...unselected({
      bookingKey: 'B1',
      info: { bookedDate: '2030-01-01T00:00:00', expirationDate: '2031-01-01T00:00:00' },
      locators: { recordLocators: [{ recordCode: 'XYZ789', owningSystemCode: 'BA' }] },
      payments: [
        {
          paymentKey: 'PAY1',
          code: 'VO',
          accountId: 7,
          createdDate: '2030-01-01T00:00:00',
          status: enumValue(3, 'Approved'),
          type: enumValue(4, 'Voucher'),
          details: {
            accountNumberId: 1,
            parentPaymentId: 2,
            accountName: 'Ada Reed',
            accountNumber: 'V1',
            expirationDate: '2031-01-01T00:00:00',
            text: 'Voucher',
            installments: 1,
            binRange: 4,
          },
          amounts: {
            amount: 30,
            currencyCode: 'CAD',
            collected: 29,
            collectedCurrencyCode: 'USD',
            quoted: 28,
            quotedCurrencyCode: 'EUR',
          },
        },
      ],
    }),
  };
}
