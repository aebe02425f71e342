import { useSyncExternalStore } from 'react';

import type { Booking } from '@/model/records';
import { isMoneyLost, sentMoneyChanges } from '@/services/session';

/** Whether money for the booking went astray, and the traveller has not read of it yet. `forgetIfLost` ends that. */
export const useIsMoneyLost = (booking: Booking | undefined): boolean =>
  useSyncExternalStore(sentMoneyChanges.add, () => booking !== undefined && isMoneyLost(booking));
