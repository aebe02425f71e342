import { Cache, CacheWriteMode } from '@/cache';
import { FlightStatus, LiftStatus } from '@/model/enumerations';
import type { FlightInformationItem } from '@/model/records';
import { phone } from '@/platform/phone.web';

import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerSegment,
  makeSegment,
  makeTrip,
} from '../../../../tests/support/bookings';
import { makeFlightInformationItem } from '../../../../tests/support/flightUpdates';
import { buildFlightModel, getOfflineBookingModel } from './flightModel';

describe('offline', () => {
  const NORMAL = 0;
  const CANCELLED = 1;
  const MINUTE = 60_000;
  const minutesAgo = (minutes: number) => Date.now() - minutes * MINUTE;

  const storeFeed = (flight: FlightInformationItem) =>
    Cache.write(transaction => {
      const days = { startDate: new Date('2030-05-02'), endDate: new Date('2030-05-04') };
      const feed = { identifier: 'YYZ2030-05-02', flights: [flight], ...days };
      transaction.create('CacheFlightInformation', feed, CacheWriteMode.LOOSE);
    });

  const identifier = { carrierCode: 'QB', identifier: '1' };

  const storePass = () =>
    Cache.beginLoad().write(transaction => {
      const passenger = { name: {}, infant: { name: {} } };
      const segment = { identifier, designator: {}, legs: [] };
      const boardingPasses = [{ passengerKey: 'P-1', passenger, segments: [segment] }];
      const passes = { recordLocator: 'ABC123', boardingPasses };
      transaction.create('CacheBoardingPasses', passes, CacheWriteMode.LOOSE);
    });

  /** Checked in, from Toronto to Ottawa and perhaps on to Quebec. */
  function makeCheckedInTrip(departureStatuses: number[], retrievedAt: number) {
    const stations = ['YYZ', 'YOW', 'YQB'];
    const segment = makeSegment({
      identifier,
      legs: departureStatuses.map((departureStatus, index) => ({
        designator: {
          origin: stations[index],
          destination: stations[index + 1],
          departure: '2030-05-02T08:00:00',
        },
        operationsInfo: { departureStatus },
      })),
      passengerSegment: [
        makePassengerSegment({ passengerKey: 'P-1', liftStatus: LiftStatus.CheckedIn }),
      ],
    });
    const journey = makeJourney({ segments: [segment] });
    const passengers = [makePassenger({ passengerKey: 'P-1' })];
    return makeTrip({
      journey,
      booking: makeBooking({ passengers, journeys: [journey], retrievedAt }),
    });
  }

  afterEach(async () => {
    phone.clockAheadMs = 0;
    await Cache.write(transaction => transaction.reset());
  });

  const onTime = makeFlightInformationItem({
    departureStatus: 'On Time',
    arrivalStatus: 'On Time',
  });
  const delayed = makeFlightInformationItem({
    departureStatus: 'Delayed',
    arrivalStatus: 'Delayed',
    estimatedDepartureTime: '2030-05-03T00:30:00',
  });
  const { Cancelled, Delayed, OnTime, SeeDetails } = FlightStatus;

  // Two minutes ago the feed told how the flight stands, if it did.
  test.each([
    ['a delay is still known', delayed, [NORMAL], 3, Delayed, true],
    ['a withdrawn cancellation stays withdrawn', onTime, [CANCELLED], 3, OnTime, true],
    ['a booking retrieved since knows better', onTime, [CANCELLED], 1, Cancelled, false],
    ['the booking tells what the feed does not', undefined, [CANCELLED], 3, Cancelled, false],
    [
      'flights that stand differently are told',
      undefined,
      [NORMAL, CANCELLED],
      3,
      SeeDetails,
      true,
    ],
  ])('%s', async (_what, flight, departureStatuses, retrievedMinutesAgo, status, canBoard) => {
    phone.clockAheadMs = -2 * MINUTE;
    if (flight) await storeFeed(flight);
    phone.clockAheadMs = 0;

    const trip = makeCheckedInTrip(departureStatuses, minutesAgo(retrievedMinutesAgo));
    const card = buildFlightModel(trip, []);
    expect(await getOfflineBookingModel(card)).toMatchObject({ canViewBoardingPass: false });
    await storePass();
    expect(await getOfflineBookingModel(card)).toMatchObject({
      status,
      isCancelled: status === Cancelled,
      isDepartureTimeChanged: flight === delayed,
      loading: false,
      showBoardingPass: true,
      canViewBoardingPass: canBoard,
      canManageBooking: false,
    });
  });

  test('a flight of a partner is not called on time', async () => {
    const identifier = { carrierCode: 'BA', identifier: '92' };
    const segments = [makeSegment({ identifier, legs: [{}] })];
    const card = buildFlightModel(makeTrip({ journey: makeJourney({ segments }) }), []);
    expect((await getOfflineBookingModel(card)).status).toBe(SeeDetails);
  });
});
