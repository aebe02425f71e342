import type { Booking } from '@/model/records';

/** Pages that are opened from the gallery may request this booking. So it has a record locator that no real booking can have. */
export const sampleBooking: Booking = {
  recordLocator: 'SAMPLE BOOKING',
  currencyCode: 'USD',
  comments: [],
  contacts: [
    {
      contactTypeCode: 'P',
      emailAddress: 'fay.reed@example.com',
      name: { first: 'Fay', last: 'Reed' },
      phoneNumbers: [],
    },
  ],
  passengers: [
    {
      passengerKey: 'fay',
      passengerTypeCode: 'ADT',
      name: { first: 'Fay', last: 'Reed' },
      fees: [],
      addresses: [],
      travelDocuments: [],
    },
  ],
  journeys: [
    {
      journeyKey: 'out',
      designator: {
        origin: 'YTZ',
        destination: 'YHZ',
        departure: '2030-03-05T20:30:00',
        arrival: '2030-03-05T23:40:00',
      },
      segments: [],
    },
  ],
  payments: [],
};
