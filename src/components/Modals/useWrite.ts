import { type Dispatch, type SetStateAction, useCallback, useRef } from 'react';

import { holdNotifications } from '@/platform/heldNotifications';

/** By then the screen shows what came of the work, if it has an outcome to tell. */
const TIME_TO_TELL_MS = 200;

/**
 * For every press that sends something to the airline. The work runs once until it has ended, whatever is tapped
 * meanwhile, and its loading page stands exactly as long. Pressed notices wait: the end of the work may lead on.
 *
 * ```ts
 * const write = useWrite(setModal, onFetchError);
 * const choose = (seat: Seat) => write(SeatMapModal.Loading, () => assignSeat(passenger, seat));
 * ```
 *
 * A failure that has a message of its own is caught inside the work, which may open another modal; what it does not
 * catch goes to `onError`.
 */
export function useWrite<Kind>(
  setModal: Dispatch<SetStateAction<Kind | null>>,
  onError: (error: unknown) => Promise<void> | void,
) {
  const isRunning = useRef(false);
  return useCallback(
    async (loadingModal: Kind, work: () => Promise<unknown>) => {
      if (isRunning.current) return;
      isRunning.current = true;
      const held = holdNotifications();
      setModal(() => loadingModal);
      try {
        await work();
      } catch (error) {
        await onError(error);
      } finally {
        isRunning.current = false;
        setTimeout(held.release, TIME_TO_TELL_MS);
        setModal(shown => (shown === loadingModal ? null : shown));
      }
    },
    [setModal, onError],
  );
}
