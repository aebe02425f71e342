import { Cache } from '@/cache';
import { isTravelingFromUS } from '@/model/questions';
import type { BoardingPass, Booking, BookingJourney } from '@/model/records';
import { networkState } from '@/platform/networkState';

import { loadIfPossible } from '../common/loads';
import { type BookedLegNews, fetchTripNews, recallTripNews } from '../flights/tripNews';
import { getAirports } from '../reference/airports';
import { type BoardingPassDetails, describeBoardingPass } from './boardingPassDetails';
import { type PassFailure, renewPasses } from './issuedPasses';
import { readStoredPasses } from './storedPasses';

interface FoundBoardingPasses {
  passes: BoardingPassDetails[];
  /** The same with the times as they are now. Nobody waits for them to board. */
  newest: Promise<BoardingPassDetails[]>;
  /** One for each passenger whose pass could not be renewed: `passes` has the stored one, if there is any. */
  failures: PassFailure[];
}

/**
 * The passes of a journey as the airline issues them now, for the page that shows them. The phone keeps them, with all that
 * the page tells besides. Without a network nobody is asked, and the stored ones have to do. Fails when nobody has a pass
 * because the airline could not be asked.
 */
export async function getBoardingPasses(
  booking: Booking,
  journey: BookingJourney,
  skipLogHistory = false,
): Promise<FoundBoardingPasses> {
  if ((await networkState.isOnline()) === false) {
    const passes = await recallBoardingPasses(booking, journey);
    return { passes, newest: Promise.resolve(passes), failures: [] };
  }

  const askingForNews = fetchTripNews({ booking, connectedJourneys: [journey] });
  const [{ passes, failures }] = await Promise.all([
    renewPasses(booking, journey, { skipLogHistory }),
    loadIfPossible(getAirports(), []),
  ]);
  const [failure] = failures;
  if (failure && passes.length === 0) throw failure.error;
  return {
    passes: await describePasses(passes, booking, journey),
    newest: askingForNews.then(legs => describePasses(passes, booking, journey, legs)),
    failures,
  };
}

/** At once, with nothing but what is on the phone. */
export async function recallBoardingPasses(
  booking: Booking,
  journey: BookingJourney,
): Promise<BoardingPassDetails[]> {
  return describePasses(await readStoredPasses(booking, journey), booking, journey);
}

/** With the times that were just told, or else those that the phone has heard of last. */
async function describePasses(
  passes: readonly BoardingPass[],
  booking: Booking,
  journey: BookingJourney,
  told?: BookedLegNews[],
): Promise<BoardingPassDetails[]> {
  const [airports, origin, legs] = await Promise.all([
    Cache.objects('CacheAirport'),
    Cache.find('CacheStation', journey.designator?.origin),
    told ?? recallTripNews({ booking, connectedJourneys: [journey] }),
  ]);
  const isInternational = journey.segments.some(({ international }) => international);
  const isFromUS = origin !== undefined && isTravelingFromUS(isInternational, origin);
  const surroundings = { booking, journey, isFromUS, airports, legs };
  return passes.flatMap(pass => describeBoardingPass(pass, surroundings));
}
