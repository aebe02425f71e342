import type { JourneyBags } from '@/model/records';
import { NavigationIdentifier, openScreen, type RouteParams } from '@/state';

import { withExtrasBooking } from './changeExtras';
import { getSavedSnapshot } from './journeyBags';

type BagsVisit = RouteParams[typeof NavigationIdentifier.CheckedBaggageScreen];

export const openCheckedBaggage = async (visit: BagsVisit) =>
  openScreen(NavigationIdentifier.CheckedBaggageScreen, await renewBooking(visit));

export const openCarryOnBaggage = async (visit: BagsVisit) =>
  openScreen(NavigationIdentifier.CarryOnBaggageScreen, await renewBooking(visit));

/** Only the booking is read again. All else that the page before has loaded serves the next one, too. */
async function renewBooking({ bags, ...visit }: BagsVisit) {
  const renewed = await withExtrasBooking(bags.booking, async (booking): Promise<JourneyBags> => ({
    ...bags,
    booking,
    snapshot: getSavedSnapshot(booking),
  }));
  return { ...visit, bags: renewed };
}
