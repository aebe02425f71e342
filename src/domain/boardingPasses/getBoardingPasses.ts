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
  /**
   * `passes` with the latest flight times. They are loaded separately, so that travellers do not have to wait for them at the
   * gate.
   */
  updatedPasses: Promise<BoardingPassDetails[]>;
  /** One for each passenger whose pass could not be loaded. `passes` then contains their stored pass, if there is one. */
  failures: PassFailure[];
}

/**
 * Loads the boarding passes of a journey and stores them, with the airports and flight updates that are shown on them. Offline,
 * resolves to the stored passes without a request. Throws if a request has failed and there is no pass to show at all.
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

/** Uses only what is stored on the phone. */
export async function getStoredPassDetails(
  booking: Booking,
  journey: BookingJourney,
): Promise<BoardingPassDetails[]> {
  return getAllPassDetails(await getStoredPasses(booking, journey), booking, journey);
}

/** Without `updates`, uses the flight updates that are stored on the phone. */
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
