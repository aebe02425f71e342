import { useSession } from '@/hooks/account';
import type { BookingDetails } from '@/hooks/bookingDetails';
import { useConnectivity } from '@/hooks/device';

import { describeBooking, type ShownBooking } from './shownBooking';
import { type Opening, useLoadedBooking } from './useLoadedBooking';
import { useSelectedTrip } from './useSelectedTrip';

/** The booking as the page shows it. Each load answers with it, too, or with nothing when it has told why there is none. */
export function useShownBooking(opening: Omit<Opening, 'isNetworkConnected'>) {
  const { params } = opening;
  const { isNetworkConnected } = useConnectivity();
  const { user } = useSession();
  const { loading, details, ...loads } = useLoadedBooking({ ...opening, isNetworkConnected });
  const { selectedIndex, selectTrip } = useSelectedTrip(details, params);

  const describe = (loaded: BookingDetails | undefined): ShownBooking | undefined =>
    loaded &&
    describeBooking(loaded, selectedIndex, {
      customerNumber: user?.customerNumber,
      isNetworkConnected,
      isDeclinedPaymentLimitReached: params.isDeclinedPaymentLimitReached,
      isBookingAlreadyInState: params.isBookingAlreadyInState,
    });

  return {
    ...loads,
    loading,
    booking: loading ? undefined : describe(details),
    selectTrip,
    untilComplete: async () => describe(await loads.untilComplete()),
    loadUnsaved: async () => describe(await loads.loadUnsaved()),
    loadSaved: async () => describe(await loads.loadSaved()),
  };
}
