import { GraphRefusal } from '@/graphql';
import { getPaidBagKeysToRemove } from '@/model/bags';
import { compareBundles, getPendingBundles } from '@/model/bundles';
import { RoleCode } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { dropUnpaidSeats, getPassengerSeatsFromBooking } from '@/model/seats';
import { checkInPassengersSelected, getCheckIn, reduxStore } from '@/state';

import { retrieveInStateBooking } from '../bookings/bookingInState';
import { getSavedBooking, getSettledBooking } from '../bookings/savedBooking';
import { setRoleAsync } from '../businessRules/roles';
import { exchangeBundles } from '../extras/bundles';
import { changeExtras } from '../extras/changeExtras';
import { synchronizeWithServerAsync } from '../extras/ssrChanges';
import { sellSeats } from '../seats/sellSeats';

/**
 * Selects who checks in. For all other passengers, removes the extras that were added during the check-in, so that the traveller
 * does not have to pay for them. Free seats and bags are kept.
 */
export async function selectPassengers(selectedPaxKeys: string[]): Promise<void> {
  reduxStore.dispatch(checkInPassengersSelected(selectedPaxKeys));
  const { booking } = getCheckIn(reduxStore.getState());
  if (!booking) throw new Error('There is no check-in');
  const leftOut = booking.passengers
    .flatMap(({ passengerKey }) => passengerKey ?? [])
    .filter(passengerKey => !selectedPaxKeys.includes(passengerKey));
  // Remove the bundles first: without its bundle, a seat has a price and is removed as well.
  await removeSeats(await removeBundlesAndBags(booking, leftOut), leftOut);
}

async function removeBundlesAndBags(
  expectedBooking: Booking,
  leftOut: readonly string[],
): Promise<Booking> {
  const { journeyKey = '' } = getCheckIn(reduxStore.getState());
  const pending = getPendingBundles(expectedBooking, journeyKey);
  const kept = Object.fromEntries(
    Object.entries(pending).filter(([passengerKey]) => !leftOut.includes(passengerKey)),
  );
  const snapshot = { committedSnapshot: getSaved(expectedBooking) };
  const toRemove = getPaidBagKeysToRemove(expectedBooking, snapshot, leftOut);
  if (toRemove.length === 0 && compareBundles(pending, kept) === 'same') return expectedBooking;

  const { booking, failure } = await changeExtras(expectedBooking, async inState => {
    await setRoleAsync(RoleCode.Pnrmod);
    try {
      await exchangeBundles(inState, journeyKey, kept);
    } catch {
      // The bundles of the selected passengers may be gone too, so try again with the booking as it is now.
      await exchangeBundles(await retrieveInStateBooking(), journeyKey, kept);
    }
    await synchronizeWithServerAsync({ toAdd: [], toRemove });
  });
  if (failure) throw failure;
  return booking;
}

async function removeSeats(booking: Booking, passengerKeys: readonly string[]): Promise<void> {
  const openedRecords = getPassengerSeatsFromBooking({
    booking,
    savedBooking: getSaved(booking),
    settledBooking: getSettledBooking(booking.recordLocator) ?? booking,
    seatMaps: [],
    passengerKeys,
  });
  const records = dropUnpaidSeats(booking, openedRecords);
  const { failure } = await sellSeats({
    booking,
    openedRecords,
    records,
    isChangeFlightFlow: false,
  });
  // The sale returns passengers to their saved seats. The airline refuses it if another passenger has one of these seats by now.
  // The passengers then keep their new seats.
  if (failure && !(failure instanceof GraphRefusal)) throw failure;
}

const getSaved = (booking: Booking) => getSavedBooking(booking.recordLocator) ?? booking;
