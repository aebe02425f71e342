import { useEffect, useRef, useState } from 'react';

import { prefetchBoardingPasses } from '@/domain/boardingPasses';
import {
  type BookingDetails,
  BookingGone,
  getStoredTrips,
  loadBookingDetails,
  fetchLatestTrips,
  fetchTripsInState,
  getStoredBookingDetails,
  retrieveTrips,
} from '@/domain/bookingDetails';
import { useLatestCallback } from '@/domain/common';
import { isTripActive } from '@/domain/eligibility';
import { areCardsOutdated } from '@/domain/trips';
import type { BookingDetailsParams } from '@/model/bookings';
import type { UserTrip } from '@/model/records';
import { noop, sleep } from '@/model/utilities';
import { clock } from '@/platform/clock';

export interface LoadedBookingOptions {
  params: BookingDetailsParams;
  isNetworkConnected: boolean | undefined;
  onFailure: (failure: unknown) => unknown;
  /** The page was opened to show what is to be paid, and it is no longer there. */
  onChangesLost: () => void;
}

/** After this time the page shows what the phone knows: a boarding pass may be wanted at the gate. */
const SLOW_LOAD_MS = 5000;

/**
 * The booking that the page was last opened with. Each opening loads it anew, and so does the network's return when what
 * shows came from the phone alone.
 */
export function useLoadedBooking({
  params,
  isNetworkConnected,
  onFailure,
  onChangesLost,
}: LoadedBookingOptions) {
  const [shown, setShown] = useState<{ params: BookingDetailsParams; details?: BookingDetails }>();
  const [isLoading, setIsLoading] = useState(false);
  const loadCount = useRef(0);
  const loadedAt = useRef(0);
  const latestLoad = useRef<Promise<BookingDetails | undefined>>(undefined);
  const pendingRefresh = useRef<Promise<unknown>>(undefined);
  // What an earlier opening has shown may be of another booking, or out of date.
  const isShown = shown?.params === params;
  const details = isShown ? shown.details : undefined;

  /** Whatever was loading before shows no more. The answer tells whether this load still does. */
  function beginLoad({ isInBackground = false } = {}) {
    const loadNumber = ++loadCount.current;
    loadedAt.current = clock.now().getTime();
    setIsLoading(!isInBackground);
    return function show(loaded: BookingDetails | undefined): boolean {
      if (loadNumber !== loadCount.current) return false;
      if (loadedAt.current) loadedAt.current = clock.now().getTime();
      setShown({ params, details: loaded });
      setIsLoading(false);
      return true;
    };
  }

  /** What showed before, with all that is unpaid, or else what the phone has stored. */
  const findFallback = async () =>
    details ?? getStoredBookingDetails(await getStoredTrips(params), params.selectedJourneyKey);
  const showFallback = async (show = beginLoad()) => show(await findFallback());

  /** Answers with what the airline has told, if it has. */
  async function load(
    findTrips: (name: BookingDetailsParams) => Promise<UserTrip[]>,
  ): Promise<BookingDetails | undefined> {
    const show = beginLoad();
    try {
      const finding = findTrips(params);
      const isSlow = !(await Promise.race([finding, sleep(SLOW_LOAD_MS)]));
      const known = isSlow && (await findFallback());
      if (known) show(known);
      const loaded = await loadBookingDetails(await finding, { ...params, show });
      show(loaded);
      void prefetchBoardingPasses(listTripsWithBoardingPass(loaded));
      return loaded;
    } catch (failure) {
      loadedAt.current = 0; // the next visit tries again
      const isLatest = failure instanceof BookingGone ? show(undefined) : await showFallback(show);
      if (isLatest) onFailure(failure);
      return undefined;
    }
  }
  const startLoad = (findTrips: Parameters<typeof load>[0]) =>
    (latestLoad.current = load(findTrips));
  const reload = () =>
    startLoad(
      params.isBookingAlreadyInState
        ? name => fetchTripsInState(name, onChangesLost)
        : retrieveTrips,
    );

  const loadIfNeeded = useLatestCallback(() => {
    if (isNetworkConnected === false && !isShown) void showFallback();
    if (isNetworkConnected && details?.isStored !== false) void reload();
  });
  useEffect(loadIfNeeded, [params, isNetworkConnected, loadIfNeeded]);

  /**
   * For whoever comes back after a while: by then a flight may be late, and what was not saved may be gone. Nobody has asked
   * for it. So all that shows stays until the airline has answered, and for good if it does not.
   */
  async function refreshIfOutdated() {
    if (!isNetworkConnected || isLoading || !details || !areCardsOutdated(loadedAt.current)) return;
    const show = beginLoad({ isInBackground: true });
    const tripsRequest = fetchLatestTrips(params);
    pendingRefresh.current = tripsRequest;
    try {
      const refreshed = await loadBookingDetails(await tripsRequest, { ...params, known: details });
      const isLatest = show(refreshed);
      if (isLatest && details.cartBar?.isVisible && !refreshed?.cartBar?.isVisible) onChangesLost();
    } catch (failure) {
      loadedAt.current = 0; // the next visit tries again
      if (failure instanceof BookingGone && show(undefined)) onFailure(failure);
    }
  }

  return {
    details,
    loading: isLoading || !isShown,
    /** With all that the airline tells: the page shows before the last of it has come. */
    waitForLoad: () => latestLoad.current,
    reload,
    refreshIfOutdated,
    /** A retrieval that is still under way would drop what a press has begun. */
    waitForRefresh: () => pendingRefresh.current?.catch(noop),
    /** As it is in state, with what the traveller has added. */
    loadInState: () => startLoad(name => fetchTripsInState(name)),
    /** As it was last saved. */
    loadSaved: () => startLoad(retrieveTrips),
  };
}

/** Home fetches their passes, too. But whoever has a new seat may need it at the gate before they go back there. */
const listTripsWithBoardingPass = (loaded: BookingDetails | undefined): UserTrip[] =>
  (loaded?.trips ?? [])
    .filter(
      ({ status, checkInFacts }) => isTripActive(status) && checkInFacts.boardingPassAvailable,
    )
    .map(({ card }) => card.trip);
