/** @sandbox */
import { Cache } from '@/cache';
import { loadBoardingPasses } from '@/domain/boardingPasses';
import { loadBookingDetails, getStoredBookingDetails } from '@/domain/bookingDetails';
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

import { clearFaultsAndRequests, changeFlight, injectFault } from '../../../tests/support/airline';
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

/** When a trip leaves and how it stands, as every place tells it. */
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
  /** Two minutes before the traveller looks, when all screens were open, and who was silent then. */
  before?: object;
  silentBefore?: string[];
  now?: object;
  silent?: string[];
  /** They do not even break the connection, but answer that something went wrong. */
  isRefused?: boolean;
  isOffline?: boolean;
  /** Within seconds of the news before, a message leads to the booking. */
  isPressed?: boolean;
  /** Minutes after all screens have told it, the booking is retrieved again, and nobody else answers. */
  isLastWord?: boolean;
  /** Nobody can check in yet. */
  hasNoPass?: boolean;
  status: FlightStatus;
}

const BOTH = [FEED, RESERVATIONS];

test.each<[string, Story]>([
  ['everybody tells that it is late', { now: { delayMinutes: 180 }, status: Delayed }],
  [
    'it leaves early, and the feed gives no time',
    { now: { delayMinutes: -30, liveTime: '' }, status: Early },
  ],
  [
    'it leaves early, and the feed is silent',
    { now: { delayMinutes: -30 }, silent: [FEED], status: Early },
  ],
  [
    'it is late, and the feed does not list it',
    { now: { delayMinutes: 180, liveNumber: '' }, status: Delayed },
  ],
  [
    'the feed writes its number in another way',
    { now: { delayMinutes: 180, liveNumber: 'QBX' }, status: Delayed },
  ],
  [
    'only the feed tells that it is late',
    { now: { delayMinutes: 180 }, silent: [RESERVATIONS], status: Delayed },
  ],
  [
    'a delay is taken back while the feed is silent',
    { before: { delayMinutes: 180 }, now: {}, silent: [FEED], status: OnTime },
  ],
  [
    'a cancellation is taken back while the feed is silent',
    { before: { isCancelled: true }, now: {}, silent: [FEED], status: OnTime },
  ],
  [
    'it is cancelled while the feed is silent',
    { before: {}, now: { isCancelled: true }, silent: [FEED], status: Cancelled },
  ],
  [
    'nobody tells any more that it is late',
    { before: { delayMinutes: 180 }, silent: BOTH, status: Delayed },
  ],
  [
    'the network is lost after the news',
    { before: { delayMinutes: 180 }, isOffline: true, status: Delayed },
  ],
  [
    'the network is lost after news that the feed did not have',
    {
      before: { delayMinutes: -30 },
      silentBefore: [FEED],
      isOffline: true,
      status: Early,
    },
  ],
  [
    'both services are out of order after news that the feed did not have',
    {
      before: { delayMinutes: -30 },
      silentBefore: [FEED],
      silent: BOTH,
      isRefused: true,
      status: Early,
    },
  ],
  [
    'it is late until past midnight',
    { now: { delayMinutes: 1080 }, silent: [FEED], status: Delayed },
  ],
  [
    'a message has told that it is late',
    { before: {}, now: { delayMinutes: 180 }, isPressed: true, status: Delayed },
  ],
  [
    'a message has told that it is late, and the feed is silent',
    {
      before: {},
      now: { delayMinutes: 180 },
      isPressed: true,
      silent: [FEED],
      status: Delayed,
    },
  ],
  [
    'a message has told that it is early, the feed was silent, and now nobody answers',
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
    'a message has told that it is cancelled, and nobody answers but the booking',
    {
      before: {},
      now: { isCancelled: true },
      isPressed: true,
      silent: BOTH,
      status: Cancelled,
    },
  ],
  [
    'the timetable has moved it, and nobody answers but the booking',
    { before: {}, now: { movedMinutes: -30 }, silent: BOTH, status: OnTime },
  ],
  [
    'the timetable has moved it since the pass was issued, and the network is lost',
    {
      before: {},
      now: { movedMinutes: -30 },
      isPressed: true,
      isOffline: true,
      status: OnTime,
    },
  ],
  [
    'the timetable has moved it past midnight, hours before the next flight of its number, and the network is lost',
    { before: { movedMinutes: 20 * 60 }, isOffline: true, status: OnTime },
  ],
  [
    'it is cancelled after the travellers were moved to it',
    {
      recordLocator: 'REBOOK',
      hasNoPass: true,
      before: {},
      now: { isCancelled: true },
      status: Cancelled,
    },
  ],
  [
    'the first of two flights is late, and the feed is silent',
    {
      recordLocator: 'ONWARD',
      now: { delayMinutes: 30 },
      silent: [FEED],
      status: Delayed,
    },
  ],
])('everywhere it is the same hour when %s', async (_what, story) => {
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
  'a card that cannot be loaded anew tells that the trip %s',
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

test('a pass shows again when the flight is no longer cancelled, though its card cannot be loaded anew', async () => {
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

test('a flight that the timetable has moved is asked about at once', async () => {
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
  'when the second flight of %s is cancelled, the first one still leaves',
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
