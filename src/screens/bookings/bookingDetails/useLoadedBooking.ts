import { useEffect, useRef, useState } from 'react';

import { keepPassesAtHand } from '@/hooks/boardingPasses';
import {
  type BookingDetails,
  BookingGone,
  getStoredTrips,
  loadBookingDetails,
  readNewestTrips,
  readUnsavedTrips,
  recallBookingDetails,
  retrieveTrips,
} from '@/hooks/bookingDetails';
import { useNewestCallback } from '@/hooks/common';
import { isTripActive } from '@/hooks/eligibility';
import { areCardsOld } from '@/hooks/trips';
import type { BookingDetailsParams } from '@/model/questions';
import type { UserTrip } from '@/model/records';
import { noop, sleep } from '@/model/utilities';
import { clock } from '@/platform/clock';

export interface Opening {
  params: BookingDetailsParams;
  isNetworkConnected: boolean | undefined;
  onFailure: (failure: unknown) => unknown;
  /** The page was opened to show what is to be paid, and it is no longer there. */
  onChangesLost: () => void;
}

/** After this time the page shows what the phone knows: a boarding pass may be wanted at the gate. */
const PATIENCE_MS = 5000;

/**
 * The booking that the page was last opened with. Each opening loads it anew, and so does the network's return when what
 * shows came from the phone alone.
 */
export function useLoadedBooking({
  params,
  isNetworkConnected,
  onFailure,
  onChangesLost,
}: Opening) {
  const [shown, setShown] = useState<{ params: BookingDetailsParams; details?: BookingDetails }>();
  const [isLoading, setIsLoading] = useState(false);
  const loads = useRef(0);
  const loadedAt = useRef(0);
  const latestLoad = useRef<Promise<BookingDetails | undefined>>(undefined);
  const renewal = useRef<Promise<unknown>>(undefined);
  // What an earlier opening has shown may be of another booking, or out of date.
  const isShown = shown?.params === params;
  const details = isShown ? shown.details : undefined;

  /** Whatever was loading before shows no more. The answer tells whether this load still does. */
  function beginLoad({ isBehind = false } = {}) {
    const number = ++loads.current;
    loadedAt.current = clock.now().getTime();
    setIsLoading(!isBehind);
    return function show(loaded: BookingDetails | undefined): boolean {
      if (number !== loads.current) return false;
      if (loadedAt.current) loadedAt.current = clock.now().getTime();
      setShown({ params, details: loaded });
      setIsLoading(false);
      return true;
    };
  }

  /** What showed before, with all that is unpaid, or else what the phone has stored. */
  const findKnown = async () =>
    details ?? recallBookingDetails(await getStoredTrips(params), params.selectedJourneyKey);
  const showKnown = async (show = beginLoad()) => show(await findKnown());

  /** Answers with what the airline has told, if it has. */
  async function load(
    findTrips: (name: BookingDetailsParams) => Promise<UserTrip[]>,
  ): Promise<BookingDetails | undefined> {
    const show = beginLoad();
    try {
      const finding = findTrips(params);
      const isSlow = !(await Promise.race([finding, sleep(PATIENCE_MS)]));
      const known = isSlow && (await findKnown());
      if (known) show(known);
      const loaded = await loadBookingDetails(await finding, { ...params, show });
      show(loaded);
      void keepPassesAtHand(listTripsToBoard(loaded));
      return loaded;
    } catch (failure) {
      loadedAt.current = 0; // the next visit tries again
      const isLatest = failure instanceof BookingGone ? show(undefined) : await showKnown(show);
      if (isLatest) onFailure(failure);
      return undefined;
    }
  }
  const startLoad = (findTrips: Parameters<typeof load>[0]) =>
    (latestLoad.current = load(findTrips));
  const openAnew = () =>
    startLoad(
      params.isBookingAlreadyInState
        ? name => readUnsavedTrips(name, onChangesLost)
        : retrieveTrips,
    );

  const loadWhereNeeded = useNewestCallback(() => {
    if (isNetworkConnected === false && !isShown) void showKnown();
    if (isNetworkConnected && details?.isStored !== false) void openAnew();
  });
  useEffect(loadWhereNeeded, [params, isNetworkConnected, loadWhereNeeded]);

  /**
   * For whoever comes back after a while: by then a flight may be late, and what was not saved may be gone. Nobody has asked
   * for it. So all that shows stays until the airline has answered, and for good if it does not.
   */
  async function renewIfOld() {
    if (!isNetworkConnected || isLoading || !details || !areCardsOld(loadedAt.current)) return;
    const show = beginLoad({ isBehind: true });
    const asking = readNewestTrips(params);
    renewal.current = asking;
    try {
      const renewed = await loadBookingDetails(await asking, { ...params, known: details });
      const isLatest = show(renewed);
      if (isLatest && details.cartBar?.isVisible && !renewed?.cartBar?.isVisible) onChangesLost();
    } catch (failure) {
      loadedAt.current = 0; // the next visit tries again
      if (failure instanceof BookingGone && show(undefined)) onFailure(failure);
    }
  }

  return {
    details,
    loading: isLoading || !isShown,
    /** With all that the airline tells: the page shows before the last of it has come. */
    untilComplete: () => latestLoad.current,
    openAnew,
    renewIfOld,
    /** A retrieval that is still under way would drop what a press has begun. */
    untilRenewed: () => renewal.current?.catch(noop),
    /** As it is in state, with what the traveller has added. */
    loadUnsaved: () => startLoad(name => readUnsavedTrips(name)),
    /** As it was last saved. */
    loadSaved: () => startLoad(retrieveTrips),
  };
}

/** Home fetches their passes, too. But whoever has a new seat may need it at the gate before they go back there. */
const listTripsToBoard = (loaded: BookingDetails | undefined): UserTrip[] =>
  (loaded?.trips ?? [])
    .filter(
      ({ status, checkInFacts }) => isTripActive(status) && checkInFacts.boardingPassAvailable,
    )
    .map(({ card }) => card.trip);
