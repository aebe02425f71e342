import { useSyncExternalStore } from 'react';

import type { Booking } from '@/model/records';
import { hasLostTransfer, transferRecordChanges } from '@/services/session';

/** Whether money for the booking went astray, and the traveller has not read of it yet. `markLostTransferReported` ends that. */
export const useHasLostTransfer = (booking: Booking | undefined): boolean =>
  useSyncExternalStore(
    transferRecordChanges.add,
    () => booking !== undefined && hasLostTransfer(booking),
  );
