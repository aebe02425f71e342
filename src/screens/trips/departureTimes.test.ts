/** @sandbox */
import { Cache } from '@/cache';
import { loadBoardingPasses } from '@/domain/boardingPasses';
import { getStoredBookingDetails, loadBookingDetails } from '@/domain/bookingDetails';
import { fetchBookingRetrieve } from '@/domain/bookings';
import { loadFlightDetails } from '@/domain/trips';
import {
  addTimespan,
  convertLocalToUtc,
  DateFormatVariant,
  getFormattedDate,
  type WallClock,
} from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import { getFlightTimes } from '@/model/flights';
import { phone } from '@/platform/phone.web';

import { changeFlight, clearFaultsAndRequests, injectFault } from '../../../tests/support/airline';
import { createHomeCards } from './home/homeTripCards';

const { Cancelled, Delayed, Early, OnTime, Rebooked, SeeDetails } = FlightStatus;

const FEED = 'flightinformation';
const RESERVATIONS = 'graph/tripStatusByLegKeys';
const AS_PLANNED = {
  isCancelled: false,
  delayMinutes: 0,
  movedMinutes: 0,
  liveTime: null,
  liveNumber: null,
};

afterEach(async () => {
  phone.clockAheadMs = 0;
  phone.network = 'online';
  await clearFaultsAndRequests();
  await Cache.write(transaction => transaction.reset());
});

const formatTime = (time: WallClock) => getFormattedDate(time, DateFormatVariant.Hour);

/** The departure time and status of a trip, as Home, the booking details, the boarding pass and the flight details show them. */
async function readEverywhere(recordLocator: string) {
  const home = createHomeCards();
  await home.load(false).catch(() => {});
  const [card] = home.getCards();
  if (!card) throw new Error('Home has lost the trip');
  const { trip } = card;

  const isOnline = phone.network === 'online';
  const { userTrips } = isOnline ? await retrieve(recordLocator) : { userTrips: [trip] };
  const details = await (isOnline ? loadBookingDetails : getStoredBookingDetails)(userTrips);
  const shown = details?.trips[0];
  let boarding: string | undefined;
  await loadBoardingPasses({ booking: trip.booking, journeyKey: trip.journeyKey }, ({ passes }) => {
    boarding = passes[0]?.departureTimeText;
  });
  const [flight] = (await loadFlightDetails(card)).journeyLegs;
  if (!flight || !shown) throw new Error('The trip has no flight');

  const { departure = '', arrival = '' } = flight.designator;
  const times = getFlightTimes({ departure, arrival }, flight.radarFlight);
  return {
    home: [formatTime(card.departureTimeActual), card.status],
    card: [formatTime(shown.card.departureTimeActual), shown.status],
    pass: boarding,
    details: [formatTime(convertLocalToUtc(times.departure)), flight.flightStatus],
  };
}

const retrieve = (recordLocator: string) => fetchBookingRetrieve(recordLocator, 'Reed');

interface Story {
  recordLocator?: string;
  /** The flight as it was two minutes earlier, when all screens were opened. The services in `silentBefore` did not respond. */
  before?: object;
  silentBefore?: string[];
  now?: object;
  silent?: string[];
  /** The services in `silent` and `silentBefore` return an error, instead of not responding. */
  isRefused?: boolean;
  isOffline?: boolean;
  /** The traveller presses a notification, which opens the booking only seconds after `before`. */
  isPressed?: boolean;
  /** After all screens have shown `now`, neither service responds any more. Minutes later, the booking is retrieved again. */
  isLastWord?: boolean;
  /** There is no boarding pass, because no passenger is checked in. */
  hasNoPass?: boolean;
  status: FlightStatus;
}

const BOTH = [FEED, RESERVATIONS];

test.each<[string, Story]>([
  ['all services report a delay', { now: { delayMinutes: 180 }, status: Delayed }],
  [
    'the flight leaves early, and the live feed has no time',
    { now: { delayMinutes: -30, liveTime: '' }, status: Early },
  ],
  [
    'the flight leaves early, and the live feed does not respond',
    { now: { delayMinutes: -30 }, silent: [FEED], status: Early },
  ],
  [
    'the flight is late, and the live feed does not list it',
    { now: { delayMinutes: 180, liveNumber: '' }, status: Delayed },
  ],
  [
    'the flight is late, and the live feed writes its number in another way',
    { now: { delayMinutes: 180, liveNumber: 'QBX' }, status: Delayed },
  ],
  [
    'only the live feed reports a delay',
    { now: { delayMinutes: 180 }, silent: [RESERVATIONS], status: Delayed },
  ],
  [
    'a delay is withdrawn, and the live feed does not respond',
    { before: { delayMinutes: 180 }, now: {}, silent: [FEED], status: OnTime },
  ],
  [
    'a cancellation is withdrawn, and the live feed does not respond',
    { before: { isCancelled: true }, now: {}, silent: [FEED], status: OnTime },
  ],
  [
    'the flight is cancelled, and the live feed does not respond',
    { before: {}, now: { isCancelled: true }, silent: [FEED], status: Cancelled },
  ],
  [
    'neither service responds after a delay was reported',
    { before: { delayMinutes: 180 }, silent: BOTH, status: Delayed },
  ],
  [
    'the network is lost after a delay was reported',
    { before: { delayMinutes: 180 }, isOffline: true, status: Delayed },
  ],
  [
    'the network is lost after a change that the live feed did not report',
    {
      before: { delayMinutes: -30 },
      silentBefore: [FEED],
      isOffline: true,
      status: Early,
    },
  ],
  [
    'both services fail after a change that the live feed did not report',
    {
      before: { delayMinutes: -30 },
      silentBefore: [FEED],
      silent: BOTH,
      isRefused: true,
      status: Early,
    },
  ],
  [
    'the flight is delayed until after midnight',
    { now: { delayMinutes: 1080 }, silent: [FEED], status: Delayed },
  ],
  [
    'a notification has reported a delay',
    { before: {}, now: { delayMinutes: 180 }, isPressed: true, status: Delayed },
  ],
  [
    'a notification has reported a delay, and the live feed does not respond',
    {
      before: {},
      now: { delayMinutes: 180 },
      isPressed: true,
      silent: [FEED],
      status: Delayed,
    },
  ],
  [
    'a notification has reported an early departure, the live feed did not, and now neither service responds',
    {
      before: {},
      now: { delayMinutes: -30 },
      isPressed: true,
      silent: [FEED],
      isLastWord: true,
      status: Early,
    },
  ],
  [
    'a notification has reported a cancellation, and only the booking can be loaded',
    {
      before: {},
      now: { isCancelled: true },
      isPressed: true,
      silent: BOTH,
      status: Cancelled,
    },
  ],
  [
    'the flight was rescheduled, and only the booking can be loaded',
    { before: {}, now: { movedMinutes: -30 }, silent: BOTH, status: OnTime },
  ],
  [
    'the flight was rescheduled after the boarding pass was issued, and the network is lost',
    {
      before: {},
      now: { movedMinutes: -30 },
      isPressed: true,
      isOffline: true,
      status: OnTime,
    },
  ],
  [
    'the flight was rescheduled past midnight, hours before the next flight with its number, and the network is lost',
    { before: { movedMinutes: 20 * 60 }, isOffline: true, status: OnTime },
  ],
  [
    'the flight to which the passengers were moved is cancelled',
    {
      recordLocator: 'REBOOK',
      hasNoPass: true,
      before: {},
      now: { isCancelled: true },
      status: Cancelled,
    },
  ],
  [
    'the first of two flights is late, and the live feed does not respond',
    {
      recordLocator: 'ONWARD',
      now: { delayMinutes: 30 },
      silent: [FEED],
      status: Delayed,
    },
  ],
])('all screens show the same time and status when %s', async (_what, story) => {
  const { recordLocator = 'PASSES', before, now, silent = [], isOffline } = story;
  const { number } = JSON.parse(await changeFlight(recordLocator, AS_PLANNED));
  const tell = async (news: object = {}, silentServices: string[] = []) => {
    const isRenamed = 'liveNumber' in news && news.liveNumber === 'QBX';
    const flight = await changeFlight(recordLocator, {
      ...AS_PLANNED,
      ...news,
      ...(isRenamed ? { liveNumber: `QBX${number}` } : {}),
    });
    await clearFaultsAndRequests();
    const fault = story.isRefused
      ? ({ kind: 'status', status: 500 } as const)
      : ({ kind: 'cut' } as const);
    for (const path of silentServices) await injectFault({ path, times: 1000, ...fault });
    return formatTime(convertLocalToUtc(JSON.parse(flight).estimatedDeparture));
  };
  if (before) {
    await tell(before, story.silentBefore);
    await retrieve(recordLocator);
    await readEverywhere(recordLocator);
    if (!story.isPressed) phone.clockAheadMs = 2 * 60_000;
  }
  const time = await tell(now ?? before, silent);
  if (!before || story.isPressed) await retrieve(recordLocator);
  if (story.isLastWord) {
    await readEverywhere(recordLocator);
    phone.clockAheadMs = 7 * 60_000;
    await tell(now, BOTH);
    await retrieve(recordLocator);
  }
  if (isOffline) {
    phone.network = 'offline';
    await injectFault({ path: '*', kind: 'cut', times: 1000 });
  }

  expect(await readEverywhere(recordLocator)).toEqual({
    home: [time, story.status],
    card: [time, story.status],
    pass: story.hasNoPass ? undefined : time,
    details: [time, story.status],
  });
});

test.each<[string, string, { delayMinutes?: number; isCancelled?: boolean }, FlightStatus]>([
  ['leaves early', 'PASSES', { delayMinutes: -30 }, Early],
  ['was moved to another flight', 'REBOOK', {}, Rebooked],
  ['was moved to a flight that is cancelled too', 'REBOOK', { isCancelled: true }, Cancelled],
])(
  'even if a card cannot be refreshed, it shows that the trip %s',
  async (_what, recordLocator, news, status) => {
    const { departure } = JSON.parse(await changeFlight(recordLocator, AS_PLANNED));
    await retrieve(recordLocator);
    const home = createHomeCards();
    await home.load(false);
    await changeFlight(recordLocator, news);
    const { userTrips } = await retrieve(recordLocator);
    await loadBookingDetails(userTrips);

    await injectFault({ path: 'BusinessRules', kind: 'status', status: 400, times: 9 });
    await expect(home.load(false)).rejects.toThrow();
    const [card] = home.getCards();
    const { delayMinutes: minutes = 0 } = news;
    const departureTimeActual = addTimespan(convertLocalToUtc(departure), { minutes });
    expect(card).toMatchObject({ error: false, status, departureTimeActual });
  },
);

test('the boarding pass is available again when a cancellation is withdrawn, even if the card cannot be refreshed', async () => {
  await changeFlight('PASSES', AS_PLANNED);
  await retrieve('PASSES');
  await readEverywhere('PASSES');
  await changeFlight('PASSES', { isCancelled: true });
  await retrieve('PASSES');
  const home = createHomeCards();
  await home.load(false);
  expect(home.getCards()).toMatchObject([{ status: Cancelled, canViewBoardingPass: false }]);

  await changeFlight('PASSES', { isCancelled: false });
  const { userTrips } = await retrieve('PASSES');
  await loadBookingDetails(userTrips);
  await injectFault({ path: 'BusinessRules', kind: 'status', status: 400, times: 9 });
  await expect(home.load(false)).rejects.toThrow();
  expect(home.getCards()).toMatchObject([{ status: OnTime, canViewBoardingPass: true }]);
});

test('the status of a rescheduled flight is loaded again at once', async () => {
  await changeFlight('PASSES', AS_PLANNED);
  await retrieve('PASSES');
  const home = createHomeCards();
  await home.load(false);
  await changeFlight('PASSES', { movedMinutes: -30, isCancelled: true });
  await home.load(false);
  expect(home.getCards()).toMatchObject([{ status: Cancelled, canViewBoardingPass: false }]);
});

test.each([
  ['ONWARD', true],
  ['SWITCH', false],
])(
  'when only the second flight of %s is cancelled, the card does not show the trip as cancelled',
  async (recordLocator, canViewBoardingPass) => {
    const {
      userTrips: [trip],
    } = await retrieve(recordLocator);
    const flightNumber = 'QB' + trip?.journey.segments[1]?.identifier?.identifier;
    await changeFlight(recordLocator, { flightNumber, isCancelled: true });
    await injectFault({ path: FEED, kind: 'status', status: 400, times: 9 });
    const home = createHomeCards();
    await home.load(false);
    expect(home.getCards()).toMatchObject([{ status: SeeDetails, canViewBoardingPass }]);
  },
);
