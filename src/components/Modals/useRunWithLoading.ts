import { type Dispatch, type SetStateAction, useCallback, useRef } from 'react';

import { holdNotifications } from '@/platform/heldNotifications';

/** Notifications wait a little longer than the work. By then, the screen shows the outcome, and can hold them back itself. */
const NOTIFICATION_DELAY_MS = 200;

/**
 * Use this for every press that sends something to the airline. It shows the loading modal until the work has ended, and ignores
 * further presses until then. Pressed notifications wait, too, because the work may end by opening another screen.
 *
 * ```ts
 * const runWithLoading = useRunWithLoading(setModal, onFetchError);
 * const choose = (seat: Seat) => runWithLoading(SeatMapModal.Loading, () => assignSeat(passenger, seat));
 * ```
 *
 * If an error has its own message, catch it inside the work and open a modal there. All other errors are passed to `onError`.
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
