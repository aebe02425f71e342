import { FlightStatus, LiftStatus } from '@/model/enumerations';
import type { FlightInformationItem } from '@/model/records';

import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerSegment,
  makeSegment,
  makeTrip,
} from '../../../../tests/support/bookings';
import { buildFlightModel, getOfflineBookingModel } from './flightModel';

const makeFlight = (parts: Partial<FlightInformationItem>): FlightInformationItem => ({
  flightNumber: 'QB 1',
  flightDate: '2030-05-02',
  departureStation: 'YYZ',
  arrivalStation: 'YOW',
  departureStatus: 'On Time',
  arrivalStatus: 'On Time',
  scheduledDepartureTime: '2030-05-02T08:00:00',
  estimatedDepartureTime: '2030-05-02T08:00:00',
  scheduledArrivalTime: '2030-05-02T09:10:00',
  estimatedArrivalTime: '2030-05-02T09:10:00',
  ...parts,
});

test('live times stand beside the scheduled ones where they differ', () => {
  const segments = ['1', '2'].map(identifier =>
    makeSegment({ identifier: { carrierCode: 'QB', identifier } }),
  );
  const trip = makeTrip({ connectedJourneys: segments.map(it => makeJourney({ segments: [it] })) });
  const first = makeFlight({});
  const last = makeFlight({ estimatedArrivalTime: '2030-05-02T10:00:00' });

  expect(buildFlightModel(trip, [], undefined, first, last)).toMatchObject({
    flightIds: ['QB1', 'QB2'],
    loading: true,
    isDepartureTimeChanged: false,
    isArrivalTimeChanged: true,
    arrivalTimeActual: new Date('2030-05-02T10:00:00Z'),
  });
  const withoutTimes = makeFlight({ scheduledArrivalTime: '', estimatedArrivalTime: '' });
  for (const live of [undefined, withoutTimes]) {
    expect(buildFlightModel(trip, [], undefined, live, live)).toMatchObject({
      isArrivalTimeChanged: false,
      arrivalTimeActual: new Date('2030-05-02T09:10:00Z'),
    });
  }
});

const CANCELLED = 1;

test.each([
  ['a stored pass can be shown', true, 0, { canViewBoardingPass: true }],
  ['a pass that is not stored cannot', false, 0, { canViewBoardingPass: false }],
  [
    'a pass for a cancelled flight is of no use',
    true,
    CANCELLED,
    { canViewBoardingPass: false, isCancelled: true, status: FlightStatus.Cancelled },
  ],
])('offline, %s', (_what, hasStoredPass, departureStatus, expected) => {
  const passengerSegment = [
    makePassengerSegment({ passengerKey: 'P-1', liftStatus: LiftStatus.CheckedIn }),
  ];
  const legs = [{ operationsInfo: { departureStatus } }];
  const journey = makeJourney({ segments: [makeSegment({ legs, passengerSegment })] });
  const passengers = [makePassenger({ passengerKey: 'P-1' })];
  const trip = makeTrip({ journey, booking: makeBooking({ passengers, journeys: [journey] }) });

  expect(getOfflineBookingModel(buildFlightModel(trip, []), hasStoredPass)).toMatchObject({
    loading: false,
    showBoardingPass: true,
    canManageBooking: false,
    ...expected,
  });
});
