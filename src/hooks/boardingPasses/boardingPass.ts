import { Cache } from '@/cache';
import { convertLocalToUtc } from '@/model/dates';
import { findCheckedInPassengers, isTravelingFromUS } from '@/model/questions';
import type { BoardingPass, Booking, BookingJourney } from '@/model/records';
import { networkState } from '@/platform/networkState';
import { createQueue } from '@/platform/queue';
import { fanOut } from '@/services/request';

import { storeIfPossible } from '../common/loads';
import { fetchFlightInformation } from '../flights/flightInformation';
import { getAirports } from '../reference/airports';
import {
  type BoardingPassDetails,
  describeBoardingPass,
  type PassSurroundings,
} from './boardingPassDetails';
import { requestBoardingPasses } from './issuedPasses';
import { signIfNeeded } from './signature';
import { readStoredPasses, storePasses } from './storedPasses';

/**
 * The passes of a journey as the airline issues them now, or without a network the stored ones. The booking has to be
 * the one in state, read since its passengers have checked in. Fails when somebody's pass is neither to be had nor
 * stored.
 */
export async function getBoardingPasses(
  booking: Booking,
  journey: BookingJourney,
): Promise<BoardingPassDetails[]> {
  const isOffline = (await networkState.isOnline()) === false;
  if (isOffline) return getStoredBoardingPasses(booking, journey);

  const [renewal] = await Promise.allSettled([
    renewStoredPasses(booking, journey),
    getAirports(),
    renewFlightTimes(journey),
  ]);
  const unstored = renewal.status === 'fulfilled' ? renewal.value : undefined;
  const passes = unstored
    ? await describePasses(unstored, booking, journey)
    : await getStoredBoardingPasses(booking, journey);
  const isComplete = findHolders(booking, journey).every(({ passengerKey }) =>
    passes.some(pass => pass.passengerKey === passengerKey),
  );
  if (renewal.status === 'rejected' && !isComplete) throw renewal.reason;
  return passes;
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

/** Resolves to the new passes only if the phone is too full to store them. */
const renewStoredPasses = (
  booking: Booking,
  journey: BookingJourney,
): Promise<BoardingPass[] | undefined> =>
  inTurn(async () => {
    const load = Cache.beginLoad();
    const issued = await requestBoardingPasses({
      journey,
      // A new answer replaces all stored passes of its flights.
      passengers: findHolders(booking, journey),
      skipLogHistory: false,
    });
    if (issued.length === 0) return undefined;
    const passes = await fanOut(issued, pass => signIfNeeded(pass, journey));
    const isStored = await storeIfPossible(storePasses(load, booking, journey, passes));
    return isStored ? undefined : passes;
  });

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
    Cache.objects('CacheFlightInformation'),
  ]);
  const isInternational = journey.segments.some(({ international }) => international);
  const origin = stations.find(({ stationCode }) => stationCode === journey.designator?.origin);
  const newestFirst = [...feeds].sort((one, other) => other.lastModified - one.lastModified);
  return {
    booking,
    journey,
    isFromUS: origin !== undefined && isTravelingFromUS(isInternational, origin),
    airports,
    flights: newestFirst.flatMap(({ flights }) => flights),
  };
}
