import { hasAddedBagOnJourney } from '@/model/bags';
import { type BookingSnapshot, findJourney, getConnectedJourneys } from '@/model/bookings';
import { RoleCode } from '@/model/enumerations';
import type { Booking, JourneyBags } from '@/model/records';

import { getSavedBooking } from '../bookings/savedBooking';
import { loadInBackground } from '../common/loads';
import {
  findJourneyWithBags,
  getPassengerSsrAvailability,
  NoAvailableSsrsException,
} from './bagAvailability';
import { withExtrasBooking } from './changeExtras';
import { fetchSsrInfoAsync } from './ssrInfo';

interface JourneyBagsRequest {
  /** The session's booking, as it was last read. */
  booking: Booking;
  journeyKey: string;
  passengerKeys: readonly string[];
  isChangeFlightFlow: boolean;
}

/** Loads the bags that passengers have on a journey or can buy. Throws if none are on sale, unless one was just added. */
export function loadJourneyBags(request: JourneyBagsRequest): Promise<JourneyBags> {
  loadInBackground(fetchSsrInfoAsync()); // so that the step does not have to wait for it
  return withExtrasBooking(
    request.booking,
    booking => fetchJourneyBags({ ...request, booking }),
    RoleCode.Pnrmod,
  );
}

async function fetchJourneyBags(request: JourneyBagsRequest): Promise<JourneyBags> {
  const { booking, journeyKey, passengerKeys, isChangeFlightFlow } = request;
  const journey = findJourney(booking, journeyKey);
  if (!journey) throw new Error('The journey is no longer in its booking');
  const snapshot = getSavedSnapshot(booking);
  const { ssrs: onOffer } = await getPassengerSsrAvailability(booking, journey).catch(
    (failure: unknown) => {
      // A traveller who has just added the last bag can still pay for it or remove it.
      const isLastOneBought = hasAddedBagOnJourney(booking, snapshot, journeyKey);
      if (failure instanceof NoAvailableSsrsException && isLastOneBought) return { ssrs: [] };
      throw failure;
    },
  );
  const next = await findJourneyWithBags(
    booking,
    listLaterJourneys(booking, journeyKey, isChangeFlightFlow),
  );
  return {
    booking,
    snapshot,
    journeyKey,
    nextJourneyKey: next?.journeyKey,
    passengerKeys,
    onOffer,
  };
}

/** The saved booking. Bags that it does not have are new. Call this in a step of `withExpectedBooking`. */
export const getSavedSnapshot = (booking: Booking): BookingSnapshot => ({
  committedSnapshot: getSavedBooking(booking.recordLocator) ?? booking,
});

/** The next journeys to choose bags for. Connected journeys share their bags. In a flight change, only new flights count. */
function listLaterJourneys({ journeys }: Booking, journeyKey: string, isChangeFlightFlow: boolean) {
  const connected = getConnectedJourneys(journeys, journeyKey);
  return journeys
    .slice(journeys.findIndex(it => it.journeyKey === journeyKey) + 1)
    .filter(journey => !connected.includes(journey))
    .filter(({ segments }) => !isChangeFlightFlow || segments.some(it => it.isConfirming));
}
