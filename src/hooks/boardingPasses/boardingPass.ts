import { Cache } from '@/cache';
import { convertLocalToUtc } from '@/model/dates';
import { findCheckedInPassengers, isTravelingFromUS } from '@/model/questions';
import type { BoardingPass, Booking, BookingJourney, BookingPassenger } from '@/model/records';
import { networkState } from '@/platform/networkState';
import { createQueue } from '@/platform/queue';
import { fanOut } from '@/services/request';

import { storeIfPossible } from '../common/loads';
import { fetchFlightInformation } from '../flights/flightInformation';
import { getStoredFeeds } from '../flights/storedFlights';
import { getAirports } from '../reference/airports';
import {
  type BoardingPassDetails,
  describeBoardingPass,
  type PassSurroundings,
} from './boardingPassDetails';
import { requestBoardingPasses, type WantedPasses } from './issuedPasses';
import { signIfNeeded } from './signature';
import { readStoredPasses, storePasses } from './storedPasses';

export interface FoundBoardingPasses {
  passes: BoardingPassDetails[];
  /** One for each passenger whose pass could not be renewed: `passes` has the stored one, if there is any. */
  failures: PassFailure[];
}

export interface PassFailure {
  passenger: BookingPassenger;
  error: unknown;
}

/**
 * The passes of a journey as the airline issues them now, or without a network the stored ones. The booking has to be
 * the one in state, read since its passengers have checked in. Fails when there is nothing to show because the airline
 * could not be asked. The airline notes who has got a pass, unless nobody has asked for it.
 */
export async function getBoardingPasses(
  booking: Booking,
  journey: BookingJourney,
  skipLogHistory = false,
): Promise<FoundBoardingPasses> {
  const isOffline = (await networkState.isOnline()) === false;
  if (isOffline) return { passes: await getStoredBoardingPasses(booking, journey), failures: [] };

  const surroundings = Promise.allSettled([getAirports(), renewFlightTimes(journey)]);
  const { passes, failures } = await renewPasses(booking, journey, skipLogHistory);
  await surroundings;
  const [failure] = failures;
  if (failure && passes.length === 0) throw failure.error;
  return { passes: await describePasses(passes, booking, journey), failures };
}

/** At once, with nothing but what is on the phone. */
export async function getStoredBoardingPasses(
  booking: Booking,
  journey: BookingJourney,
): Promise<BoardingPassDetails[]> {
  return describePasses(await readStoredPasses(booking, journey), booking, journey);
}

async function describePasses(
  passes: readonly BoardingPass[],
  booking: Booking,
  journey: BookingJourney,
): Promise<BoardingPassDetails[]> {
  const surroundings = await readSurroundings(booking, journey);
  return passes.flatMap(pass => describeBoardingPass(pass, surroundings));
}

const findHolders = (booking: Booking, { segments }: BookingJourney) =>
  findCheckedInPassengers(
    segments.flatMap(({ passengerSegment }) => passengerSegment),
    booking,
  );

/** The store takes no answer that another one for the same booking has overtaken, though it be for another journey. */
const inTurn = createQueue();

const renewPasses = (booking: Booking, journey: BookingJourney, skipLogHistory: boolean) =>
  inTurn(async () => {
    const load = Cache.beginLoad();
    const stored = await readStoredPasses(booking, journey);
    const holders = findHolders(booking, journey);
    const renewals = await fanOut(holders, passenger =>
      renewPassesOf({ booking, journey, passenger, skipLogHistory }, stored),
    );
    const failures = renewals.flatMap(renewal => renewal.failures);
    if (failures.length > 0 && failures.length === holders.length) {
      return { passes: stored, failures };
    }

    const passes = renewals.flatMap(renewal => renewal.passes);
    await storeIfPossible(storePasses(load, booking, passes));
    return { passes, failures };
  });

/** Who gets no new passes keeps the stored ones. */
async function renewPassesOf(
  wanted: WantedPasses,
  stored: readonly BoardingPass[],
): Promise<{ passes: BoardingPass[]; failures: PassFailure[] }> {
  const { journey, passenger } = wanted;
  const own = stored.filter(({ passengerKey }) => passengerKey === passenger.passengerKey);
  try {
    const issued = await requestBoardingPasses(wanted);
    const passes = await fanOut(issued, pass => signIfNeeded(pass, journey, own));
    return { passes: passes.length > 0 ? passes : own, failures: [] };
  } catch (error) {
    return { passes: own, failures: [{ passenger, error }] };
  }
}

const renewFlightTimes = ({ segments }: BookingJourney) =>
  fanOut(segments, async ({ designator }) => {
    const { origin, departure } = designator ?? {};
    if (!origin || !departure) return;
    const startDate = convertLocalToUtc(departure);
    await fetchFlightInformation({ departureAirport: origin, startDate, isConnected: true });
  });

async function readSurroundings(
  booking: Booking,
  journey: BookingJourney,
): Promise<PassSurroundings> {
  const [airports, stations, feeds] = await Promise.all([
    Cache.objects('CacheAirport'),
    Cache.objects('CacheStation'),
    getStoredFeeds(),
  ]);
  const isInternational = journey.segments.some(({ international }) => international);
  const origin = stations.find(({ stationCode }) => stationCode === journey.designator?.origin);
  return {
    booking,
    journey,
    isFromUS: origin !== undefined && isTravelingFromUS(isInternational, origin),
    airports,
    flights: feeds.flatMap(({ flights }) => flights),
  };
}
