import { type Dispatch, type SetStateAction, useCallback, useRef } from 'react';

import { holdNotifications } from '@/platform/heldNotifications';

/** By then the screen shows what came of the work, if it has an outcome to tell. */
const NOTIFICATION_DELAY_MS = 200;

/**
 * For every press that sends something to the airline. The work runs once until it has ended, whatever is tapped
 * meanwhile, and its loading page stands exactly as long. Pressed notices wait: the end of the work may lead on.
 *
 * ```ts
 * const runWithLoading = useRunWithLoading(setModal, onFetchError);
 * const choose = (seat: Seat) => runWithLoading(SeatMapModal.Loading, () => assignSeat(passenger, seat));
 * ```
 *
 * A failure that has a message of its own is caught inside the work, which may open another modal; what it does not
 * catch goes to `onError`.
 */
export function useRunWithLoading<Kind>(
  setModal: Dispatch<SetStateAction<Kind | null>>,
  onError: (error: unknown) => Promise<void> | void,
) {
  const isRunning = useRef(false);
  return useCallback(
    async (loadingModal: Kind, work: () => Promise<unknown>) => {
      if (isRunning.current) return;
      isRunning.current = true;
      const notificationHold = holdNotifications();
      setModal(() => loadingModal);
      try {
        await work();
      } catch (error) {
        await onError(error);
      } finally {
        isRunning.current = false;
        setTimeout(notificationHold.release, NOTIFICATION_DELAY_MS);
        setModal(shown => (shown === loadingModal ? null : shown));
      }
    },
    [setModal, onError],
  );
}
