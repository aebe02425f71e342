import { Cache } from '@/cache';
import { isTravelingFromUS } from '@/model/bookings';
import type { BoardingPass, Booking, BookingJourney } from '@/model/records';
import { networkState } from '@/platform/networkState';

import { loadIfPossible } from '../common/loads';
import {
  type BookedLegUpdate,
  fetchTripUpdates,
  getStoredTripUpdates,
} from '../flights/tripUpdates';
import { getAirports } from '../reference/airports';
import { type BoardingPassDetails, getBoardingPassDetails } from './boardingPassDetails';
import { type PassFailure, refreshPasses } from './refreshPasses';
import { getStoredPasses } from './storedPasses';

interface FoundBoardingPasses {
  passes: BoardingPassDetails[];
  /** The same with the times as they are now. Nobody waits for them to board. */
  updatedPasses: Promise<BoardingPassDetails[]>;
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
    const passes = await getStoredPassDetails(booking, journey);
    return { passes, updatedPasses: Promise.resolve(passes), failures: [] };
  }

  const updatesRequest = fetchTripUpdates({ booking, connectedJourneys: [journey] });
  const [{ passes, failures }] = await Promise.all([
    refreshPasses(booking, journey, { skipLogHistory }),
    loadIfPossible(getAirports(), []),
  ]);
  const [failure] = failures;
  if (failure && passes.length === 0) throw failure.error;
  return {
    passes: await getAllPassDetails(passes, booking, journey),
    updatedPasses: updatesRequest.then(legs => getAllPassDetails(passes, booking, journey, legs)),
    failures,
  };
}

/** At once, with nothing but what is on the phone. */
export async function getStoredPassDetails(
  booking: Booking,
  journey: BookingJourney,
): Promise<BoardingPassDetails[]> {
  return getAllPassDetails(await getStoredPasses(booking, journey), booking, journey);
}

/** With the times that were just told, or else those that the phone has heard of last. */
async function getAllPassDetails(
  passes: readonly BoardingPass[],
  booking: Booking,
  journey: BookingJourney,
  updates?: BookedLegUpdate[],
): Promise<BoardingPassDetails[]> {
  const [airports, origin, legs] = await Promise.all([
    Cache.objects('CacheAirport'),
    Cache.find('CacheStation', journey.designator?.origin),
    updates ?? getStoredTripUpdates({ booking, connectedJourneys: [journey] }),
  ]);
  const isInternational = journey.segments.some(({ international }) => international);
  const isFromUS = origin !== undefined && isTravelingFromUS(isInternational, origin);
  const passContext = { booking, journey, isFromUS, airports, legs };
  return passes.flatMap(pass => getBoardingPassDetails(pass, passContext));
}
