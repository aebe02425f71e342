import { useEffect, useRef, useState } from 'react';

import { prefetchBoardingPasses } from '@/domain/boardingPasses';
import {
  type BookingDetails,
  BookingGone,
  fetchLatestTrips,
  fetchTripsInState,
  getStoredBookingDetails,
  getStoredTrips,
  loadBookingDetails,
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
  /** Called if the unpaid changes that the page shows, or was opened to show, are lost. */
  onChangesLost: () => void;
}

/** If loading takes longer, the stored booking is shown, because the traveller may need the boarding pass at the gate. */
const SLOW_LOAD_MS = 5000;

/**
 * The booking for which the page was last opened. It is loaded each time the page is opened, and when the network returns while
 * only stored data is shown.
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
  // Details that were loaded for an earlier visit may be outdated, or belong to another booking.
  const isShown = shown?.params === params;
  const details = isShown ? shown.details : undefined;

  /** Starts a load, whose results replace those of earlier loads. `show` returns false if a later load has started since. */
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

  /** The details that the page already shows, including unpaid changes. If there are none, the stored booking. */
  const findFallback = async () =>
    details ?? getStoredBookingDetails(await getStoredTrips(params), params.selectedJourneyKey);
  const showFallback = async (show = beginLoad()) => show(await findFallback());

  /** Resolves to the loaded details, or to undefined if loading has failed. */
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
   * Refreshes the page when the traveller returns after a while, because a flight may be late by then, and unsaved changes may be
   * lost. The page stays as it is until the response arrives. It also stays if the request fails, unless the booking no longer
   * exists.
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
    /** Resolves to the complete details. The page is already shown while some of them are still loading. */
    waitForLoad: () => latestLoad.current,
    reload,
    refreshIfOutdated,
    /** Wait for this before a change, because a retrieval that is still under way would drop the change. */
    waitForRefresh: () => pendingRefresh.current?.catch(noop),
    /** Loads the session's booking, with unsaved changes. */
    loadInState: () => startLoad(name => fetchTripsInState(name)),
    /** Loads the saved booking. Unsaved changes are lost. */
    loadSaved: () => startLoad(retrieveTrips),
  };
}

/**
 * The trips whose boarding passes are prefetched. Home does this, too, but after a seat change, the new pass may be needed before
 * Home is opened.
 */
const listTripsWithBoardingPass = (loaded: BookingDetails | undefined): UserTrip[] =>
  (loaded?.trips ?? [])
    .filter(
      ({ status, checkInFacts }) => isTripActive(status) && checkInFacts.boardingPassAvailable,
    )
    .map(({ card }) => card.trip);
