import { getBagKeysToRemove } from '@/model/bags';
import type { Booking } from '@/model/records';
import { getCheckIn, NavigationIdentifier, openScreen, reduxStore } from '@/state';

import { loadTripExtras } from '../checkIn/tripExtras';
import { changeExtras } from './changeExtras';
import { synchronizeWithServerAsync } from './ssrChanges';

/** Opens the bundles during a check-in. Bundles contain bags, so bags that were added before are removed first. */
export async function openBundleSelection(expectedBooking: Booking): Promise<void> {
  const checkIn = getCheckIn(reduxStore.getState());
  const { bookingSnapshot, journeyKey = '', selectedPaxKeys, tripExtras } = checkIn;
  const addedBags = bookingSnapshot ? getBagKeysToRemove(expectedBooking, bookingSnapshot) : [];
  openScreen(NavigationIdentifier.BundleSelectionScreen, {
    booking: addedBags.length > 0 ? await removeBags(expectedBooking, addedBags) : expectedBooking,
    journeyKey,
    passengerKeys: selectedPaxKeys,
    bundlesOnOffer: tripExtras?.bundlesOnOffer ?? [],
  });
}

async function removeBags(expectedBooking: Booking, toRemove: readonly string[]): Promise<Booking> {
  const { booking, failure } = await changeExtras(expectedBooking, () =>
    synchronizeWithServerAsync({ toAdd: [], toRemove }),
  );
  if (!failure) return booking;
  await loadTripExtras(); // some of the bags may already be removed
  throw failure;
}

/** Returns to the page from which the bundles were opened. That page then shows whether bundles were added or removed. */
export async function returnFromBundles(bundles?: 'added' | 'removed'): Promise<void> {
  await loadTripExtras();
  openScreen(NavigationIdentifier.CustomizeYourTripScreen, { paxIndex: 0, bundles });
}
