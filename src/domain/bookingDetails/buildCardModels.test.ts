import { ClassOfService, FareApplicationType, FareType } from '@/model/enumerations';
import type { Booking } from '@/model/records';

import { makeBooking, makeJourney, makeSegment, makeTrip } from '../../../tests/support/bookings';
import { makeBusinessRules } from '../../../tests/support/businessRules';
import { makeFlightInformationItem } from '../../../tests/support/flightUpdates';
import {
  buildChangeFlightCardModel,
  buildFlightModel,
  getMixedFareSegments,
  getMixedFareTypeTabs,
} from './buildCardModels';

const { Corvo, Mixed, ReAccommodation, Unavailable, Upgraded } = FareType;

/** From Toronto to Montreal and on to Halifax, with a class of service for each flight. */
function makeConnection(classesOfService: (string | undefined)[], booking: Partial<Booking> = {}) {
  const stations = ['YYZ', 'YUL', 'YHZ'];
  const segments = classesOfService.map((classOfService, index) =>
    makeSegment({
      designator: { origin: stations[index], destination: stations[index + 1] },
      identifier: { carrierCode: 'QB', identifier: `${index + 1}` },
      fares: [
        { classOfService, productClass: 'NV', fareApplicationType: FareApplicationType.Governing },
      ],
    }),
  );
  const journey = makeJourney({ journeyKey: 'key', segments });
  return makeTrip({ journey, booking: makeBooking({ journeys: [journey], ...booking }) });
}

const disrupted = makeBusinessRules([{ isIROP: true }]);
const asUsual = makeBusinessRules([{}]);
const byAgency = makeBusinessRules([{}]);
byAgency.result.accessRules.bookingDetails.isAgencyBooking = true;
const { Downgrade, Upgrade } = ClassOfService;

test.each([
  ['as booked', [undefined, undefined], asUsual, Corvo, '2'],
  ['in a lower cabin', [Downgrade, Downgrade], disrupted, ReAccommodation, '1'],
  ['partly in a lower cabin', [undefined, Downgrade], disrupted, Mixed, undefined],
  ['in a lower cabin by choice', [Downgrade, Downgrade], asUsual, Corvo, '2'],
  ['in a better cabin', [undefined, Upgrade], asUsual, Upgraded, '2'],
  ['from an agency', [undefined, undefined], byAgency, Unavailable, '2'],
  ['without rules', [undefined, undefined], undefined, Unavailable, undefined],
])('the fare of a trip %s', (_how, classes, businessRules, fareType, fareCategory) => {
  const card = buildFlightModel({ trip: makeConnection(classes), airports: [], businessRules });
  expect(card).toMatchObject({ fareType, fareCategory, governingFareType: Corvo });
});

test('the tabs of mixed fares show the fare of each flight', () => {
  const trip = makeConnection([undefined, Downgrade]);
  const card = buildFlightModel({ trip, airports: [], businessRules: disrupted });
  expect(getMixedFareTypeTabs(getMixedFareSegments(card), [])).toMatchObject([
    { originCityCode: 'YYZ', destinationCityCode: 'YUL', fareType: Corvo },
    { originCityCode: 'YUL', originCityName: undefined, fareType: ReAccommodation },
  ]);
});

const LIVE = makeFlightInformationItem({
  scheduledDepartureTime: '2030-05-02T08:05:00',
  estimatedDepartureTime: '2030-05-02T08:45:00',
  scheduledArrivalTime: '2030-05-02T09:15:00',
  estimatedArrivalTime: '2030-05-02T10:00:00',
});
const withoutTimes = { ...LIVE, estimatedDepartureTime: '', scheduledArrivalTime: '' };
const flown = { ...LIVE, takeOffTime: '2030-05-02T08:50', touchGroundTime: '2030-05-02T09:55' };
const at = (time: string) => new Date(`2030-05-02T${time}Z`);

test.each([
  ['as booked', undefined, '08:00', '08:00', '09:10', '09:10', 10],
  [
    'as planned where the live times are empty',
    withoutTimes,
    '08:05',
    '08:05',
    '09:10',
    '10:00',
    55,
  ],
  ['as expected now', LIVE, '08:05', '08:45', '09:15', '10:00', 15],
  ['as flown', flown, '08:05', '08:50', '09:15', '09:55', 5],
])('times are shown %s', (_how, live, departure, departureNow, arrival, arrivalNow, minutes) => {
  const legs = [{ flightUpdate: live, receivedAt: 0 }];
  const card = buildFlightModel({ trip: makeTrip(), airports: [], legs });
  expect(card).toMatchObject({
    departureTimeEstimated: at(departure),
    departureTimeActual: at(departureNow),
    boardingTimeActual: new Date(at(departureNow).getTime() - 30 * 60_000),
    arrivalTimeEstimated: at(arrival),
    arrivalTimeActual: at(arrivalNow),
    duration: { minutes },
  });
});

test('a trip has its planned duration if its first flight arrives too late for the second one', () => {
  const legs = [LIVE, flown].map(flightUpdate => ({ flightUpdate, receivedAt: 0 }));
  const card = buildFlightModel({ trip: makeTrip(), airports: [], legs });
  expect(card.duration).toMatchObject({ hours: 1, minutes: 10 });
});

test.each([
  ['2023-11-24T23:30:00', true],
  ['2023-11-25T00:00:00', false],
  [undefined, false],
])('a booking made on %s has the earlier fare conditions: %s', (bookedDate, isLegacyBooking) => {
  const trip = makeConnection([undefined], { info: { bookedDate } });
  expect(buildFlightModel({ trip, airports: [] })).toMatchObject({ isLegacyBooking });
});

test('each trip gets its own rules, even if an earlier trip is over', () => {
  const journeys = ['YYZ', 'YUL', 'YHZ'].map(origin =>
    makeJourney({
      journeyKey: origin,
      designator: { origin },
      segments: [makeSegment({ fares: [{ productClass: 'PI' }] })],
    }),
  );
  const businessRules = makeBusinessRules([
    { canCancelFlight: false },
    { canCancelFlight: true, isBasicFare: true },
    { canCancelFlight: false },
  ]);
  const flight = { flyingIn24Hours: true, canCheckIn: false, sellKey: '' };
  businessRules.result.upComingFlights = [
    { ...flight, departureStationCode: 'YUL', isPastCutOff: true },
    { ...flight, departureStationCode: 'YHZ', isPastCutOff: false },
  ];
  const booking = makeBooking({ journeys });
  const cards = journeys.slice(1).map(journey => {
    const trip = makeTrip({ journeyKey: journey.journeyKey, journey, booking });
    return buildChangeFlightCardModel({ trip, airports: [], businessRules, fareTypeTabs: [] });
  });
  expect(cards).toMatchObject([
    { isTooClose: true, canCancelFlight: true, isBasicFare: true, isBrevanPass: true },
    { isTooClose: false, canCancelFlight: false, isBasicFare: false },
  ]);
});
