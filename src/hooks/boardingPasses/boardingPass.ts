import { Cache } from '@/cache';
import { findCheckedInPassengers, isTravelingFromUS } from '@/model/questions';
import type { BoardingPass, Booking, BookingJourney, BookingPassenger } from '@/model/records';
import { createQueue } from '@/platform/queue';
import { fanOut } from '@/services/request';

import { loadIfPossible, storeIfPossible } from '../common/loads';
import { type BookedLegNews, fetchTripNews, recallTripNews } from '../flights/tripNews';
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
  /** The same once it is known how the flights stand now. Nobody waits for that to board. */
  newest: Promise<BoardingPassDetails[]>;
  /** One for each passenger whose pass could not be renewed: `passes` has the stored one, if there is any. */
  failures: PassFailure[];
}

export interface PassFailure {
  passenger: BookingPassenger;
  error: unknown;
}

/**
 * The passes of a journey as the airline issues them now. The booking has to be the one in state, read since its passengers have checked in. Fails when there is nothing to show because the airline
 * could not be asked. The airline notes who has got a pass, unless nobody has asked for it.
 */
export async function getBoardingPasses(
  booking: Booking,
  journey: BookingJourney,
  skipLogHistory = false,
): Promise<FoundBoardingPasses> {
  const asking = fetchTripNews({ booking, connectedJourneys: [journey] });
  const [{ passes, failures }] = await Promise.all([
    renewPasses(booking, journey, { skipLogHistory }),
    loadIfPossible(getAirports(), []),
  ]);
  const [failure] = failures;
  if (failure && passes.length === 0) throw failure.error;
  return {
    passes: await describePasses(passes, booking, journey),
    newest: asking.then(legs => describePasses(passes, booking, journey, legs)),
    failures,
  };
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
  legs?: BookedLegNews[],
): Promise<BoardingPassDetails[]> {
  const surroundings = await readSurroundings(booking, journey, legs);
  return passes.flatMap(pass => describeBoardingPass(pass, surroundings));
}

/** The store takes no answer that another one for the same booking has overtaken, though it be for another journey. */
const inTurn = createQueue();

interface Renewal extends Pick<WantedPasses, 'skipLogHistory'> {
  /** The phone does, unless this tells otherwise. */
  canKeep?: (passes: readonly BoardingPass[]) => boolean;
}

/** The passes of a journey as the airline issues them now. Who gets none has those that are stored. */
export const renewPasses = (
  booking: Booking,
  journey: BookingJourney,
  { skipLogHistory, canKeep = () => true }: Renewal,
) =>
  inTurn(async () => {
    const load = Cache.beginLoad();
    const stored = await readStoredPasses(booking, journey);
    const holders = findCheckedInPassengers(journey.segments, booking);
    const renewals = await fanOut(holders, passenger =>
      renewPassesOf({ booking, journey, passenger, skipLogHistory }, stored),
    );
    const failures = renewals.flatMap(renewal => renewal.failures);
    if (failures.length > 0 && failures.length === holders.length) {
      return { passes: stored, failures };
    }

    const passes = renewals.flatMap(renewal => renewal.passes);
    if (canKeep(passes)) await storeIfPossible(storePasses(load, booking, passes));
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

async function readSurroundings(
  booking: Booking,
  journey: BookingJourney,
  legs?: BookedLegNews[],
): Promise<PassSurroundings> {
  const [airports, stations, known] = await Promise.all([
    Cache.objects('CacheAirport'),
    Cache.objects('CacheStation'),
    legs ?? recallTripNews({ booking, connectedJourneys: [journey] }),
  ]);
  const isInternational = journey.segments.some(({ international }) => international);
  const origin = stations.find(({ stationCode }) => stationCode === journey.designator?.origin);
  return {
    booking,
    journey,
    isFromUS: origin !== undefined && isTravelingFromUS(isInternational, origin),
    airports,
    legs: known,
  };
}
