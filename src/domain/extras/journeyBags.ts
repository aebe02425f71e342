import { hasAddedBagOnJourney } from '@/model/bags';
import { RoleCode } from '@/model/enumerations';
import { type BookingSnapshot, findJourney, getConnectedJourneys } from '@/model/bookings';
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
  /** As it was last read in state. */
  booking: Booking;
  journeyKey: string;
  passengerKeys: readonly string[];
  isChangeFlightFlow: boolean;
}

/** Reads who has which bags on a journey, and who can buy which. Fails when none are for sale. */
export function loadJourneyBags(request: JourneyBagsRequest): Promise<JourneyBags> {
  loadInBackground(fetchSsrInfoAsync()); // so that the step need not wait for it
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
      // Whoever has just bought the last bag can still pay it, or give it back.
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

/** What new bags are told by, as part of a step of `withExpectedBooking`. */
export const getSavedSnapshot = (booking: Booking): BookingSnapshot => ({
  committedSnapshot: getSavedBooking(booking.recordLocator) ?? booking,
});

/** Bags go along on connected journeys. Whoever changes flights chooses bags for the new ones only. */
function listLaterJourneys({ journeys }: Booking, journeyKey: string, isChangeFlightFlow: boolean) {
  const connected = getConnectedJourneys(journeys, journeyKey);
  return journeys
    .slice(journeys.findIndex(it => it.journeyKey === journeyKey) + 1)
    .filter(journey => !connected.includes(journey))
    .filter(({ segments }) => !isChangeFlightFlow || segments.some(it => it.isConfirming));
}
