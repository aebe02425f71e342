import { BREVAN_FARE_CATEGORIES } from '@/model/codes';
import { BrevanProgramLevel, ClassOfService } from '@/model/enumerations';
import type { BoardingPassSegment, FlightInformationItem } from '@/model/records';

import {
  makeBooking,
  makeJourney,
  makePassenger,
  makeSegment,
} from '../../../tests/support/bookings';
import { makeFlightInformationItem } from '../../../tests/support/flightUpdates';
import type { BookedLegUpdate } from '../flights/tripUpdates';
import { type BoardingPassDetails, getBoardingPassDetails } from './boardingPassDetails';
import { BrevanBPPRStatusEnum } from './screening';

interface Given {
  carrierCode?: string;
  carrierName?: string;
  departure?: string;
  departureGate?: string;
  seat?: string;
  bppr?: string;
  isFromUS?: boolean;
  flights?: Partial<FlightInformationItem>[];
  /** Replaces parts of the update of each leg. */
  leg?: Partial<BookedLegUpdate>;
  issuedAt?: number;
}

/** The details of a pass from Boston to Halifax, with a stop in Ottawa. */
function getDetails({
  carrierCode = 'QB',
  carrierName,
  departure = '2030-05-02T09:00:00',
  departureGate,
  seat,
  bppr,
  isFromUS = false,
  flights = [],
  leg,
  issuedAt,
}: Given): BoardingPassDetails | undefined {
  const identifier = { carrierCode, identifier: '123' };
  const designator = {
    origin: 'BOS',
    destination: 'YHZ',
    departure,
    arrival: '2030-05-02T13:00:00',
  };
  const segment: BoardingPassSegment = {
    designator,
    departureGate,
    identifier,
    legs: [
      {
        seat: { designator: seat },
        boarding: {},
        designator: {},
        bppr,
        identifier: { ...identifier, carrierName },
      },
    ],
  };
  const passenger = { name: { last: 'Reed' }, infant: { name: {} } };
  const [details] = getBoardingPassDetails(
    { passenger, segments: [segment], issuedAt },
    {
      booking: makeBooking(),
      journey: makeJourney(),
      isFromUS,
      airports: [],
      legs: flights.map(flight => ({
        segment: makeSegment({ designator }),
        flightUpdate: makeFlightInformationItem(flight),
        receivedAt: 0,
        ...leg,
      })),
    },
  );
  return details;
}

const { Selectee, TSAPreCheck } = BrevanBPPRStatusEnum;
const toOttawa = {
  estimatedDepartureTime: '2030-05-02T10:30:00',
  estimatedArrivalTime: '2030-05-02T12:00:00',
};
const toHalifax = {
  estimatedDepartureTime: '2030-05-02T12:45:00',
  estimatedArrivalTime: '2030-05-02T14:20:00',
};

test.each<[string, Given, Partial<BoardingPassDetails>]>([
  [
    'without flight updates shows the scheduled times',
    {},
    {
      passengerFullName: 'Reed',
      departureTimeText: '9:00am',
      arrivalTimeText: '1:00pm',
      gate: undefined,
      seat: undefined,
      sequenceNumber: '0',
      barcode: undefined,
    },
  ],
  [
    'for a late flight with a stop shows the expected times',
    { flights: [toOttawa, toHalifax] },
    {
      departureTimeText: '10:30am',
      scheduledTimeText: '9:00am',
      boardingTimeText: '10:00am',
      arrivalTimeText: '2:20pm',
    },
  ],
  [
    'shows the gate of an update that is newer than the pass',
    {
      departureGate: 'B1',
      issuedAt: 1,
      flights: [{}],
      leg: { gate: { name: 'C2', receivedAt: 2 } },
    },
    { gate: 'C2' },
  ],
  [
    'keeps its own gate if the update is older',
    {
      departureGate: 'B1',
      issuedAt: 3,
      flights: [{}],
      leg: { gate: { name: 'C2', receivedAt: 2 } },
    },
    { gate: 'B1' },
  ],
  [
    'without a gate shows the gate of an older update',
    { issuedAt: 3, flights: [{}], leg: { gate: { name: 'C2', receivedAt: 2 } } },
    { gate: 'C2' },
  ],
  [
    'that was stored without its time of issue shows the gate of an update',
    { departureGate: 'B1', flights: [{}], leg: { gate: { name: 'C2', receivedAt: 2 } } },
    { gate: 'C2' },
  ],
  [
    'for a flight just after midnight shows a boarding time on the evening before',
    { departure: '2030-05-02T00:10:00' },
    { departureDay: '2030-05-02T00:00:00', boardingTimeText: '11:40pm' },
  ],
  [
    'for a flight that is late until after midnight keeps the scheduled day for the wallet',
    { flights: [{ ...toOttawa, estimatedDepartureTime: '2030-05-03T00:30:00' }] },
    { departureTimeTextShort: 'May 3', departureDay: '2030-05-02T00:00:00' },
  ],
  [
    'for a jet has the aircraft identifier of jets',
    {},
    { carrierCodeWithAircraftIdentifier: 'QB4' },
  ],
  [
    'for a turboprop has the aircraft identifier of turboprops',
    { carrierName: 'Brevan Airlines Inc.' },
    { carrierCodeWithAircraftIdentifier: 'QB3' },
  ],
  [
    'for the flight of a partner has no aircraft identifier',
    { carrierCode: 'AF' },
    { carrierCodeWithAircraftIdentifier: 'AF' },
  ],
  [
    'from the United States is marked for a search',
    { bppr: Selectee, isFromUS: true },
    { isQuadS: true },
  ],
  [
    'from another country is not marked for a search, although the passenger is selected',
    { bppr: Selectee },
    { isQuadS: false, isSelectee: true },
  ],
  [
    'from the United States is marked for a shorter security check',
    { bppr: TSAPreCheck, isFromUS: true },
    { isTSAApproved: true, isSelectee: false },
  ],
])('a boarding pass %s', (_pass, given, shown) => {
  expect(getDetails(given)).toMatchObject(shown);
});

test('a pass shows the tier of its own passenger, and the fare category of each flight', () => {
  const first = { origin: 'BOS', destination: 'YOW' };
  const second = { origin: 'YOW', destination: 'YHZ' };
  const moved = { classOfService: ClassOfService.Downgrade };
  const segments = [
    makeSegment({ designator: first, fares: [{ productClass: 'UL' }] }),
    makeSegment({ designator: second, fares: [{ productClass: 'UL', ...moved }] }),
  ];
  const passengers = [
    makePassenger({ passengerKey: 'P-1', program: { levelCode: BrevanProgramLevel.Zalen } }),
    makePassenger({ passengerKey: 'P-2', program: { levelCode: BrevanProgramLevel.Tovin } }),
  ];
  const identifier = { carrierCode: 'QB', identifier: '123' };
  const pass = {
    passengerKey: 'P-2',
    passenger: { name: { last: 'Reed' }, infant: { name: {} } },
    segments: [first, second].map(designator => ({ designator, identifier, legs: [] })),
  };
  const shown = getBoardingPassDetails(pass, {
    booking: makeBooking({ passengers }),
    journey: makeJourney({ segments }),
    isFromUS: false,
    airports: [],
    legs: [],
  });
  const passengerProgramLevel = BrevanProgramLevel.Tovin;
  expect(shown).toMatchObject([
    { passengerProgramLevel, fareCategory: BREVAN_FARE_CATEGORIES.BrevanReserve },
    { passengerProgramLevel, fareCategory: BREVAN_FARE_CATEGORIES.BrevanClassic },
  ]);
});
