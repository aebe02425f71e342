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

  /** The trip of a checked-in passenger. It has a leg for each status. */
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

  // The live feed was stored two minutes ago.
  test.each([
    ['a stored delay is shown', delayed, [NORMAL], 3, Delayed, true],
    [
      'the live feed overrules a cancellation in an older booking',
      onTime,
      [CANCELLED],
      3,
      OnTime,
      true,
    ],
    [
      'a cancellation in a newer booking overrules the live feed',
      onTime,
      [CANCELLED],
      1,
      Cancelled,
      false,
    ],
    [
      'without the live feed, the status of the booking is shown',
      undefined,
      [CANCELLED],
      3,
      Cancelled,
      false,
    ],
    [
      'if only one of two legs is cancelled, the card refers to the details',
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

  test('a flight of a partner is not shown as on time', async () => {
    const identifier = { carrierCode: 'BA', identifier: '92' };
    const segments = [makeSegment({ identifier, legs: [{}] })];
    const card = buildFlightModel(makeTrip({ journey: makeJourney({ segments }) }), []);
    expect((await getOfflineBookingModel(card)).status).toBe(SeeDetails);
  });
});
