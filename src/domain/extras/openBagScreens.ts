/*
 * Opens the pages for checked and carry-on bags with the parameters of the page before. Both first
 * read the booking again through `withExtrasBooking`, and do not open their page if that fails.
 */
import type { JourneyBags } from '@/model/records';
import { NavigationIdentifier, openScreen, type RouteParams } from '@/state';

import { withExtrasBooking } from './changeExtras';
import { getSavedSnapshot } from './journeyBags';

type BagScreenParams = RouteParams[typeof NavigationIdentifier.CheckedBaggageScreen];

export const openCheckedBaggage = async (params: BagScreenParams) =>
  openScreen(NavigationIdentifier.CheckedBaggageScreen, await refreshBooking(params));

export const openCarryOnBaggage = async (params: BagScreenParams) =>
  openScreen(NavigationIdentifier.CarryOnBaggageScreen, await refreshBooking(params));

/** Reads only the booking again. The next page reuses everything else that the previous page has loaded. */
async function refreshBooking({ bags, ...params }: BagScreenParams) {
  // `booking` and `snapshot` must be replaced together: bags count as new by comparing the two.
  const refreshed = await withExtrasBooking(
    bags.booking,
    async (booking): Promise<JourneyBags> => ({
      ...bags,
      booking,
      snapshot: getSavedSnapshot(booking),
    }),
  );
  return { ...params, bags: refreshed };
}
