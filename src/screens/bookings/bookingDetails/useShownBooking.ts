/*
 * Joins the loaded booking with the selected trip, the signed-in user and the connectivity, and
 * converts the result into the form that the page draws. One conversion serves both the rendered
 * value and the load functions, so a caller that awaits a load gets the same kind of object as the
 * page.
 */
import { useSession } from '@/domain/account';
import type { BookingDetails } from '@/domain/bookingDetails';
import { useConnectivity } from '@/domain/device';

import { getShownBooking, type ShownBooking } from './shownBooking';
import { type LoadedBookingOptions, useLoadedBooking } from './useLoadedBooking';
import { useSelectedTrip } from './useSelectedTrip';

/**
 * The booking as the page shows it. Functions that load it, such as `loadSaved`, resolve to it too, or to undefined if they fail.
 */
export function useShownBooking(options: Omit<LoadedBookingOptions, 'isNetworkConnected'>) {
  const { params } = options;
  const { isNetworkConnected } = useConnectivity();
  const { user } = useSession();
  const { loading, details, ...loads } = useLoadedBooking({ ...options, isNetworkConnected });
  const { selectedIndex, selectTrip } = useSelectedTrip(details, params);

  const toShownBooking = (loaded: BookingDetails | undefined): ShownBooking | undefined =>
    loaded &&
    getShownBooking(loaded, selectedIndex, {
      customerNumber: user?.customerNumber,
      isNetworkConnected,
      isDeclinedPaymentLimitReached: params.isDeclinedPaymentLimitReached,
      isBookingAlreadyInState: params.isBookingAlreadyInState,
    });

  // While a load is running, `booking` is undefined even if `details` already has a value.
  return {
    ...loads,
    loading,
    booking: loading ? undefined : toShownBooking(details),
    selectTrip,
    // These closures convert with the trip, user and connectivity of the render that created them.
    waitForLoad: async () => toShownBooking(await loads.waitForLoad()),
    loadInState: async () => toShownBooking(await loads.loadInState()),
    loadSaved: async () => toShownBooking(await loads.loadSaved()),
  };
}
