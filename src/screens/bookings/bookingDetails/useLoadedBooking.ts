import { useEffect, useRef, useState } from 'react';

import {
  type BookingDetails,
  BookingGone,
  getStoredTrips,
  loadBookingDetails,
  readUnsavedTrips,
  retrieveTrips,
} from '@/hooks/bookingDetails';
import { useNewestCallback } from '@/hooks/common';
import type { BookingDetailsParams } from '@/model/questions';

/**
 * The booking that the page was last opened with. Each opening loads it anew, and so does the network's return when what
 * shows came from the phone alone.
 */
export function useLoadedBooking(
  params: BookingDetailsParams,
  isNetworkConnected: boolean | undefined,
  onFailure: (failure: unknown) => unknown,
) {
  const [details, setDetails] = useState<BookingDetails>();
  const [loading, setLoading] = useState(true);
  const loads = useRef(0);
  const latestLoad = useRef<Promise<BookingDetails | undefined>>(undefined);
  const shownParams = useRef<BookingDetailsParams>(undefined);

  /** Whatever was loading before shows no more. The answer tells whether this load still does. */
  function beginLoad() {
    const number = ++loads.current;
    setLoading(true);
    return function show(loaded: BookingDetails | undefined): boolean {
      if (number !== loads.current) return false;
      shownParams.current = params;
      setDetails(loaded);
      setLoading(false);
      return true;
    };
  }

  const showStored = async (show = beginLoad()) =>
    show(await loadBookingDetails(await getStoredTrips(params), false));

  /** Answers with what the airline has told, if it has. */
  async function load(findTrips: typeof retrieveTrips): Promise<BookingDetails | undefined> {
    const show = beginLoad();
    try {
      const loaded = await loadBookingDetails(await findTrips(params), true, show);
      show(loaded);
      return loaded;
    } catch (failure) {
      const isShown = failure instanceof BookingGone ? show(undefined) : await showStored(show);
      if (isShown) onFailure(failure);
      return undefined;
    }
  }
  const startLoad = (findTrips: typeof retrieveTrips) => (latestLoad.current = load(findTrips));

  const loadWhereNeeded = useNewestCallback(() => {
    const isShown = shownParams.current === params;
    if (isNetworkConnected === false && !isShown) void showStored();
    if (isNetworkConnected && (!isShown || details?.isStored !== false)) {
      void startLoad(params.isBookingAlreadyInState ? readUnsavedTrips : retrieveTrips);
    }
  });
  useEffect(loadWhereNeeded, [params, isNetworkConnected, loadWhereNeeded]);

  return {
    details,
    loading,
    /** With all that the airline tells: the page shows before the last of it has come. */
    untilComplete: () => latestLoad.current,
    /** As it is in state, with what the traveller has added. */
    loadUnsaved: () => startLoad(readUnsavedTrips),
    /** As it was last saved. */
    loadSaved: () => startLoad(retrieveTrips),
  };
}
