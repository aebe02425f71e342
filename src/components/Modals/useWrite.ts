import { type Dispatch, type SetStateAction, useCallback, useRef } from 'react';

/**
 * For every press that sends something to the airline. The work runs once until it has ended, whatever is tapped
 * meanwhile, and its loading page stands exactly as long.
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
      setModal(() => loadingModal);
      try {
        await work();
      } catch (error) {
        await onError(error);
      } finally {
        isRunning.current = false;
        setModal(shown => (shown === loadingModal ? null : shown));
      }
    },
    [setModal, onError],
  );
}
